using System;
using Engine;

namespace Yarv.SampleWorld;

public static class Buttons
{
    /// <summary>How much deeper the paper's edge shows below a button's face, halved: texts stand in the face's middle.</summary>
    const float FaceShift = 3.5f;

    /// <summary>What most buttons sound like.</summary>
    internal const string Click = "SE_CLICK";

    /// <summary>The large button, 70 high. A sign can stand before its text.</summary>
    public static YarvButton Button(
        this Kit kit, Component parent, string text, Place place, Action? onClick = null, ButtonKind kind = ButtonKind.Normal, string? sign = null) =>
        kit.Button<YarvButton>(parent, text, place, onClick, kind, "button", Lettering.Button, sign);

    /// <summary>A large button that does something else when it is held; a bar fills up meanwhile.</summary>
    public static YarvLongPressButton HoldButton(
        this Kit kit, Component parent, string text, Place place, Action onClick, Action onHold, ButtonKind kind = ButtonKind.Normal)
    {
        var button = kit.Button<YarvLongPressButton>(parent, text, place, onClick, kind, "button", Lettering.Button, null);
        var bar = kit.ThinGauge(button.TargetTransform!, "yuzu", Place.Bottom(11));
        button.ButtonText!.RectTransform.OffsetMin += new System.Numerics.Vector2(0, 14);
        (bar.Fill.FillAmount, bar.Lost.FillAmount) = (0, 0);
        button.LongPressImage = bar.Fill;
        button.OnLongPress.Bind(onHold);
        return button;
    }

    /// <summary>A round button that counts on while it is held.</summary>
    public static YarvCountButton CountButton(this Kit kit, Component parent, string sign, Place place, Action onCount)
    {
        var picture = kit.RoundButton(parent, sign, place, kind: ButtonKind.Extra);
        var counter = picture.Add<YarvCountButton>();
        (counter.DefaultTime, counter.StepTime) = (0.5f, 0.06f);
        counter.CountFunc.Bind(onCount);
        return counter;
    }

    /// <summary>A button of 48 in height, for rows.</summary>
    public static YarvButton SmallButton(
        this Kit kit, Component parent, string text, Place place, Action? onClick = null, ButtonKind kind = ButtonKind.Normal, string? sign = null) =>
        kit.Button<YarvButton>(parent, text, place, onClick, kind, "button_small", Lettering.Button with { Size = 22 }, sign);

    /// <summary>The yellow paper on which a small button stands while it is switched on.</summary>
    public static SceneObject OnPaper(this Kit kit, YarvButton button, Place place)
    {
        var paper = kit.Picture(button.TargetTransform!, "ui/button_small_yuzu", place);
        paper.Transform.SiblingIndex = button.ButtonBg!.Transform.SiblingIndex + 1;
        return paper.Object;
    }

    /// <summary>A round button with a sign.</summary>
    public static YarvButton RoundButton(
        this Kit kit, Component parent, string sign, Place place, Action? onClick = null, ButtonKind kind = ButtonKind.Cancel)
    {
        var button = kit.Button(parent, sign, place, $"ui/round_{Paper(kind).Name}", onClick);
        kit.AddOffPaper(button);
        button.ResouceSoundName = Sound(kind);
        button.ButtonIcon = kit.Sign(button.TargetTransform!, sign, Place.Middle(0, -2.5f), 33, Lettering.Button.On(Paper(kind).Tone).Colour);
        return button;
    }

    /// <summary>A round button with an icon in its colours.</summary>
    public static YarvButton IconButton(
        this Kit kit, Component parent, string icon, Place place, Action? onClick = null, ButtonKind kind = ButtonKind.Main)
    {
        var button = kit.Button(parent, icon, place, $"ui/round_{Paper(kind).Name}", onClick);
        kit.AddOffPaper(button);
        button.ButtonIcon = kit.Icon(button.TargetTransform!, icon, Place.Middle(0, -2.5f), 38);
        return button;
    }

