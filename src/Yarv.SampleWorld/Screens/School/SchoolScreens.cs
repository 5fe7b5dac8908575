using Engine;

namespace Yarv.SampleWorld;

/// <summary>The screens of the school's places.</summary>
public static class SchoolScreens
{
    const int Depth = 60;

    /// <summary>Where the stall ends and the goods begin.</summary>
    const float ShelfTop = 395;

    public static PanelShop Shop(Kit kit)
    {
        var panel = kit.Screen<PanelShop>("PanelShop");
        panel.Depth = Depth;
        kit.Ground(panel, "ui/sheet");
        ShopBack(kit, panel);
        panel.CharacterRoot = kit.Box(panel, "host", Place.At(330, 330));
        var keeper = kit.Figure(panel.CharacterRoot, "hub/chiyo_counter", Place.Middle());
        keeper.Add<ClipPlayer>().Clips = [Breathing()];
        kit.Picture(panel, "hub/shop_front", Place.Top(72));
        var balloon = kit.Balloon(panel, "いらっしゃい！", Place.Around(139, 190).Sized(178, 60), 150).RectTransform.Parent!;
        balloon.Add<ClipPlayer>().Clips = [Popping()];
        kit.Header(panel, "売店", "shop");
        panel.MoneyValue = kit.Money(panel, "coin", "0", Place.TopRight(16, 15).Sized(182, 44));

        kit.Picture(panel, "ui/sheet", Place.Fill(top: ShelfTop)).HitTest = true;
        kit.Picture(panel, "ui/ink_line", Place.Strip(ShelfTop - 3, 3));
        Shelf(kit, panel, Place.Fill(17, ShelfTop + 4, 0, 116));
        panel.NoItemText = kit.Box(panel, "empty", Place.Fill(top: ShelfTop));
        kit.Picture(panel.NoItemText, "hub/stock", Place.Top(0));
        var sign = kit.Box(panel.NoItemText, "sign", Place.Strip(196, 150, 54, 54));
        LoadingScreen.Snail(kit, sign, Place.Middle(120, -76));
        var card = kit.Card(sign, Place.Fill());
        kit.Tape(card, "準備中", Place.Around(110, 4), "coral_short");
        kit.Text(card, "ただいま 品出し中です", Lettering.Heading, Place.Fill(24, 24, 24, 24));
        return panel;
    }

    /// <summary>What is seen behind the keeper of the shop.</summary>
    public static void ShopBack(Kit kit, Component panel)
    {
        var back = kit.Picture(panel, "hub/shop_back", Place.Top(72));
        var clip = new Clip("clouds", 10, loops: true);
        kit.Hang(back, clip, "hub/cloud", new(484, 150), 3, 1, 0);
        kit.Hang(back, clip, "hub/cloud_small", new(226, 104), 3, 2, 0.3f);
        back.Add<ClipPlayer>().Clips = [clip];
    }

    /// <summary>Holds what stands before a screen's host: the counter, and all below and above it.</summary>
    public static Canvas Front(Kit kit, PanelSceneBase panel)
    {
        var front = kit.Make<Canvas>(panel, "front", Place.Fill());
        front.Object.Layer = LayerID.UI;
        (front.OwnOrder, front.SortingLayerId, front.Order) = (true, SortingLayerID.UI, PanelSceneBase.CharacterSortingOrder + 1);
        return front;
    }

    static Clip Breathing()
    {
        const float round = 6;
        var clip = new Clip("breathing", round, loops: true);
        return clip.Scale("", Sway.Curve(round, 1, -0.008f, 2), Sway.Curve(round, 1, 0.014f, 2)).Turn("", Sway.Curve(round, 0, 1.6f, 1));
    }

    /// <summary>The balloon comes when the screen has been uncovered.</summary>
    static Clip Popping()
    {
        var size = Clip.Smooth((0, 0), (0.5f, 0), (0.68f, 1.12f), (0.8f, 0.97f), (0.9f, 1));
        return new Clip("popping", 0.9f).Scale("", size, size);
    }

    /// <summary>Three cards in a row, as many rows as there are goods. It shows when there are any.</summary>
    static void Shelf(Kit kit, Component panel, Place place)
    {
        var shelf = kit.ScrollView(panel, place);
        var grid = shelf.Content!.Grid(new(170, 210), 3);
        (grid.Spacing, grid.PaddingLeft, grid.PaddingTop, grid.PaddingBottom) = (new(13, 14), 4, 14, 20);
        shelf.Content!.Add<SizeFitter>().Height = FitKind.Preferred;
        shelf.Object.Active = false;
    }
}
