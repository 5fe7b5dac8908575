/*
 * Fills the list on the super skill tab and carries out what the player picks there. A tap goes
 * through Choose to a window or a question, while a dropped skill goes straight to Equip. Whatever
 * is agreed ends in EquipSuperSkillRoutine, which changes only the draft; the servers hear of it
 * when the screen saves. The fetched ability list is shared by later taps until Take clears it.
 */
using System.Collections;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv;

// The character equips one super skill for each type of weapon. The one of the weapon in the hand counts.
public sealed partial class PanelEditCharacter
{
    /// <summary>Asked for once, and again after a change of the job.</summary>
    AbilityListApiResponse? abilityList;

    void ShowSuperSkills()
    {
        // The leading null is the entry that takes the skill off, so two skills give three
        // entries. Choose and Equip read null as removal.
        UserSuperSkill?[] skills = [null, .. Draft.Edited.SuperSkills];
        EquipmentScrollGridView.SetupGrid(skills, techniqueButton.Asset!.Get<CharacterEditTechniqueButton>()!, (skill, button, _) =>
        {
            button.Setup(Draft.Edited, skill);
            // Dropping the removal entry still goes through Choose, so the player is asked before
            // a skill comes off.
            SetUp(button, () => Choose(skill), skill is null ? () => Choose(null) : () => Equip(skill), () => Draft.TryOn(skill));
        });
    }

    void Choose(UserSuperSkill? skill)
    {
        if (skill is not null)
            Run(OpenAbilityInformation(skill));
        else if (CharacterUtils.GetCurrentWeaponEquippedSuperSkill(Draft.Edited) is null)
            UIManager.I.OpenDialog(MessageManager.I.Get(MessageKey.PARTY_NOT_EQUIPED), DialogType.Yes);
        else
            UIManager.I.OpenDialog(MessageManager.I.Get(MessageKey.PARTY_REMOVE_TECHNIQUE), DialogType.YesCancel, () => Equip(null));
    }

    void Equip(UserSuperSkill? skill)
    {
        // A removal skips the check, as there is no skill to hold against the weapon.
        if (skill is null || CharacterUtils.IsValidSuperSkill(skill, Draft.Edited.Weapon))
            Run(EquipSuperSkillRoutine(skill));
        else
            UIManager.I.OpenDialog(MessageManager.I.Get(MessageKey.PARTY_NOT_EQUIPED_TECHNIQUE), DialogType.Yes);
    }

    IEnumerator EquipSuperSkillRoutine(UserSuperSkill? skill)
    {
        using var input = InputLocker.Hold(this);
        Draft.Equip(skill);
        ShowDraft();
        if (skill is not null)
            yield return Model.Change(Draft.Edited, false, PreviewParts.None, Model.SpeakOfSkill);
    }

    IEnumerator OpenAbilityInformation(UserSuperSkill skill)
    {
        using var input = InputLocker.Hold(this);
        // Without a response the field stays null: this tap falls back to the plain skill window,
        // and the next one asks again.
        if (abilityList is null)
        {
            var request = NetworkManager.Request(new AbilityListApi { Param = { UserCharaIds = [Draft.Edited.Id] } });
            yield return request;
            abilityList = request.Response;
        }

        // If several abilities carry the same id, the last one is shown.
        var shown = abilityList?.UserCharacterAbilityArray.SelectMany(static character => character.Abilities)
            .LastOrDefault(one => one.Ability.AbilityId == skill.AbilityId);
        if (shown is null)      // a skill that no ability has brought
        {
            yield return UIManager.I.ShowPanel<PanelSuperSkillInformation>(information =>
            {
                information.SetParam(skill);
                information.SetTouchEquipAction(() => Equip(skill));
            });
            yield break;
        }

        yield return UIManager.I.ShowPanel<PanelAbilityInformation>(information =>
        {
            information.OnEquip = () =>
            {
                information.Close();
                Equip(skill);
            };
            information.Setup(shown, abilityList!.AbilityGainExpTypeCondDescs, Draft.Edited);
        });
    }
}