    /// <summary>A sticker that comes to the front and swells before it does something.</summary>
    public static ScaleReactionButton PopSticker(this Kit kit, Component parent, string icon, Place place)
    {
        var sticker = kit.Picture(parent, $"icon/{icon}_sticker", place);
        sticker.HitTest = true;
        var button = sticker.Add<ScaleReactionButton>();
        (button.ScaleChangeTransform, button.ClickScale) = (sticker.RectTransform, 1.4f);
        return button;
    }

    /// <summary>An icon that is its own button, as on the field.</summary>
    public static YarvButton Sticker(this Kit kit, Component parent, string icon, Place place, Action? onClick = null) =>
        kit.Button(parent, icon, place, $"icon/{icon}_sticker", onClick);

    /// <summary>Makes any picture a button.</summary>
    public static YarvButton Button(this Kit kit, Component parent, string name, Place place, string picture, Action? onClick) =>
        kit.Button<YarvButton>(parent, name, place, picture, onClick);

    static T Button<T>(this Kit kit, Component parent, string name, Place place, string picture, Action? onClick) where T : YarvButton, new()
    {
        var frame = PictureBook.Get(picture).Frame;
        var button = kit.Make<T>(parent, name, place, frame.Width, frame.Height);
        button.ResouceSoundName = Click;
        button.TargetTransform = kit.Box(button, "face", Place.Fill());
        button.ButtonBg = kit.Picture(button.TargetTransform, picture, Place.Fill());
        if (onClick is not null)
            button.OnClick.Bind(onClick);
        return button;
    }

    /// <summary>The paper that a button stands on while it is disabled.</summary>
    static void AddOffPaper(this Kit kit, YarvButton button)
    {
        var own = button.ButtonBg!.Sprite!.Name;
        var off = button.Add<OffPaper>();
        (off.Paper, off.Pale) = (kit.Sprites[own[..own.LastIndexOf('_')] + "_off"], Palette.Off.Light.ToColor());
    }

    internal static T Button<T>(
        this Kit kit, Component parent, string text, Place place, Action? onClick, ButtonKind kind, string size, Lettering lettering, string? sign)
        where T : YarvButton, new()
    {
        var (name, tone) = Paper(kind);
        var style = lettering.On(tone);
        var button = kit.Button<T>(parent, text, place, $"ui/{size}_{name}", onClick);
        button.ResouceSoundName = Sound(kind);
        kit.AddOffPaper(button);
        var face = button.TargetTransform!;
        if (sign is null)
        {
            button.ButtonText = kit.Text(face, text, style, Place.Fill(12, 0, 12, 2 * FaceShift));
            return button;
        }

        var row = kit.Box(face, "row", Place.Fill(12, 0, 12, 2 * FaceShift)).Add<RowLayout>();
        (row.Spacing, row.SetsWidth, row.Alignment) = (8, true, TextAlignment.MiddleCentre);
        var glyph = kit.Box(row, "sign", Place.Middle().Sized(style.Size * 1.1f, style.Size));
        glyph.Add<LayoutElement>().PreferredWidth = style.Size * 1.1f;
        button.ButtonIcon = kit.Sign(glyph, sign, Place.Middle(), style.Size * 1.1f, style.Colour);
        button.ButtonText = kit.Text(row, text, style, Place.Middle());
        return button;
    }

    static string Sound(ButtonKind kind) => kind switch
    {
        ButtonKind.Main => "SE_DECIDE",
        ButtonKind.Cancel => "SE_CANCEL",
        _ => Click,
    };

    static (string Name, Tone Tone) Paper(ButtonKind kind) => kind switch
    {
        ButtonKind.Main => ("yuzu", Palette.Yuzu),
        ButtonKind.Normal => ("teal", Palette.Teal),
        ButtonKind.Cancel or ButtonKind.Extra => ("paper", Palette.Paper),
        _ => ("coral", Palette.Coral),
    };
}
