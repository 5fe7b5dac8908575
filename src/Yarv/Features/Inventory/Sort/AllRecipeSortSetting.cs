/*
 * Sorts and filters recipes of all kinds in one list, either on the device or by telling the
 * servers what to leave out. One product filter covers both item categories and kinds of
 * equipment, kept apart by an offset of 100. The inherited Sort asks IsEnabled about a recipe and
 * CompareTies about equal keys, while ApplyTo turns the same hidden values into the servers'
 * numbers through Narrowing.
 */
using System.Collections.Generic;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>All of the player's recipes.</summary>
public sealed class AllRecipeSortSetting() : ListSortSetting<(UserRecipe User, MasterRecipe Master)>("allrecipe",
[
    new("最新", SortType.GetOrder, static item => item.User.Id),
    new("残り回数", SortType.RemainingCount, static item => item.User.RemainingUsageCount),
], new SortFilter(SortFilterKind.Product, 0, [.. Narrowing.Keys]))
{
    /// <summary>A kind of equipment counts from here on, an item category below.</summary>
    const int EquipmentOffset = 100;

    /// <summary>What a recipe makes, as the device stores it and as the servers call it.</summary>
    static readonly Dictionary<int, NarrowingType> Narrowing = new()
    {
        [(int)ItemCategory.Item] = NarrowingType.Item,
        [(int)ItemCategory.Food] = NarrowingType.Food,
        [EquipmentOffset + (int)ItemSubCategory.Sword] = NarrowingType.Sword,
        [EquipmentOffset + (int)ItemSubCategory.Glove] = NarrowingType.Glove,
        [EquipmentOffset + (int)ItemSubCategory.LargeSword] = NarrowingType.LargeSword,
        [EquipmentOffset + (int)ItemSubCategory.Spear] = NarrowingType.Spear,
        [EquipmentOffset + (int)ItemSubCategory.Bow] = NarrowingType.Bow,
        [EquipmentOffset + (int)ItemSubCategory.Rod] = NarrowingType.Rod,
        [EquipmentOffset + (int)ItemSubCategory.Head] = NarrowingType.Head,
        [EquipmentOffset + (int)ItemSubCategory.Body] = NarrowingType.Body,
    };

    public SortFilter Products => Filters[0];

    /// <summary>What the servers are to leave out.</summary>
    public List<int> GetNarrowingTypeList() => Products.Disabled.ConvertAll(static product => (int)Narrowing[product]);

    /// <summary>
    /// A hidden value without an entry in Narrowing would throw here, which is why the filter takes
    /// its values from the keys of that table.
    /// </summary>
    public override void ApplyTo(ItemListApiParam request)
    {
        base.ApplyTo(request);
        request.OffNarrowingTypes = GetNarrowingTypeList();
    }

    /// <summary>
    /// Both tests have to pass, and a value that isn't hidden counts as shown. A recipe whose
    /// category isn't in Narrowing is therefore decided by the second test alone: with 100 + Sword
    /// hidden, sword recipes go.
    /// </summary>
    protected override bool IsEnabled((UserRecipe User, MasterRecipe Master) item) =>
        Products.IsEnabled((int)item.Master.CraftItemCategory) && Products.IsEnabled(EquipmentOffset + (int)item.Master.CraftItemType);

    protected override int CompareTies((UserRecipe User, MasterRecipe Master) x, (UserRecipe User, MasterRecipe Master) y) =>
        x.Master.Id.CompareTo(y.Master.Id);
}
