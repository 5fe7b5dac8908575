/*
 * Builds the shop panel from two layers that fill the same screen: the list of shops, and the
 * single shop with its keeper, tabs, goods and foot. Shop makes the panel and passes it to AddList
 * and AddShop, which store in its fields what it has to fill or move later. AddShop makes a front
 * canvas and hands it to AddTabs, AddShelf and AddFoot, so that their parts stand before the
 * keeper. Cards and headings are made inactive and with empty texts, as patterns. The order of
 * calls matters, since later siblings are drawn over earlier ones.
 */
using System.Linq;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>The school's shops: the list of them, and below each other the keeper behind her counter and what she sells.</summary>
public static class ShopScreen
{
    const int Depth = 60;

    /// <summary>Where the stall ends and the goods begin.</summary>
    const float ShelfTop = 410;

    const float FootHeight = 116;

    /// <summary>
    /// AddTabs reads this table twice, for the look of the tabs and for their values, so the order
    /// of the rows is the order of the tabs.
    /// </summary>
    static readonly (ShopItemCategory Category, string Icon, string Name)[] Kinds =
    [
        (ShopItemCategory.Food, "onigiri", "フード"), (ShopItemCategory.Item, "glue", "アイテム"), (ShopItemCategory.Limited, "star", "限定"),
        (ShopItemCategory.Recipe, "recipe", "レシピ"),
    ];

    public static PanelShop Shop(Kit kit)
    {
        var panel = kit.Screen<PanelShop>("PanelShop");
        panel.Depth = Depth;
        // Made first, so that whatever is put into it stays behind both layers.
        panel.SkyRoot = kit.Box(panel, "sky", Place.Fill());
        AddList(kit, panel);
        AddShop(kit, panel);
        return panel;
    }

    static void AddList(Kit kit, PanelShop panel)
    {
        panel.ShopListRoot = kit.Make<AlphaGroup>(panel, "shops", Place.Fill());
        panel.ShopListBG = kit.Picture(panel.ShopListRoot, "hub/market", Place.Fill()).RectTransform;
        // Lies under the scroll view, and so gets only the touches that nothing above it takes.
        kit.Make<HitArea>(panel.ShopListRoot, "all", Place.Fill());
        // The list ends 126 above the lower edge: FootHeight and 10 more.
        panel.ShopListScrollRect = kit.Column(panel.ShopListRoot, Place.Fill(24, 92, 4, FootHeight + 10), 18);
        var content = panel.ShopListScrollRect.Content!;
        content.Get<ColumnLayout>()!.PaddingTop = 16;
        panel.ShopCategoryPartitionBase = Heading(kit, content);
        panel.ShopListButtonBase = ShopCard(kit, panel, content);
        panel.NoShopText = kit.Text(panel.ShopListRoot, "いまは、どのお店も しまっています", Lettering.Heading with { Outline = Palette.White, OutlineWidth = 3 }, Place.Strip(300, 40)).Object;
        kit.Header(panel.ShopListRoot, "お店", "shop");
    }

    static ShopCategoryPartition Heading(Kit kit, Component content)
    {
        var heading = kit.Make<ShopCategoryPartition>(content, "heading", Place.Strip(0, 50));
        heading.CategoryName = kit.Tape(heading, "", Place.Left(4), "yuzu_short");
        // Without a name it is only a pattern. Inactive, it is neither seen nor given room in the
        // column.
        heading.Object.Active = false;
        return heading;
    }

    static ShopButton ShopCard(Kit kit, PanelShop panel, Component content)
    {
        var card = kit.Make<ShopButton>(content, "shop", Place.Strip(0, 172));
        var button = card.Add<YarvButton>();
        button.ResouceSoundName = Buttons.Click;
        var face = button.TargetTransform = kit.Box(card, "face", Place.Fill());
        // The card goes along with the tap, so that the panel can tell which shop was chosen.
        button.OnClick.Bind(panel.OnClickShop, card);
        card.BaseImage = Loaded(kit.Picture(face, "hub/shop_button", Place.At(2, 0)));
        // The picture has to be hit itself, so that a finger on it reaches the button on the card.
        card.BaseImage.Image.HitTest = true;
        card.NameText = kit.Text(face, "", Lettering.ScreenTitle with { Size = 34, Colour = Palette.Ink, Outline = null }, Place.At(262, 50, 250, 44));
        card.LimitTime = kit.Text(face, "", Lettering.Second, Place.At(262, 106, 250, 26));
        card.NewImage = kit.New(face, Place.TopRight(18, 14).Centred());
        card.Object.Active = false;
        return card;
    }

