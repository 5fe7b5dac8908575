/*
 * Answers what a player owns of one inventory kind, read from PlayerState and joined with the
 * master tables in WorldData. List picks the things by KindOf, drops what the wish filters out,
 * and sorts by a key from KeyOf, for which Growth adds what enchantments have brought. MarkNew
 * records the kind of a new item in the state, and Unread runs List on each recorded kind to leave
 * out those that are empty by now.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>What the player owns by the kinds that the inventory shows, and which of them hold something new.</summary>
sealed class Inventory(Player player)
{
    /// <summary>Food that heals by percentages comes after all other.</summary>
    const int Rate = 10000;

    PlayerState State => player.State;
    WorldData World => player.Game.World;

    /// <summary>The kinds with something new, unless all of that kind has gone meanwhile.</summary>
    public List<InventoryType> Unread => State.UnreadInventory.FindAll(kind =>
        List(new() { InventoryType = (int)kind }) is not { UserItems: [], UserFoods: [], UserRecipes: [], UserEquipments: [] });

    /// <summary>Something has come that the player didn't have.</summary>
    public void MarkNew(int id)
    {
        // Ids that the inventory doesn't show have no kind and are passed over. A kind is recorded
        // once, however many new things it holds.
        if (KindOf(id) is { } kind && !State.UnreadInventory.Contains(kind))
            State.UnreadInventory.Add(kind);
    }

    /// <summary>All of one kind, sorted and filtered as wished.</summary>
    public ItemListApiResponse List(ItemListApiParam wish)
    {
        var kind = (InventoryType)wish.InventoryType;
        // The lists of other kinds stay empty rather than null. Unread relies on this: its
        // empty-list patterns don't match null, so a kind with nothing left would still count as
        // unread.
        var answer = new ItemListApiResponse { UserItems = [], UserFoods = [], UserRecipes = [], UserEquipments = [], Page = 1, MaxPage = 1 };
        switch (kind)
        {
            // Both kinds live in the same list of the state, and KindOf tells them apart. Stacks
            // that are down to 0 may remain there, but aren't shown.
            case InventoryType.Item or InventoryType.ValuableItem:
                answer.UserItems = Sort(State.Items.Where(stack => stack.Amount > 0 && KindOf(stack.ItemId) == kind), stack => stack.ItemId, stack => KeyOf(stack, wish.SortType));
                break;
            case InventoryType.Food:
                answer.UserFoods = Sort(State.Foods.Where(static stack => stack.Amount > 0), stack => stack.FoodId, stack => KeyOf(stack, wish.SortType));
                break;
            case InventoryType.Recipe:
                answer.UserRecipes = Sort(
                    State.Recipes.Where(recipe => IsWanted(World.Recipes[recipe.RecipeId])), recipe => recipe.RecipeId,
                    recipe => wish.SortType == SortType.RemainingCount ? recipe.RemainingUsageCount : recipe.Id);
                break;
            // Heads, bodies and weapons end here. So does a number that is no known kind; it
            // matches no piece and gives an empty list.
            default:
                answer.UserEquipments = Sort(
                    State.Equipments.Where(piece => KindOf(piece.EquipmentId) == kind && IsWantedPiece(piece)), piece => piece.EquipmentId,
                    piece => KeyOf(piece, wish.SortType));
                break;
        }

        return answer;

        // Equal keys are ordered by rising item id, even when the keys fall. The result is a new
        // list, so the order in the state stays as it was.
        List<T> Sort<T>(IEnumerable<T> things, Func<T, int> id, Func<T, long> key) =>
            [.. (wish.OrderType == OrderType.Desc ? things.OrderByDescending(key) : things.OrderBy(key)).ThenBy(id)];

        // The wish names what to hide, not what to show, and a missing list hides nothing. A
        // recipe is judged by the thing it makes.
        bool IsWanted(MasterRecipe recipe) => wish.OffNarrowingTypes?.Contains((int)Narrowing(recipe.CraftItemId)) != true;

        bool IsWantedPiece(UserEquipment piece)
        {
            var master = World.Equipments[piece.EquipmentId];
            // One match in any of the four lists is enough to hide the piece. Fashion is looked up
            // as 1, other pieces as 0.
            return wish.OffNarrowingTypes?.Contains((int)Narrowing(master.Id)) != true
                && wish.OffNarrowingElementTypes?.Contains((int)master.ElementType) != true
                && wish.OffNarrowingGenderTypes?.Contains(master.GenderLimit) != true
                && wish.OffNarrowingFashionTypes?.Contains(piece.IsFashion ? 1 : 0) != true;
        }
    }

    /// <summary>Null for what the inventory doesn't show, such as the pieces that make a place look empty.</summary>
    static InventoryType? KindOf(int id) => (ItemIds.Category(id), ItemIds.Kind(id)) switch
    {
        _ when Enum.IsDefined((InvisibleFashion)id) => null,
        (ItemCategory.Item, ItemSubCategory.Medal or ItemSubCategory.QuestItem or ItemSubCategory.Token or ItemSubCategory.Key) => InventoryType.ValuableItem,
        (ItemCategory.Item, _) => InventoryType.Item,
        (ItemCategory.Food, _) => InventoryType.Food,
        (ItemCategory.Recipe, _) => InventoryType.Recipe,
        (ItemCategory.Equipment, ItemSubCategory.Head) => InventoryType.ArmorHead,
        (ItemCategory.Equipment, ItemSubCategory.Body) => InventoryType.ArmorBody,
        (ItemCategory.Equipment, _) => InventoryType.Weapon,
        _ => null,
    };

    /// <summary>
    /// Weapons are carried over by their distance from Sword: the kind two after it becomes the
    /// narrowing type two after Sword. Both enums must therefore keep their weapons in the same
    /// order and without different gaps.
    /// </summary>
    static NarrowingType Narrowing(int id) => (ItemIds.Category(id), ItemIds.Kind(id)) switch
    {
        (ItemCategory.Item, _) => NarrowingType.Item,
        (ItemCategory.Food, _) => NarrowingType.Food,
        (_, ItemSubCategory.Head) => NarrowingType.Head,
        (_, ItemSubCategory.Body) => NarrowingType.Body,
        var (_, weapon) => weapon - ItemSubCategory.Sword + NarrowingType.Sword,
    };

    long KeyOf(UserItem stack, SortType sort) =>
        sort == SortType.Series ? World.Items.GetValueOrDefault(stack.ItemId)?.SeriesId ?? 0 : stack.UpdatedAt.Ticks;

    long KeyOf(UserFood stack, SortType sort)
    {
        if (sort != SortType.Recovery)
            return stack.UpdatedAt.Ticks;
        var food = World.Foods[stack.FoodId];
        // A heal of 30 percent gets the key 10030 and one of 500 points the key 500, so the two
        // sorts don't mix as long as fixed heals stay below 10000. Food that heals nothing keeps
        // its 0.
        return food.IsRecoveryRate && food.RecoverHpVal > 0 ? food.RecoverHpVal + Rate : food.RecoverHpVal;
    }

    long KeyOf(UserEquipment piece, SortType sort)
    {
        var master = World.Equipments[piece.EquipmentId];
        // Attack, defense and element values count with their growth, and missing base values as
        // 0. Sort types without an arm here fall back to the piece's own id.
        return sort switch
        {
            SortType.Favorite => piece.IsLock,
            SortType.Series => master.SeriesId,
            SortType.Attack => (master.BaseParams?.Atk ?? 0) + Growth(piece, static effect => effect is { Param2: 0, Param3: 3 }, master.BaseParams?.Atk ?? 0),
            SortType.Defense => (master.BaseParams?.Def ?? 0) + Growth(piece, static effect => effect is { Param2: 0, Param3: 4 }, master.BaseParams?.Def ?? 0),
            SortType.GrowCount => Crafting.LevelOf(piece),
            SortType.ElementAttack => master.ElementValue + Growth(piece, static effect => effect.Param2 == 1, master.ElementValue),
            SortType.ElementCut => master.ResValue + Growth(piece, static effect => effect.Param2 == 2, master.ResValue),
            SortType.FashionEquip => piece.IsFashion ? 1 : 0,
            SortType.Rarity => master.Rarity,
            _ => piece.Id,
        };
    }

    /// <summary>What a piece has gained of one kind since it was new.</summary>
    /// <param name="own">What it had then, for effects that raise it by a share.</param>
    int Growth(UserEquipment piece, Predicate<MasterEnchantEffect> isOfKind, int own)
    {
        // Frames are numbered from 1, the array from 0. A frame number without a slot finds level
        // 0 and so adds nothing.
        int[] levels = [piece.EnchantSlotLevel1, piece.EnchantSlotLevel2, piece.EnchantSlotLevel3];
        // Each level reached adds its own row: a slot at level 3 takes the first three rows of its
        // group, which must be in order of level. An argument of 500 gives 5 as a fixed gain, or
        // 10 as a share of an own value of 200. Fractions are cut off row by row, before the sum.
        var gains =
            from frame in World.GrowthFrames[piece.EquipmentId]
            from row in World.GrowthLevels[frame.EnchantGroupId].Take(levels.ElementAtOrDefault(frame.EnchantFrameNum - 1))
            let effect = World.EnchantEffects.GetValueOrDefault(row.EnchantEffectId)
            where effect is not null && isOfKind(effect)
            select effect.Param4 < 1 ? row.EnchantEffectArg / 100 : row.EnchantEffectArg * own / 10000;
        return gains.Sum();
    }
}
