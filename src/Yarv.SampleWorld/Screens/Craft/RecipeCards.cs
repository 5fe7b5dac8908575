/*
 * Builds the two cards that fill the grids of the craft room, one for a recipe and one for a piece
 * of equipment. Each method makes a template of fixed size, covers it with a button that calls the
 * card's own handler, and hangs the contents on the button's face. Names, numbers and icons are
 * left to whoever fills the card.
 */
using Engine;

namespace Yarv.SampleWorld;

/// <summary>What stands in the lists of the craft room.</summary>
public static class RecipeCards
{
    /// <summary>Size at which nine letters have room.</summary>
    const int SmallestName = 15;

    public static RecipeContentBox Recipe(Kit kit)
    {
        var root = SceneObject.Template("RecipeContentBox");
        // Equals the cell of the recipe grid in RecipeListScreen, so change both together.
        root.MakeRect().SizeDelta = new(164, 186);
        var card = root.Add<RecipeContentBox>();
        var button = kit.Button(card, "card", Place.Fill(), "ui/cell", card.OnTouchAction);
        var face = button.TargetTransform!;
        card.LimitBg = kit.Picture(face, "ui/shelf_water", Place.Fill(0, 0, 0, 96)).Object;
        card.Thumbnail = kit.ItemIcon(face, Place.Around(82, 56));
        card.EnchantIcon = kit.LoadedPicture<LoadAsyncImage>(face, Place.Around(138, 92).Sized(34, 34));
        card.ItemName = kit.Text(face, "", Lettering.Body with { Size = 20 }, Place.Strip(114, 26, 8, 8));
        // The strip is 148 wide: nine full-width letters would need 180 at size 20 but take 135 at
        // this one.
        card.ItemName.SmallestSize = SmallestName;
        card.StateText = kit.Text(face, "", Lettering.Note, Place.At(14, 146, 70, 24), TextAlignment.MiddleLeft);
        card.StateParam = kit.Text(face, "", Lettering.Price with { Size = 24 }, Place.At(78, 144, 74, 28), TextAlignment.MiddleRight);
        // The three notes share one place, so they suit being shown one at a time.
        card.NotEnoughRecipeObject = Lack("レシピ不足");
        card.NotEnoughMaterialObject = Lack("材料不足");
        card.NotEnoughMoneyObject = Lack("オンブー不足");
        card.NewImage = kit.New(face, Place.TopRight(16, 12).Centred()).Object;
        card.QuestNavi = kit.QuestMark(face, Place.At(16, 12).Centred(), 0.85f);
        return card;

        SceneObject Lack(string text) => kit.Lack(face, text, Place.Strip(66, 28, 22, 22));
    }

    public static LevelupEquipContent Piece(Kit kit)
    {
        var root = SceneObject.Template("LevelupEquipContent");
        // Equals the cell of the equipment grid, lower than a recipe's by 14.
        root.MakeRect().SizeDelta = new(164, 172);
        var card = root.Add<LevelupEquipContent>();
        var button = kit.Button(card, "card", Place.Fill(), "ui/cell", card.OnTouchAction);
        var face = button.TargetTransform!;
        // Both icons and the half-faded plate have the same place, and the plate is made after the
        // icons it covers.
        card.WeaponIcon = kit.EquipIcon<WeaponIcon>(face, Place.Top(12));
        card.ArmorIcon = kit.EquipIcon<ArmorIcon>(face, Place.Top(12));
        card.NotReady = kit.Picture(face, "ui/item_off", Place.Top(12)).Object;
        card.NotReady.Get<Image>()!.Colour = Color.White.Faded(0.5f);
        card.ItemName = kit.Text(face, "", Lettering.Note with { Colour = Palette.Ink }, Place.Strip(116, 24, 8, 8));
        card.ItemName.SmallestSize = SmallestName;
        var level = kit.Picture(face, "ui/pill_white", Place.Top(139).Sized(96, 24));
        // The text sits inside the pill, so switching this object takes both.
        card.FashionLevelBase = level.Object;
        card.FashionLevelText = kit.Text(level, "", Lettering.Note, Place.Fill(4, 0, 4));
        return card;
    }
}
