/*
 * Spends a player's money and materials to make items, raise the levels of equipment or turn a
 * piece into fashion. Make, Grow and ChangeToFashion look up their costs in the world data, throw
 * a Refusal when a rule isn't met, and share Pay for money and Use for materials. Use passes
 * equipment on to UsePieces, which takes only pieces that the request lists. What a recipe makes
 * reaches the player through his gifts. A limited recipe without uses left stays in the state
 * until DropUsedUp is called.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>
/// Makes things from recipes, lets equipment grow, and turns it into what is worn for its looks. The request decides only which pieces of
/// equipment are used up for it.
/// </summary>
sealed class Crafting(Player player)
{
    PlayerState State => player.State;
    WorldData World => player.Game.World;

    /// <summary>Recipes that quests under way ask for, by themselves or for what they make.</summary>
    public WantedRecipes WantedRecipes()
    {
        var wanted = new WantedRecipes(World);
        foreach (var quest in player.Quests.Open.Where(player.Quests.IsTaken))
        {
            // Main quests and all others fill separate lists, so a recipe that serves both kinds
            // stands in both, but only once in each.
            var ids = player.Quests.StoryOf(quest).Category == QuestCategory.Main ? wanted.Main : wanted.Side;
            // Runs parallel to the quest's targets: the index of a target finds what is left of
            // it, and a target with nothing left asks for no recipe.
            var left = player.Quests.LeftOf(quest);
            foreach (var (index, target) in quest.TargetParams.Index())
                if (left[index] > 0)
                    ids.AddRange(State.Recipes.Select(static recipe => recipe.RecipeId).Where(id => !ids.Contains(id) && Serves(World.Recipes[id], target)));
        }

        return wanted;
    }

    public UserCraftResult Make(int recipeId, int amount, List<UserGeneralItem> chosen)
    {
        var recipe = State.Recipes.Find(recipe => recipe.RecipeId == recipeId)
            ?? throw new Refusal(StatusCode.ErrCraftNotReleaseConditions, "そのレシピは、持っていません。");
        var master = World.Recipes[recipeId];
        // An amount below 1 is refused even for a permanent recipe; a negative one would turn the
        // costs below into income.
        if (amount < 1 || !recipe.IsPermanent && recipe.RemainingUsageCount < amount)
            throw new Refusal(StatusCode.ErrCraftOverRemainingUsageCount, "レシピが足りません。");
        // Multiplied as long, since 50,000 times 50,000 is already 2,500,000,000 and would
        // overflow an int before Pay could compare it.
        Pay((long)master.Money * amount);
        foreach (var material in master.Materials)
            Use(material.Id, (long)material.Amount * amount, chosen);
        // Counted only after the materials are gone, because pieces used up for the craft make
        // room for the new ones.
        if (master.CraftItemCategory == ItemCategory.Equipment && player.Belongings.RoomForPieces < amount)
            throw new Refusal(StatusCode.ErrItemOverInventory, "もちものがいっぱいです。\n装備を売るか、交換してください。");

        if (!recipe.IsPermanent)
            recipe.RemainingUsageCount -= amount;
        // One craft counts three ways: as any craft (with value 0), for this recipe and for the
        // item made. Each count rises by the whole amount, not by one.
        foreach (var (type, value) in new[] { (TargetType.AllCraft, 0), (TargetType.CraftRecipe, recipeId), (TargetType.CraftItem, master.CraftItemId) })
        {
            player.Quests.Count(type, value, amount);
            player.Titles.Count(type, value, amount);
        }

        return Give(master, amount);
    }

    /// <summary>The answer to the last craft has still listed them.</summary>
    public void DropUsedUp() => State.Recipes.RemoveAll(static recipe => recipe is { IsPermanent: false, RemainingUsageCount: < 1 });

    /// <summary>How far a piece has grown in all its frames.</summary>
    public static int LevelOf(UserEquipment? piece) =>
        piece is null ? 0 : piece.EnchantSlotLevel1 + piece.EnchantSlotLevel2 + piece.EnchantSlotLevel3;

    /// <summary>Raises a frame of a piece, with all that the levels on the way take.</summary>
    /// <param name="frame">From 1.</param>
    public UserEquipment Grow(long pieceId, int frame, int level, List<UserGeneralItem> chosen)
    {
        var piece = Piece(pieceId);
        var tree = World.GrowthFrames[piece.EquipmentId].FirstOrDefault(tree => tree.EnchantFrameNum == frame);
        var present = frame switch { 1 => piece.EnchantSlotLevel1, 2 => piece.EnchantSlotLevel2, _ => piece.EnchantSlotLevel3 };
        // The piece can't be listed as material for its own growth, as UsePieces would then remove
        // the very piece that is being raised.
        if (piece.IsFashion || tree is null || level <= present || level > tree.MaxLevel || chosen.Exists(item => item.Id == pieceId && item.TypeId == piece.EquipmentId))
            throw new Refusal(StatusCode.ErrCraftNotReleaseConditions, "その装備は、そこまで育ちません。");

        // Each level is paid for on its own: going from 2 to 5 takes the costs of levels 3, 4 and
        // 5. Pieces used for one level have left the state, so the next level needs other chosen
        // ones.
        foreach (var step in World.GrowthLevels[tree.EnchantGroupId].Where(step => step.Level > present && step.Level <= level))
        {
            Pay(step.Money);
            // The material's id rises evenly with the level: with a first id of 100 and a step of
            // 10, level 3 looks for 100 + 10 * 2 = 120. Without a row there, the level takes no
            // material.
            var material = tree is { DischargeFlg: false, GrowEnergyMaterialFirstId: > 0 }
                ? World.GrowthMaterials.GetValueOrDefault(tree.GrowEnergyMaterialFirstId + tree.GrowEnergyMaterialStepVal * (step.Level - 1))
                : null;
            // Here the material is further pieces of the same equipment, which the player must
            // have chosen.
            if (tree.DischargeFlg || material is { MatEquipFlg: true })
                Use(piece.EquipmentId, step.EquipMaterialReqNum, chosen);
            if (material is not null && World.Items.ContainsKey(material.ItemId))
                Use(material.ItemId, material.Num, chosen);
        }

        // The default case stands for frame 3, as it does where the present level is read; both
        // must agree.
        switch (frame)
        {
            case 1:
                piece.EnchantSlotLevel1 = level;
                break;
            case 2:
                piece.EnchantSlotLevel2 = level;
                break;
            default:
                piece.EnchantSlotLevel3 = level;
                break;
        }

        piece.UpdatedAt = player.Game.Clock.Now;
        return piece;
    }

    public UserEquipment ChangeToFashion(long pieceId)
    {
        var piece = Piece(pieceId);
        var master = World.Equipments[piece.EquipmentId];
        if (piece.IsFashion)
            throw new Refusal(StatusCode.ErrCraftAlreadyFashionEquipment, "もう、オシャレ用になっています。");
        if (piece.IsLock > 0)
            throw new Refusal(StatusCode.ErrCraftIsLockEquipment, "お気に入りの装備は、作りかえられません。");
        if (!master.IsFashion || LevelOf(piece) < master.FashionEquipLevel)
            throw new Refusal(StatusCode.ErrCraftNotReleaseConditions, "まだ育ちが足りません。");
        Pay(master.FashionEquipMoney);
        // Nothing is chosen for this, so a material that is itself equipment would be refused if
        // any were needed.
        Use(master.FashionEquipMatId, master.FashionEquipMatNum, []);
        player.Wardrobe.Free(piece.Id);
        piece.IsFashion = true;
        piece.UpdatedAt = player.Game.Clock.Now;
        return piece;
    }

    /// <summary>
    /// A recipe serves a target that names it directly, or one that asks to craft, own or deliver
    /// what it makes.
    /// </summary>
    static bool Serves(MasterRecipe recipe, TargetParam target) => target.TargetType switch
    {
        TargetType.CraftRecipe => target.TargetValue == recipe.Id,
        TargetType.CraftItem or TargetType.OwnItem or TargetType.DeliverItem => target.TargetValue == recipe.CraftItemId,
        _ => false,
    };

    UserEquipment Piece(long id) =>
        State.Equipments.Find(piece => piece.Id == id) ?? throw new Refusal(StatusCode.ErrEquipmentNotExist, "その装備は、もう持っていません。");

    void Pay(long money)
    {
        if (money > State.Money)
            throw new Refusal(StatusCode.ErrCraftNotEnoughMoney, "オンブーが足りません。");
        // The cast loses nothing, because money is no more than what the player has by now.
        State.Money -= (int)money;
    }

    void Use(int id, long amount, List<UserGeneralItem> chosen)
    {
        // The id alone tells equipment, which is kept as single pieces, from things that are
        // merely counted.
        if (ItemIds.Category(id) == ItemCategory.Equipment)
            UsePieces(id, amount, chosen);
        else if (amount > player.Belongings.CountOf(id))
            throw TooFew();
        else
            player.Belongings.Take(id, (int)amount);
    }

    /// <summary>The player has agreed to lose favourites and what somebody wears.</summary>
    void UsePieces(int id, long amount, List<UserGeneralItem> chosen)
    {
        // If more pieces are chosen than needed, the first ones in the player's own list go.
        // Fashion pieces don't count, even when chosen. The list is copied because the loop below
        // removes from the one it is read from.
        var used = State.Equipments.Where(piece => piece.EquipmentId == id && !piece.IsFashion && chosen.Exists(item => item.Id == piece.Id))
            .Take((int)Math.Min(amount, int.MaxValue)).ToList();
        // Compared with the full long amount, so a need beyond the range of int is refused
        // although Take was capped. An amount of 0 passes and uses nothing.
        if (used.Count < amount)
            throw TooFew();
        foreach (var piece in used)
        {
            player.Wardrobe.Free(piece.Id);
            State.Equipments.Remove(piece);
        }
    }

    static Refusal TooFew() => new(StatusCode.ErrCraftNotEnoughMaterial, "材料が足りません。");

    UserCraftResult Give(MasterRecipe recipe, int amount)
    {
        // New pieces are found by their place: everything from the old count onwards is new. This
        // relies on gifts being added at the end of the list, and on the materials having been
        // removed before.
        var before = State.Equipments.Count;
        player.Gifts.Give(ItemIds.Amount(recipe.CraftItemId, amount));
        return recipe.CraftItemCategory switch
        {
            ItemCategory.Equipment => new() { UserEquipments = State.Equipments[before..] },
            ItemCategory.Food => new() { UserFoods = [new() { FoodId = recipe.CraftItemId, Amount = amount }] },
            _ => new() { UserItems = [new() { ItemId = recipe.CraftItemId, Type = recipe.CraftItemType, Amount = amount }] },
        };
    }
}
