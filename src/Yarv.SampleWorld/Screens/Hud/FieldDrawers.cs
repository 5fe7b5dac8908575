using Engine;

namespace Yarv.SampleWorld;

/// <summary>What the player opens over the field.</summary>
public static class FieldDrawers
{
    public static PanelSmartPhone Phone(Kit kit)
    {
        var panel = kit.Screen<PanelSmartPhone>("PanelSmartPhone");
        panel.Depth = PanelDepths.Phone;
        kit.Shade(panel);
        var phone = panel.SmartPhone = kit.Sheet(panel, "phone/case", Place.Middle().Sized(460, 800));
        var screen = kit.Box(phone, "screen", Place.Fill(20, 43, 20, 71));
        screen.Add<ClipRect>();
        kit.Picture(screen, "phone/wallpaper", Place.Middle());
        var bar = kit.Picture(screen, "phone/bar", Place.Strip(0, 40));
        panel.TimeText = kit.Text(bar, "", Lettering.Body with { Colour = Palette.White }, Place.Fill(16, 0, 16));
        panel.Home = kit.Box(screen, "home", Place.Fill(0, 40)).Object;
        kit.Button(panel.Home.Transform, "taxi", Place.Around(70, 72).Sized(84, 84), "icon/app_map", panel.OnTouchMap);
        kit.Text(panel.Home.Transform, "タクシー", Lettering.Body with { Size = 20 }, Place.Around(70, 130));
        panel.TaxiStops = TaxiScreen.Stops(kit, screen);
        kit.Button(phone, "home", Place.Bottom(6), "phone/home", panel.OnTouchClose);
        return panel;
    }

    internal static RectTransform Drawer(this Kit kit, PanelBase panel, string title, float height)
    {
        panel.Depth = PanelDepths.Drawers;
        var card = kit.Card(panel, Place.Bottom(0).Sized(536, height));
        kit.Tape(card, title, Place.Around(140, 4));
        return card;
    }
}
