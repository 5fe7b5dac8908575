/*
 * Builds the list of a machine's prizes and the results of a draw, both out of the same card.
 * Contents sorts its cards onto two shelves under rarity tabs, while Results has a fixed grid with
 * a wide gift card in its last row. Prize makes the card for both, and each panel gets one in its
 * grid as ItemBase. Sizes come from StallPictures and must agree with the card pictures. DrawAgain
 * builds on GachaPages.DrawButton and leaves the click to its caller.
 */
using System.Linq;
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>Prizes on cards: all that a machine holds, and what a draw has brought.</summary>
static class PrizeScreens
{
    const float Width = StallPictures.PrizeWidth;
    const float Height = StallPictures.PrizeHeight;
    const float Spacing = 12;
    const int Columns = 4;

    public static PanelGachaContents Contents(Kit kit)
    {
        var panel = kit.Screen<PanelGachaContents>("PanelGachaContents");
        panel.Depth = GachaScreen.Depth + 1;
        kit.Ground(panel, "stall/ground");
        kit.Picture(panel, "fair/bunting", Place.At(-30, -30));
        panel.TitleBackground = kit.Picture(panel, "ui/tape_coral", Place.Around(288, 122), 1.1f);
        kit.Text(panel.TitleBackground, "景品", Lettering.ScreenTitle with { Size = 32, Outline = Palette.Coral.Shade }, Place.Fill(10, 2, 10, 4));

        var card = kit.Card(panel, Place.Fill(12, 230, 12, 128));
        // Sets the order of the tabs from left to right. The strip below is made from this array,
        // and each tab takes its rarity by the same index, so the two cannot drift apart.
        var stars = new[] { 4, 3, 2, 1 };
        var tabs = kit.TabStrip(panel, Place.Top(174), 520, [.. stars.Select(static count => ("star", count.ToString()))]);
        panel.GachaTabs = [.. tabs.Select((parts, i) =>
        {
            var tab = parts.Button.Add<GachaContentTab>();
            (tab.Rarity, tab.OnTab, tab.OffTab) = (stars[i], parts.Chosen, parts.Plain);
            parts.Button.OnClick.Bind(tab.OnClickTab);
            return tab;
        })];

        // A group around the whole column, so that the prizes can be faded without touching the
        // card or the tabs.
        panel.ScrollCanvasGroup = kit.Make<AlphaGroup>(card, "prizes", Place.Fill(8, 14, 2, 14));
        var column = kit.Column(panel.ScrollCanvasGroup, Place.Fill(), 14).Content!;
        // Needed because the shelves are made with a height of 0 and the partition only states a
        // preferred one; the column has to set their heights from their contents.
        column.Get<ColumnLayout>()!.SetsHeight = true;
        panel.JobsRoot = Shelf(kit, column, "pupils");
        var partition = kit.Box(column, "partition", Place.Strip(0, 3));
        partition.Add<LayoutElement>().PreferredHeight = 3;
        kit.Picture(partition, "ui/rule", Place.Fill(20, 0, 20));
        panel.JobPartition = partition.Object;
        panel.EquipmentsRoot = Shelf(kit, column, "things");
        panel.ItemBase = Prize(kit, panel.EquipmentsRoot, Width, "prize");
        kit.Button(panel, "とじる", Place.Bottom(30).Sized(240, 74), panel.OnClickClose, ButtonKind.Cancel);
        kit.RoundButton(panel, "news", Place.TopRight(22, 92), panel.OnClickBanner, ButtonKind.Delete);
        return panel;
    }

