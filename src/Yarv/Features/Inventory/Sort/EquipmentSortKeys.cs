/*
 * Holds the sort keys that equipment lists pick from, each joining a label, the servers' sort type
 * and a function that gives a number. The lists share these objects, and a key's place in a list's
 * own array is the number of that choice.
 */
using Yarv.WebAPI.Model;
using Key = Yarv.SortKey<(Yarv.WebAPI.Model.UserEquipment User, Yarv.WebAPI.Model.MasterEquipment Master)>;

namespace Yarv;

/// <summary>What equipment can be sorted by.</summary>
static class EquipmentSortKeys
{
    public static readonly Key UserEquipmentId = new("入手順", SortType.GetOrder, static item => item.User.Id);
    public static readonly Key Series = new("シリーズ", SortType.Series, static item => item.Master.SeriesId);
    public static readonly Key EnchantSlotLevel = new("強化回数", SortType.GrowCount, static item => EnchantUtils.GetTotalEnchantSlotLevel(item.User));
    /// <summary>
    /// Base value plus growth, worked out anew at each call; ListSortSetting.Order calls it once
    /// per piece.
    /// </summary>
    public static readonly Key Atk = new("攻撃", SortType.Attack, static item => EquipmentValues.Of(item.Master, item.User).Atk);
    public static readonly Key Def = new("防御", SortType.Defense, static item => EquipmentValues.Of(item.Master, item.User).Def);
    public static readonly Key Favorite = new("お気に入り", SortType.Favorite, static item => item.User.IsLock);
    public static readonly Key ElementAtk = new("属性攻撃", SortType.ElementAttack, static item => EquipmentValues.Of(item.Master, item.User).ElementAtk);
    public static readonly Key ElementCut = new("属性カット", SortType.ElementCut, static item => EquipmentValues.Of(item.Master, item.User).ElementCut);
    /// <summary>
    /// EquipmentSortSettingBase.IsOffered compares with this very key to hide it where a list
    /// doesn't tell looks apart. In ascending order, pieces that aren't fashion come first.
    /// </summary>
    public static readonly Key FashionEquip = new("オシャレ", SortType.FashionEquip, static item => item.User.IsFashion ? 1 : 0);
    public static readonly Key Rarity = new("レアリティ", SortType.Rarity, static item => item.Master.Rarity);
}
