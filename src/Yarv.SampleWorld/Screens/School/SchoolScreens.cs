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
        kit.Picture(panel, "hub/shop_back", Place.Top(72));
        panel.CharacterRoot = kit.Box(panel, "host", Place.At(330, 330));
        kit.Figure(panel.CharacterRoot, "hub/chiyo_counter", Place.Middle());
        kit.Picture(panel, "hub/shop_front", Place.Top(72));
        kit.Balloon(panel, "いらっしゃい！", Place.At(50, 160, 178, 60), 118);
        kit.Header(panel, "売店", "shop");
        panel.MoneyValue = kit.Money(panel, "coin", "0", Place.TopRight(16, 15).Sized(182, 44));

        kit.Picture(panel, "ui/sheet", Place.Fill(top: ShelfTop)).HitTest = true;
        kit.Picture(panel, "ui/ink_line", Place.Strip(ShelfTop - 3, 3));
        Shelf(kit, panel, Place.Fill(17, ShelfTop + 4, 0, 116));
        panel.NoItemText = kit.Box(panel, "empty", Place.Strip(ShelfTop + 150, 180, 54, 54));
        kit.Figure(panel.NoItemText, "title/snail", Place.Middle(120, -91));
        var card = kit.Card(panel.NoItemText, Place.Fill());
        kit.Tape(card, "準備中", Place.Around(110, 4), "coral_short");
        kit.Text(card, "ただいま 品出し中です", Lettering.Heading, Place.Fill(24, 24, 24, 24));
        return panel;
    }

    /// <summary>Three cards in a row, as many rows as there are goods. It shows when there are any.</summary>
    static void Shelf(Kit kit, Component panel, Place place)
    {
        var shelf = kit.ScrollView(panel, place);
        var grid = shelf.Content!.Add<GridLayout>();
        (grid.Cell, grid.Spacing, grid.PaddingLeft, grid.PaddingTop, grid.PaddingBottom) = (new(170, 210), new(13, 14), 4, 14, 20);
        (grid.Constraint, grid.ConstraintCount) = (GridConstraint.Columns, 3);
        shelf.Content.Add<SizeFitter>().Height = FitKind.Preferred;
        shelf.Object.Active = false;
    }
}