    static void AddShop(Kit kit, PanelShop panel)
    {
        var shop = panel.ShopRoot = kit.Make<AlphaGroup>(panel, "shop", Place.Fill());
        kit.Ground(shop, "ui/sheet");
        panel.ShopBackBG = Loaded(kit.Picture(shop, "hub/shop_back", Place.Top(72)));
        // The keeper's root starts where she is shown. The hidden place lies 278 lower, so on her
        // way there she sinks behind the counter and the shelf. All three boxes hang on the shop
        // and not on the front canvas, which would otherwise carry her before the counter.
        panel.CharacterRoot = kit.Box(shop, "host", Place.At(330, 512));
        panel.ShowCharaPosition = kit.Box(shop, "here", Place.At(330, 512));
        panel.HideCharaPosition = kit.Box(shop, "gone", Place.At(330, 790));

        var front = SchoolScreens.Front(kit, shop);
        // The field for stroking reaches from 190 to 470 across, so its middle is at 330, where
        // the keeper stands. It needs the HitArea to be touched, as it has no picture.
        panel.CharacterStrokeHandler = kit.Make<PointerDragHandler>(front, "keeper", Place.At(190, 120, 280, 210));
        panel.CharacterStrokeHandler.Add<HitArea>();
        panel.ShopFrontBG = Loaded(kit.Picture(front, "hub/shop_front", Place.Top(72)));
        panel.CharacterHeartsParticle = Hearts(kit, front);
        // Balloon returns the label, and its parent is the balloon itself. The player has to sit
        // there, because the clip scales the object it plays on and the paper is to grow along
        // with the text.
        var balloon = kit.Balloon(front, "いらっしゃい！", Place.Around(118, 180).Sized(178, 60), 150).RectTransform.Parent!;
        balloon.Add<ClipPlayer>().Clips = [Popping()];

        panel.TitleText = kit.Header(front, "", "shop");
        panel.MoneyValue = kit.Money(front, "", "0", Place.TopRight(16, 15).Sized(182, 44));
        // Hung on the label's parent, so that the icon keeps to the box and not to the text in it.
        panel.MoneyIcon = kit.LoadedPicture<LoadAsyncImage>(panel.MoneyValue.Transform.Parent!, Place.Left(18.5f).Centred().Sized(56, 56));
        panel.NewsButton = News(kit, panel, front);

        panel.ShopBGTile = Loaded(kit.Picture(front, "hub/shop_tile", Place.At(0, ShelfTop)));
        // Takes the touches between the goods, which would otherwise fall through to what lies
        // behind.
        panel.ShopBGTile.Image.HitTest = true;
        // Three high and starting three above, the line ends exactly at ShelfTop.
        kit.Picture(front, "ui/ink_line", Place.Strip(ShelfTop - 3, 3));
        AddTabs(kit, panel, front);
        AddShelf(kit, panel, front);
        AddFoot(kit, panel, front);
    }

    static void AddTabs(Kit kit, PanelShop panel, Component front)
    {
        var group = panel.ShopTabGroup = kit.Make<ShopTabGroup>(front, "tabs", Place.Fill());
        var strip = kit.TabStrip(group, Place.At(14, ShelfTop - 56), 548, [.. Kinds.Select(static kind => (kind.Icon, kind.Name))]);
        // The tabs share one row, so going up from the first of them aligns them all. This needs
        // at least one entry in Kinds.
        strip[0].Button.Transform.Parent!.Get<RowLayout>()!.Alignment = TextAlignment.LowerLeft;
        // Zip pairs by position: the strip was made from Kinds in the same order, so each button
        // meets its own category again.
        group.Tabs = [.. strip.Zip(Kinds, (parts, kind) =>
        {
            // The category is kept as its plain number, so whoever reads Value has to cast it
            // back.
            var tab = parts.Button.Add<ItemSortToggleButton>();
            (tab.Value, tab.OnLook, tab.OffLook) = ((int)kind.Category, parts.Chosen, parts.Plain);
            parts.Button.OnClick.Bind(group.OnClickTab, tab);
            return tab;
        })];
    }

