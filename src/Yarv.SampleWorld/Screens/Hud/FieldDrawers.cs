using Engine;

namespace Yarv.SampleWorld;

/// <summary>What the player opens over the field: chat, food, phone.</summary>
public static class FieldDrawers
{
    /// <summary>By the number of the emotion that they begin.</summary>
    static readonly (string Picture, string Name)[] Emotions =
        [("note", "やあ！"), ("heart", "うれしい"), ("sparkle", "すごい"), ("tears", "かなしい"), ("anger", "おこる"), ("question", "なに？")];

    public static PanelChat Chat(Kit kit)
    {
        var panel = kit.Screen<PanelChat>("PanelChat");
        var card = panel.PanelRoot = Drawer(kit, panel, "チャット", 300);
        for (var i = 0; i < Emotions.Length; i++)
        {
            var button = kit.Button(card, Emotions[i].Name, Place.At(30 + i % 3 * 162, 52 + i / 3 * 108, 152, 96), "ui/cell", null);
            kit.Picture(button.TargetTransform!, $"emotion/{Emotions[i].Picture}", Place.Top(10), 1.1f);
            kit.Text(button.TargetTransform!, Emotions[i].Name, Lettering.Body with { Size = 20 }, Place.Bottom(10));
            button.OnClick.Bind(panel.OnClickEmotion, i);
        }

        kit.RoundButton(card, "close", Place.TopRight(10, -30), panel.OnClickCloseButton, ButtonKind.Delete);
        return panel;
    }

    public static PanelFood Food(Kit kit)
    {
        var panel = kit.Screen<PanelFood>("PanelFood");
        var card = panel.PanelRoot = Drawer(kit, panel, "フード", 240);
        panel.HpGauge = kit.NumberGauge(card, "HP", "leaf", Place.At(24, 48));
        panel.SpGauge = kit.NumberGauge(card, "SP", "sky", Place.At(282, 48).Sized(224, 28));
        var none = kit.Box(card, "none", Place.Fill(20, 90, 20, 24));
        kit.Icon(none, "onigiri", Place.Left(70).Centred(), 64).Colour = Palette.OffLine.ToColor();
        kit.Text(none, "食べものは ありません", Lettering.Heading, Place.Fill(120), TextAlignment.MiddleLeft);
        panel.NoneText = none.Object;
        kit.RoundButton(card, "close", Place.TopRight(10, -30), panel.OnClickCloseButton, ButtonKind.Delete);
        return panel;
    }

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
        var note = kit.Frame(screen, "ui/card_white", Place.Middle().Sized(330, 96));
        kit.Text(note, "アプリを じゅんび中です", Lettering.Body, Place.Fill(16, 8, 16, 14));
        kit.Button(phone, "home", Place.Bottom(6), "phone/home", panel.OnTouchClose);
        return panel;
    }

    static RectTransform Drawer(Kit kit, PanelBase panel, string title, float height)
    {
        panel.Depth = PanelDepths.Drawers;
        var card = kit.Card(panel, Place.Bottom(0).Sized(536, height));
        kit.Tape(card, title, Place.Around(140, 4));
        return card;
    }
}
