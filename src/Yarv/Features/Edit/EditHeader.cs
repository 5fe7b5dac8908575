/*
 * Shows a character's values, skills and equipment names on pages that a button turns. Show fills
 * the labels of all pages, visible or not, and has FindSkills collect the equipment skills; Turn
 * then switches the page and fills the skill rows from them. The fields mode and skillPage hold
 * the player's place: Show keeps the page but returns to its first skills, while SetState goes
 * back to the values.
 */
using System.Collections.Generic;
using System.Linq;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What a character is worth with what he wears. A button turns the pages: values, equipment skills, names of the pieces.</summary>
public sealed class EditHeader : Component
{
    const string Nothing = "なし";

    static readonly EquipPositionType[] Places = [EquipPositionType.Weapon, EquipPositionType.Head, EquipPositionType.Body];

    [Stored] public SceneObject BattleRoot;
    [Stored] public SceneObject FashionRoot;

    /// <summary>In the order of <see cref="HeaderMode"/>.</summary>
    [Stored] public SceneObject[] Pages = [];

    [Stored] public Label PageName;
    [Stored] public EditStatusView Status;
    [Stored] public ItemDetailParameter[] SkillViews = [];

    /// <summary>The super skill is told on two pages.</summary>
    [Stored] public Label[] TechniqueNames = [];

    /// <summary>Of weapon, head and body.</summary>
    [Stored] public Label[] EquipNames = [];

    [Stored] public UpgradeBadge[] GradeLevels = [];
    [Stored] public Label[] AvatarEquipNames = [];

    /// <summary>
    /// Read with the same index as skillLevels: an id and its level belong together.
    /// </summary>
    readonly List<int> skillIds = [];
    readonly List<int> skillLevels = [];
    HeaderMode mode;
    int skillPage;

    /// <summary>
    /// Rounds up: with 4 rows, 5 skills need (5 + 3) / 4 = 2 pages, and no skills give 0. There
    /// must be at least one row, as their number is the divisor.
    /// </summary>
    int SkillPages => (skillIds.Count + SkillViews.Length - 1) / SkillViews.Length;

    public void SetState(EditState state)
    {
        (BattleRoot.Active, FashionRoot.Active) = (state != EditState.Avatar, state == EditState.Avatar);
        Turn(HeaderMode.Parameter, 0);
    }

    /// <inheritdoc cref="EditStatusView.Show"/>
    public void Show(UserCharacter character, IReadOnlyList<UserCharacterAbility>? abilities, UserCharacter? previous = null)
    {
        Status.Show(character, abilities, previous);
        // The three arrays filled here need an entry for each of Places, in the same order.
        for (var i = 0; i < Places.Length; i++)
        {
            var piece = character.GetEquipment(Places[i], false);
            EquipNames[i].Text = NameOf(piece);
            GradeLevels[i].SetLevel(piece is null ? 0 : EnchantUtils.GetTotalEnchantSlotLevel(piece));
            AvatarEquipNames[i].Text = NameOf(character.GetEquipment(Places[i], true));
        }

        // Super skills are kept per weapon type, so another type of weapon can change the name
        // shown here.
        var skill = CharacterUtils.FindSuperSkill(character, CharacterUtils.GetWeaponTypeOrDefault(character));
        foreach (var name in TechniqueNames)
            name.Text = skill is null ? Nothing : MasterDataManager.I.MasterDataSkills.Get(skill.SuperSkillId)?.Name ?? Nothing;
        // Has to come before Turn, which reads the skills for the page's name and rows.
        FindSkills(character);
        Turn(mode, 0);
    }

    /// <summary>The next page. More skills than fit have several.</summary>
    public void OnClickChangeHeader()
    {
        // With 5 skills on 4 rows, the first click goes to the second skill page and the next one
        // leaves the skills. After the last of Pages it begins again at 0, so Pages needs an entry
        // for each mode.
        if (mode == HeaderMode.Skill && skillPage + 1 < SkillPages)
            Turn(mode, skillPage + 1);
        else
            Turn((HeaderMode)(((int)mode + 1) % Pages.Length), 0);
    }

    /// <summary>
    /// An empty place asks for id 0 and, like a piece without a record, falls back to Nothing.
    /// </summary>
    static string NameOf(UserEquipment? piece) => MasterDataManager.I.GetMasterDataEquipment(piece?.EquipmentId ?? 0)?.Name ?? Nothing;

    void FindSkills(UserCharacter character)
    {
        skillIds.Clear();
        var worn = Places.Select(place => character.GetEquipment(place, false))
            .Select(static piece => (piece, MasterDataManager.I.GetMasterDataEquipment(piece?.EquipmentId ?? 0)));
        EnchantUtils.EquipmentSkill.GetEnchantEffectIdLevels([.. worn], skillIds, skillLevels);
    }

    void Turn(HeaderMode next, int nextSkillPage)
    {
        (mode, skillPage) = (next, nextSkillPage);
        for (var i = 0; i < Pages.Length; i++)
            Pages[i].Active = i == (int)mode;
        // The skill page gets a number only when there are several; it counts from 1, while
        // skillPage counts from 0.
        PageName.Text = mode switch
        {
            HeaderMode.Parameter => "ステータス",
            HeaderMode.EquipmentName => "装備",
            _ when SkillPages < 2 => "スキル",
            _ => $"スキル{skillPage + 1}",
        };
        // Skills are counted across pages: with 4 rows, row 2 of page 1 shows skill 1 × 4 + 2 = 6.
        for (var i = 0; i < SkillViews.Length; i++)
            ShowSkill(SkillViews[i], skillPage * SkillViews.Length + i);
    }

    /// <summary>The first row stays, to say that there is none.</summary>
    void ShowSkill(ItemDetailParameter row, int skill)
    {
        // Rows are used again for other skills, and the return below would otherwise leave the
        // former one standing.
        row.Clear();
        row.Object.Active = skill == 0 || skill < skillIds.Count;
        // The count is checked first, as it guards the index into skillIds. A skill whose effect
        // or info isn't found leaves its row visible but empty.
        if (skill >= skillIds.Count || MasterDataManager.I.MasterEnchantEffects.Get(skillIds[skill]) is not { } effect
            || !EnchantUtils.TryGetInfo(effect.Id, effect.InfoId, out var label, out _, out _, out var icon))
            return;
        row.SetLabel(label);
        row.SetValue($"Lv {skillLevels[skill]}");
        row.SetIconAsync(AssetPath.SkillInfoIcon.Of(icon));
    }
}
