using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>For lists of the player's equipment.</summary>
/// <param name="kinds">Of weapons or of clothes.</param>
public abstract class EquipmentSortSettingBase(string saveKeyPrefix, SortKey<(UserEquipment User, MasterEquipment Master)>[] keys, SortFilter kinds)
    : ListSortSetting<(UserEquipment User, MasterEquipment Master)>(saveKeyPrefix, keys, SortFilters.Elements(), SortFilters.Looks(), kinds)
{
    public SortFilter Elements => Filters[0];

    /// <summary>0 is for what is worn in fights, 1 for what is worn for its looks.</summary>
    public SortFilter Looks => Filters[1];

    /// <summary>The list holds pieces of both looks and tells them apart.</summary>
    public bool IsEnableFashionSetting { get; set; }

    protected SortFilter Kinds => Filters[2];

    public override bool IsOffered(int sortType) =>
        IsEnableFashionSetting || Keys.ElementAtOrDefault(sortType) != EquipmentSortKeys.FashionEquip;

    public override bool IsOffered(SortFilterKind filter) => IsEnableFashionSetting || filter != SortFilterKind.Look;

    public override void CopyTo(SortSettingBase dst)
    {
        base.CopyTo(dst);
        ((EquipmentSortSettingBase)dst).IsEnableFashionSetting = IsEnableFashionSetting;
    }

    public override void ApplyTo(ItemListApiParam request)
    {
        base.ApplyTo(request);
        request.OffNarrowingElementTypes = Elements.Disabled;
        request.OffNarrowingFashionTypes = Looks.Disabled;
    }

    protected abstract int KindOf(MasterEquipment master);

    protected override bool IsEnabled((UserEquipment User, MasterEquipment Master) item) =>
        Elements.IsEnabled((int)item.Master.ElementType) && Kinds.IsEnabled(KindOf(item.Master))
        && (!IsEnableFashionSetting || Looks.IsEnabled(item.User.IsFashion ? 1 : 0));

    protected override int CompareTies((UserEquipment User, MasterEquipment Master) x, (UserEquipment User, MasterEquipment Master) y) =>
        x.Master.Id.CompareTo(y.Master.Id);
}
