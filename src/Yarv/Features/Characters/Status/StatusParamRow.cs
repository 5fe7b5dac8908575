using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A line of the table of a character's values. What adds nothing to a value isn't written.</summary>
public sealed class StatusParamRow : Component
{
    const string Nothing = "-";

    static readonly Color PaleColor = new(0.6f, 0.6f, 0.6f);

    /// <summary>Written in a gradient, for the elements.</summary>
    [Stored] public Label LabelText;

    [Stored] public Label BaseValue;
    [Stored] public Label EquipValue;
    [Stored] public Label SkillValue;
    [Stored] public Label TitleValue;
    [Stored] public Label TotalValue;

    public void Show(StatusParams shown)
    {
        BaseValue.Text = Write(shown.Character, "0");
        EquipValue.Text = Write(shown.Equip, "+0;-0");
        SkillValue.Text = Write(shown.Ability, "+0;-0");
        TitleValue.Text = Write(shown.Title, "+0;-0");
        (TotalValue.Text, TotalValue.Colour) = (shown.Total.ToString(), Color.White);
    }

    /// <param name="kind">What the piece does with its element.</param>
    public void Show(ElementType element, int value, string kind, ElementTextColorSetting colours)
    {
        var isKnown = element != ElementType.None;
        Show(new StatusParams(0, value, 0, 0));
        (LabelText.Text, LabelText.Colour) = ((isKnown ? element.ToJapanese() : "属性") + kind, isKnown ? Color.White : PaleColor);
        colours.SetColor(LabelText.Get<GradationColor>()!, element);
        if (!isKnown)
            (TotalValue.Text, TotalValue.Colour) = (Nothing, PaleColor);
    }

    static string Write(int value, string format) => value == 0 ? "" : value.ToString(format);
}