    public static PanelGachaResults Results(Kit kit)
    {
        // Centres four cards and three gaps on a width of 576; the box below takes 576 - 2 * left,
        // which is exactly that row's width.
        const float left = (576 - Columns * Width - (Columns - 1) * Spacing) / 2;
        const float top = 164;
        var panel = kit.Screen<PanelGachaResults>("PanelGachaResults");
        panel.Depth = GachaScreen.Depth + 1;
        kit.Ground(panel, "stall/ground");
        kit.Picture(panel, "fair/bunting", Place.At(-30, -30));
        kit.Tape(panel, "ふくびきの結果", Place.Around(288, 116), "coral_long");
        panel.ItemRoot = kit.Box(panel, "prizes", Place.At(left, top).Sized(576 - 2 * left, 3 * (Height + 22)));
        // Grid takes one spacing for both directions, so it is replaced at once by 12 across and
        // 22 down. The 22 also appears in the box height above and in the gift's place below, and
        // all three must match.
        panel.ItemRoot.Grid(new(Width, Height), Columns, Spacing).Spacing = new(Spacing, 22);
        panel.ItemBase = Prize(kit, panel.ItemRoot, Width, "prize");

        // The third column of the third row, the cell after ten cards (4 + 4 + 2). The gift and
        // the blank picture that stands in its stead both use it.
        var place = Place.At(left + 2 * (Width + Spacing), top + 2 * (Height + 22));
        panel.Item11Root = kit.Box(panel, "gift", place.Sized(StallPictures.GiftWidth, Height));
        panel.Item11 = Prize(kit, panel.Item11Root, StallPictures.GiftWidth, "gift");
        // Prize places its card at a fixed size from the corner; this stretches it over its root
        // instead, so the card follows the root's size.
        Place.Fill().Apply((RectTransform)panel.Item11.Transform, default);
        // Tape returns the text on it, so the scale goes to the parent to shrink the ribbon along
        // with the words.
        kit.Tape(panel.Item11Root, "おまけ", Place.Around(StallPictures.GiftWidth - 45, 60), "teal_short").Transform.Parent!.LocalScale = new(0.7f, 0.7f, 1);
        panel.BlankSpace = kit.Box(panel, "nothing", place.Sized(StallPictures.GiftWidth, Height));
        kit.Picture(panel.BlankSpace, "icon/gacha", Place.Middle(), 1.3f).Colour = Color.White.Faded(0.35f);

        kit.Button(panel, "とじる", Place.BottomLeft(20, 50).Sized(160, 96), panel.OnClickClose, ButtonKind.Cancel);
        kit.Button(panel, "パーティ", Place.BottomLeft(192, 50).Sized(176, 96), panel.OnClickParty);
        panel.GachaButton = DrawAgain(kit, panel, Place.BottomRight(20, 38));
        panel.GachaButton.OnClick.Bind(panel.OnClickGacha);
        return panel;
    }

    /// <summary>The way to the same draw once more, with an arrow that breathes. The game mirrors the arrow.</summary>
    public static YarvButton DrawAgain(Kit kit, Component panel, Place place, float scale = 1)
    {
        // Scale reaches the button and its medal only; the badge and arrow keep their size. The
        // badge hangs on the button's target transform, so it moves with the face when that is
        // animated.
        var button = GachaPages.DrawButton(kit, panel, place, scale);
        var badge = kit.Picture(button.TargetTransform!, "ui/round_coral", Place.At(0, 2).Centred(), 0.62f);
        button.ButtonIcon = kit.Sign(badge, "reload", Place.Middle(0, -1), 24, Palette.White);
        button.ButtonIcon.Transform.LocalScale = new Vector3(-1, 1, 1);
        return button;
    }

    static RectTransform Shelf(Kit kit, Component column, string name)
    {
        var shelf = kit.Box(column, name, Place.Strip(0, 0));
        // As in Results, the even spacing is replaced, here by 8 across and 20 down. The padding
        // keeps marks that stick out over a card's edge, such as the "new" sign, away from the
        // shelf's border.
        var grid = shelf.Grid(new(Width, Height), Columns, Spacing);
        grid.Spacing = new(Spacing - 4, 20);
        grid.PaddingLeft = grid.PaddingTop = 6;
        grid.PaddingBottom = 12;
        return shelf;
    }