    /// <summary>Three cards in a row, as many rows as there are goods.</summary>
    static void AddShelf(Kit kit, PanelShop panel, Component front)
    {
        var shelf = panel.ScrollRect = kit.ScrollView(front, Place.Fill(17, ShelfTop + 1, 0, FootHeight));
        // Three cards and two gaps take 3 * 170 + 2 * 13 = 536, with the left padding 540. Wider
        // cards or gaps have to be weighed against the width of the screen.
        var grid = shelf.Content!.Grid(new(170, 210), 3);
        (grid.Spacing, grid.PaddingLeft, grid.PaddingTop, grid.PaddingBottom) = (new(13, 14), 4, 18, 20);
        // Lets the content grow with its rows, so that the scroll view knows how far it can go.
        shelf.Content!.Add<SizeFitter>().Height = FitKind.Preferred;
        panel.ShopListItem = Goods(kit, panel, shelf.Content!);
        panel.NoItemText = kit.Text(front, "売り切れました", Lettering.Body, Place.Strip(ShelfTop + 120, 40)).RectTransform;
    }

    static ShopListItem Goods(Kit kit, PanelShop panel, Component shelf)
    {
        // Its place is left to the grid. The texts are empty until an item is filled in.
        var card = kit.Cell(shelf, "", "", "", Place.Middle());
        var (face, item) = (card.Button.TargetTransform!, card.Button.Add<ShopListItem>());
        card.Button.OnClick.Bind(panel.OnClickItem, item);
        (item.ItemName, item.PriceValue, item.SoldOutRoot) = (card.Name, card.Price, card.SoldOut);
        // Looks for the loader below the price's parent, as the cell does not hand it out. Another
        // LoadAsyncImage put into that row could be found in its stead.
        item.PriceIcon = card.Price.Transform.Parent!.Get<LoadAsyncImage>(Scope.Children)!;

        // The fire ground is only what the pattern starts with. The sprites for all of
        // ItemIcons.Elements are in the collection on the next line, from which another can be
        // taken.
        item.ElementGround = kit.Picture(face, "ui/shelf_fire", Place.At(0, 0));
        item.ElementGrounds = new ElementTypeIconCollection { Name = "ShelfGrounds", Sprites = kit.All("ui/shelf_", ItemIcons.Elements) };
        item.RecipeBg = kit.Picture(face, "ui/recipe_paper", Place.Around(85, 52), 0.98f);
        item.RecipeIconBgCollection = new RecipeIconBgCollection { Name = "RecipeIconBg", Sprites = kit.All("ui/recipe_", ItemIcons.RecipeKinds) };
        item.ItemIcon = kit.Make<RawImage>(face, "picture", Place.Around(85, 52), 104, 104);
        // Lets the finger through to the card's button.
        item.ItemIcon.HitTest = false;
        item.EnchantIcon = kit.LoadedPicture<LoadAsyncImage>(face, Place.Around(24, 84).Sized(36, 36));
        item.SpIconSprite = kit.Sprites["icon/star_small"];
        item.RarityStar = kit.RarityStars(face, Place.At(0, 94).Sized(170, 22), 0.85f);

        item.NotEnoughMoney = Pill(kit, face, "ui/pill_coral", Place.TopRight(5, 5));
        item.RemainValue = Pill(kit, face, "ui/pill_white", Place.TopRight(6, 77));
        // Pill writes in white, which could not be read on the white paper.
        item.RemainValue.Colour = Palette.Ink.ToColor();
        // The cell made the sold-out mark before the pictures above, which would cover it. Moved
        // to the last index it lies over them: with 12 children it gets index 11. The time of
        // restocking and the new mark are made afterwards and so stay readable on top of it.
        card.SoldOut.Transform.SiblingIndex = face.ChildCount - 1;
        item.ResetTimeText = Pill(kit, face, "ui/pill_dark", Place.TopRight(6, 6), "入荷まで");
        item.NewIcon = kit.New(face, Place.Around(24, 12), 0.88f).Object;
        item.Object.Active = false;
        return item;
    }

