/*
 * Fills a fixed set of labels from one character: Setup has the display status worked out, writes
 * the base values from it, then takes the grade and the names of what is worn from the character
 * itself. Nothing is kept between calls, so a changed character has to be set up again.
 */
using System.Globalization;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>How strong somebody is, and what he wears.</summary>
public sealed class CharacterStatusView : Component
{
    /// <summary>
    /// Values[i] shows Stats[i], so the labels must stand in this order and number at most four.
    /// </summary>
    static readonly BaseParamType[] Stats = [BaseParamType.Hp, BaseParamType.Sp, BaseParamType.Atk, BaseParamType.Def];

    /// <summary>HP, SP, attack, defence.</summary>
    [Stored] public Label[] Values = [];

    [Stored] public Label Grade;
    [Stored] public Label WeaponName;
    [Stored] public Label HeadName;
    [Stored] public Label BodyName;
    [Stored] public Label SuperSkillName;

    public void Setup(UserCharacter character)
    {
        Status.GetDisplayStatus(character, out var status);
        for (var i = 0; i < Values.Length; i++)
            Values[i].Text = status.BaseParams.GetValue(Stats[i]).ToString(CultureInfo.InvariantCulture);
        Grade.Text = character.Grade.ToString(CultureInfo.InvariantCulture);
        WeaponName.Text = ProfileTexts.NameOf(character.Weapon);
        HeadName.Text = ProfileTexts.NameOf(character.Head);
        BodyName.Text = ProfileTexts.NameOf(character.Body);
        SuperSkillName.Text = ProfileTexts.NameOf(character.EquippedSuperSkills);
    }
}