    static GachaContentItem Prize(Kit kit, Component parent, float width, string paper)
    {
        // The paper is both the object's name and the start of its picture names: "gift" loads
        // stall/gift_0 and so on, so each paper needs a plate for every rank.
        var item = kit.Make<GachaContentItem>(parent, paper, Place.At(0, 0, width, Height));
        // Comes first so that the light lies behind the plates. The order in this method is the
        // order of the layers, up to the touch area at the end.
        AddLight(kit, item, width);
        item.NameBaseImages = [.. Enumerable.Range(0, StallPictures.RankCount).Select(rank =>
        {
            var plate = kit.Picture(item, $"stall/{paper}_{rank}", Place.Fill());
            // All plates are stacked, and only rank 0 starts visible, so a card has a background
            // before its real rank is known.
            plate.Object.Active = rank == 0;
            return plate;
        })];

        // The middle of the picture area, which leaves out the lowest 50 where the name stands.
        // Picture captures both values, so icons centre on it whatever the card's width.
        var (x, y) = (width / 2, (Height - 50) / 2);
        item.RecipeBg = kit.Picture(item, "ui/recipe_paper", Place.Around(x, y).Sized(84, 84));
        item.RecipeBgCollection = new RecipeIconBgCollection { Name = "RecipeIconBg", Sprites = kit.All("ui/recipe_", ItemIcons.RecipeKinds) };
        item.EquipmentIcon = Picture("thing", 88);
        item.JobBg = kit.Box(item, "pupil", Place.Around(x, y).Sized(0, 0)).Object;
        kit.Picture(item.JobBg.Transform, "theatre/halo", Place.Middle(), 0.34f);
        item.CharacterIcon = Picture("face", 108);
        item.OrbImage = kit.Make<RawImage>(item, "orb", Place.Around(x + 30, y + 30), 52, 52);
        item.EquipmentBg = kit.Picture(item, "icon/fire_small", Place.Around(20, 22));
        item.EquipmentType = kit.Picture(item, "ui/type_sword", Place.Around(width - 20, 22));
        item.SlayerIcon = kit.Make<Image>(item, "bonus", Place.Around(width - 20, 54), 30, 30);
        // The lower parts are measured from the card's foot: the count from 94 to 66 above it, the
        // stars from 72 to 46 and the name from 42 to 12.
        item.EquipmentNum = kit.Text(item, "", Lettering.Count, Place.At(width - 76, Height - 94, 68, 28), TextAlignment.MiddleRight);
        item.NameText = kit.Text(item, "", Lettering.Note with { Colour = Palette.Ink }, Place.Strip(Height - 42, 30, 4, 4));
        item.NameText.SmallestSize = 14;        // eight letters
        item.Stars = kit.RarityStars(item, Place.At(0, Height - 72).Sized(width, 26), 0.9f);
        item.NewImage = kit.New(item, Place.Around(18, 6), 0.86f);
        item.GenderIconSprites = [.. new[] { "none", "female", "male" }.Select(gender => kit.Sprites[$"ui/gender_{gender}"])];
        // Made last and over the full card, so a tap anywhere on it reaches item.OnClick.
        var touch = kit.Make<YarvButton>(item, "touch", Place.Fill());
        touch.ResouceSoundName = Buttons.Click;
        touch.OnClick.Bind(item.OnClick);
        return item;

        RawImage Picture(string name, float size)
        {
            var picture = kit.Make<RawImage>(item, name, Place.Around(x, y), size, size);
            // Thing and face share the same middle, so both start hidden until one is wanted, and
            // neither takes touches from the card.
            picture.HitTest = picture.Object.Active = false;
            return picture;
        }
    }

    /// <summary>Shines out from behind a card, in the colour of its element.</summary>
    static void AddLight(Kit kit, GachaContentItem item, float width)
    {
        var light = kit.Box(item, "light", Place.Fill());
        item.HaloParticle = light.Object;
        // Same order as the sparks in GachaPages.AddPicture, though the first entry is a light
        // yuzu in place of white. Lists used by the same index must keep the same order.
        SkiaSharp.SKColor[] colours = [Palette.Yuzu.Light, Palette.Coral, Palette.Sky, Palette.Leaf, Palette.Yuzu, Palette.Violet];
        item.ParticleTypes = [.. colours.Select(colour =>
        {
            // Reaches 25 beyond the card on each side, which is the only part that shows around
            // the plate.
            var glow = kit.Picture(light, "stall/glow", Place.Middle().Sized(width + 50, Height + 50));
            glow.Colour = colour.ToColor();
            return glow.Object;
        })];
    }
}