    /// <summary>A badge that is as long as its text.</summary>
    /// <param name="lead">Always stands before it.</param>
    static Label Pill(Kit kit, Component face, string picture, Place place, string lead = "")
    {
        // The row measures its texts and the fitter takes over that width, so the 40 given here is
        // only a start.
        var pill = kit.Make<RowLayout>(face, "pill", place, 40, 25);
        (pill.SetsWidth, pill.FillsHeight, pill.PaddingLeft, pill.PaddingRight, pill.Alignment) = (true, true, 9, 9, TextAlignment.MiddleCentre);
        pill.Add<SizeFitter>().Width = FitKind.Preferred;
        // The paper is a child of the row too. Ignored by the layout, it stretches over the whole
        // pill instead of standing beside the text.
        kit.Picture(pill, picture, Place.Fill()).Add<LayoutElement>().Ignored = true;
        var lettering = Lettering.Note with { Colour = Palette.White };
        // Made first, so it stands to the left. Only the second label is returned, and a caller
        // who sets its text leaves the lead as it is.
        if (lead != "")
            kit.Text(pill, lead, lettering, Place.Middle());
        return kit.Text(pill, "", lettering, Place.Middle());
    }

    static void AddFoot(Kit kit, PanelShop panel, Component front)
    {
        var foot = kit.Make<Image>(front, "foot", Place.Foot(FootHeight));
        panel.FooterBGImage = foot;
        kit.Picture(foot, "ui/ink_line", Place.Strip(0, 3));
        kit.Button(foot, "お店をえらぶ", Place.Left(20).Sized(240, 70), panel.OnClickBack, ButtonKind.Cancel, "back");
        // Starts at 280, clear of the button, which ends at 20 + 240 = 260.
        panel.LimitTimeText = kit.Text(foot, "", Lettering.Body, Place.Fill(280, 0, 20), TextAlignment.MiddleRight);
    }

    static LoadAsyncImage News(Kit kit, PanelShop panel, Component front)
    {
        var button = kit.IconButton(front, "megaphone", Place.TopRight(14, 96), panel.OnClickNews);
        var paper = button.Add<LoadAsyncImage>();
        (paper.Image, button.ButtonBg!.Sprite) = (button.ButtonBg, null);
        return paper;
    }

    /// <summary>Has a picture loaded instead of keeping it in the template.</summary>
    static LoadAsyncImage Loaded(Image image)
    {
        // The image keeps its place and only loses its sprite. The loader is added to the same
        // object and returned, so that the panel can tell it what to load.
        image.Sprite = null;
        var loaded = image.Add<LoadAsyncImage>();
        loaded.Image = image;
        return loaded;
    }

    static ParticleSystem Hearts(Kit kit, Component front)
    {
        var box = kit.Box(front, "hearts", Place.At(330, 200));
        (box.Object.Layer, box.LocalScale) = (LayerID.UI, new(100));        // sprites are measured in units of the world
        var hearts = box.Add<ParticleSystem>();
        (hearts.Sprite, hearts.SortingLayerId, hearts.Order) = (kit.Sprites["icon/heart_small"], SortingLayer.Id("UI"), PanelSceneBase.CharacterSortingOrder + 2);
        (hearts.Loops, hearts.PlayOnEnable, hearts.RateOverTime, hearts.Lifetime) = (true, false, 5, new(0.8f, 1.2f));
        (hearts.Shape, hearts.Radius, hearts.LaunchSpeed, hearts.Gravity) = (ParticleShape.Rim, 0.9f, new(0.3f, 0.8f), -0.5f);
        (hearts.Size, hearts.SizeOverLife) = (new(0.6f, 1), new Curve(new(0, 0), new(0.2f, 1), new(0.8f, 1), new(1, 0)));
        return hearts;
    }

    /// <summary>The balloon comes when the screen has been uncovered.</summary>
    static Clip Popping()
    {
        // Nothing is seen for half a second. Then the balloon shoots up to 1.12, falls back to
        // 0.97 and rests at 1 from 0.9 on, which is also the clip's length.
        var size = Clip.Smooth((0, 0), (0.5f, 0), (0.68f, 1.12f), (0.8f, 0.97f), (0.9f, 1));
        return new Clip("popping", 0.9f).Scale("", size, size);
    }
}
