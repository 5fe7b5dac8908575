using System.Collections.Generic;
using System.Linq;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The four values of a character and what his equipment does with the elements. What is tried on shows green or red.</summary>
public sealed class EditStatusView : Component
{
    static readonly Color HighColor = new(0, 1, 0);
    static readonly Color LowColor = new(1, 0, 0);
    static readonly BaseParamType[] Types = [BaseParamType.Hp, BaseParamType.Sp, BaseParamType.Atk, BaseParamType.Def];

    /// <summary>HP, SP, attack and defence.</summary>
    [Stored] public Label[] Values = [];

    /// <summary>Attack and resistances, each with its name before it.</summary>
    [Stored] public Label[] ElementNames = [];

    [Stored] public Label[] ElementValues = [];

    [Stored] public ElementTextColorSetting ElementColors;

    /// <param name="abilities">With every weapon; null for those that count with the one that the character has saved.</param>
    /// <param name="previous">What the values are compared with; null for none.</param>
    public void Show(UserCharacter character, IReadOnlyList<UserCharacterAbility>? abilities, UserCharacter? previous)
    {
        var (now, before) = (ValuesOf(character, abilities), ValuesOf(previous ?? character, abilities));
        for (var i = 0; i < Types.Length; i++)
        {
            Values[i].Text = now[i].ToString();
            Values[i].Colour = now[i] > before[i] ? HighColor : now[i] < before[i] ? LowColor : Color.White;
        }

        var elements = FindElements(character).ToList();
        for (var i = 0; i < ElementNames.Length; i++)
            ShowElement(i, i < elements.Count ? elements[i] : default);
    }

    static int[] ValuesOf(UserCharacter character, IReadOnlyList<UserCharacterAbility>? abilities)
    {
        Status.GetDisplayStatus(character, abilities, out _, out _, out _, out _, out var status);
        return [.. Types.Select(type => (int)status.BaseParams.GetValue(type))];
    }

    static IEnumerable<(ElementType Element, string Kind, int Value)> FindElements(UserCharacter character)
    {
        var worn = new Status(false);
        foreach (var piece in (UserEquipment?[])[character.Weapon, character.Head, character.Body])
            worn.Add(Status.GetDisplayEquipmentStatus(piece));
        foreach (var (kind, values) in new[] { ("攻撃", worn.AtkElements), ("耐性", worn.ResElements) })
            for (var element = ElementType.Fire; element <= ElementType.Dark; element++)
                if ((int)values.GetValue(element) is not 0 and var value)
                    yield return (element, kind, value);
    }

    void ShowElement(int place, (ElementType Element, string Kind, int Value) shown)
    {
        ElementNames[place].Object.Active = ElementValues[place].Object.Active = shown.Value != 0;
        if (shown.Value == 0)
            return;
        ElementNames[place].Text = shown.Element.ToJapanese() + shown.Kind;
        ElementColors.SetColor(ElementNames[place].Get<GradationColor>()!, shown.Element);
        ElementValues[place].Text = $"{shown.Value:+#;-#}";
    }
}
