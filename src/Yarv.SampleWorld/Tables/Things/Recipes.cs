/*
 * Lists the recipes of the craft room with their price, materials and result. Rows calls Recipe
 * for each one, which fills the fields common to all and derives the categories from the ids;
 * OnBoard then turns a permanent recipe into one with limited uses. Results and materials are ids
 * from Weapons, Clothes, Dishes, Foods and Materials.
 */
using System.Collections.Generic;
using Yarv.WebAPI.Model;
using static Yarv.WebAPI.Model.ItemIds;

namespace Yarv.SampleWorld;

/// <summary>What the craft room can make, and from what.</summary>
static class Recipes
{
    /// <summary>
    /// These are ids of recipes, not of what they make. Several share a name with their result, as
    /// PaperHelmet and Clothes.PaperHelmet, and both are plain ints, so a missing class name in a
    /// result compiles and points to the recipe itself.
    /// </summary>
    public const int MasterRuler = 500000101;
    public const int MasterPencil = 500000201;
    public const int MasterBrush = 500000301;
    public const int PaperHelmet = 501000101;
    public const int Apron = 501000201;
    public const int BoxArmour = 501000301;
    public const int Crown = 501000401;
    public const int Flower = 502000101;
    public const int Stew = 503000101;
    public const int GrilledFish = 503000201;
    public const int NoodleBread = 503000301;
    public const int LunchBox = 503000401;
    public const int Onigiri = 503000501;

    /// <summary>
    /// Each read builds new rows, so OnBoard never changes a row handed out before. The number
    /// after the result is the money, and the amounts after it are the materials. Some recipes
    /// build on others: the crown takes eight paper flowers, which the Flower recipe makes from
    /// drawing paper. Master pencil and brush use up the first weapon of their own type.
    /// </summary>
    public static IReadOnlyList<MasterRecipe> Rows =>
    [
        Recipe(MasterRuler, CraftType.Forge, "名人のじょうぎ", Weapons.Master(WeaponType.Sword), 300,
            Amount(Materials.GoldPin, 3), Amount(Materials.EraserCrumbs, 3)),
        Recipe(MasterPencil, CraftType.WoodWork, "名人のえんぴつ", Weapons.Master(WeaponType.Spear), 500,
            Amount(Weapons.First(WeaponType.Spear)), Amount(Materials.Shavings, 8), Amount(Materials.Paint, 3)),
        Recipe(MasterBrush, CraftType.WoodWork, "名人のふで", Weapons.Master(WeaponType.Rod), 500,
            Amount(Weapons.First(WeaponType.Rod)), Amount(Materials.BrushHair, 8), Amount(Materials.Paint, 3)),
        Recipe(PaperHelmet, CraftType.Sewing, "紙かぶと", Clothes.PaperHelmet, 200,
            Amount(Materials.DrawingPaper, 6), Amount(Materials.Glue, 2), Amount(Materials.Cord, 1)),
        Recipe(Apron, CraftType.Sewing, "工作エプロン", Clothes.Apron, 300,
            Amount(Materials.Cloth, 5), Amount(Materials.Cord, 2), Amount(Materials.Button, 2)),
        Recipe(BoxArmour, CraftType.Sewing, "ダンボールよろい", Clothes.BoxArmour, 600,
            Amount(Materials.Cardboard, 10), Amount(Materials.TapeCore, 5), Amount(Materials.Cord, 3)).OnBoard(uses: 3),
        Recipe(Flower, CraftType.Alchemy, "紙の花", Materials.PaperFlower, 5, Amount(Materials.DrawingPaper, 2)),
        Recipe(Crown, CraftType.Sewing, "花かんむり", Clothes.FlowerCrown, 400,
            Amount(Materials.PaperFlower, 8), Amount(Materials.Cord, 1), Amount(Materials.GoldOrigami)),
        Recipe(Stew, CraftType.Cooking, "給食シチュー", Dishes.Stew, 30, Amount(Materials.Bread, 1), Amount(Materials.BlueFish, 1)),
        Recipe(GrilledFish, CraftType.Cooking, "焼きアカペン", Dishes.GrilledFish, 10,
            Amount(Materials.RedFish, 1), Amount(Materials.Chopsticks, 1)),
        Recipe(NoodleBread, CraftType.Cooking, "焼きそばパン", Foods.NoodleBread, 10,
            Amount(Materials.Bread, 1), Amount(Materials.Chopsticks, 1)),
        Recipe(LunchBox, CraftType.Cooking, "遠足べんとう", Dishes.LunchBox, 40,
            Amount(Materials.RedFish, 1), Amount(Materials.Chopsticks, 1), Amount(Materials.PaperFlower, 2)),
        Recipe(Onigiri, CraftType.Cooking, "おにぎり", Foods.Onigiri, 5, Amount(Materials.DrawingPaper, 1), Amount(Materials.Glue, 1)),
    ];

    /// <summary>
    /// The first id is the recipe's own and gives Category; result gives the three CraftItem fields
    /// and the icon, so a recipe shows the picture of what it makes. Type depends on both: stew
    /// results in an item and gets ItemRecipe, while noodle bread is food and keeps the kind of its
    /// recipe id. The trailing amounts are gathered into the Materials list.
    /// </summary>
    static MasterRecipe Recipe(int id, CraftType craft, string name, int result, int money, params List<GeneralItem> materials) => new()
    {
        Id = id,
        Name = name,
        Category = Category(id),

        // Dishes to give away are items, though their recipes are called after cooking.
        Type = Category(result) == ItemCategory.Item ? ItemSubCategory.ItemRecipe : Kind(id),
        CraftType = craft,
        Desc = $"「{name}」をつくれる。",
        CraftItemCategory = Category(result),
        CraftItemType = Kind(result),
        CraftItemId = result,
        IsPermanent = true,
        UsageCount = 1,
        Money = money,
        Materials = materials,
        IconId = result,
        RecipeCategory = 1,
    };

    /// <summary>On a tablet, which breaks after so many uses.</summary>
    static MasterRecipe OnBoard(this MasterRecipe recipe, int uses)
    {
        (recipe.IsPermanent, recipe.UsageCount, recipe.RecipeCategory) = (false, uses, 2);
        // Returns the same object it changed, so the call can follow Recipe inside the list. The
        // box armour ends with IsPermanent false, UsageCount 3 and RecipeCategory 2 instead of
        // true, 1 and 1.
        return recipe;
    }
}
