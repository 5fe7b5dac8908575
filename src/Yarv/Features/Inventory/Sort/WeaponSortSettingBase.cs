/*
 * Adds a filter by weapon type to an equipment list's sort setting. The same filter answers for a
 * single type here on the device and, through ApplyTo, tells the servers which types to leave out.
 */
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>For lists of weapons.</summary>
public abstract class WeaponSortSettingBase(string saveKeyPrefix, SortKey<(UserEquipment User, MasterEquipment Master)>[] keys)
    : EquipmentSortSettingBase(saveKeyPrefix, keys, SortFilters.WeaponTypes())
{
    public SortFilter WeaponTypes => Kinds;

    public bool IsEnabledWeaponType(WeaponType weaponType) => WeaponTypes.IsEnabled((int)weaponType);

    /// <inheritdoc cref="SortFilter.SetEnabled"/>
    public bool SetEnabledWeaponType(WeaponType weaponType, bool isEnabled, bool force = false) =>
        WeaponTypes.SetEnabled((int)weaponType, isEnabled, force);

    public void SetLockWeaponType(WeaponType weaponType, bool isLocked) => WeaponTypes.SetLock((int)weaponType, isLocked);

    /// <summary>The types that the servers are to leave out.</summary>
    public List<int> GetNarrowingTypeList() => [.. WeaponTypes.Disabled.Select(SortFilters.ToNarrowingType)];

    public override void ApplyTo(ItemListApiParam request)
    {
        base.ApplyTo(request);
        // Hidden types are the filter's numbers, 1 to 6. Each is moved by the distance between the
        // two Sword values, so both enums have to keep the same order from the sword on.
        request.OffNarrowingTypes = GetNarrowingTypeList();
    }

    protected override int KindOf(MasterEquipment master) => master.WeaponType;
}
