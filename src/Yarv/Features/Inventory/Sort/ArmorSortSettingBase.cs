/*
 * Adds a gender filter to the equipment settings as their third filter. The base class filters
 * through KindOf without knowing about genders, and ApplyTo passes the hidden genders to the
 * servers as well.
 */
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>For lists of hats and clothes.</summary>
public abstract class ArmorSortSettingBase(string saveKeyPrefix, SortKey<(UserEquipment User, MasterEquipment Master)>[] keys)
    : EquipmentSortSettingBase(saveKeyPrefix, keys, SortFilters.Genders())
{
    public SortFilter GenderLimits => Kinds;

    /// <inheritdoc cref="SortFilter.SetEnabled"/>
    public bool SetEnabledGenderLimit(int genderLimit, bool isEnabled, bool force = false) => GenderLimits.SetEnabled(genderLimit, isEnabled, force);

    public void SetLockGenderLimit(int genderLimit, bool isLocked) => GenderLimits.SetLock(genderLimit, isLocked);

    public override void ApplyTo(ItemListApiParam request)
    {
        base.ApplyTo(request);
        request.OffNarrowingGenderTypes = GenderLimits.Disabled;
    }

    /// <summary>
    /// Has to return a value of the gender filter, as the base looks it up in Kinds.
    /// </summary>
    protected override int KindOf(MasterEquipment master) => master.GenderLimit;
}
