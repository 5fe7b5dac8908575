/*
 * Opens the information about a tapped ability and equips a super skill from there. A row with an
 * acquired super skill gives the information panel an action, which runs EquipSuperSkillRoutine.
 * That routine checks the weapon, changes the character here, asks the server and takes the change
 * back if the request fails. After a success UseInField brings the skill to the party, and the
 * rows learn what is equipped now.
 */
using System.Collections;
using Yarv.WebAPI.Model;

namespace Yarv;

// All about one ability. A super skill can be equipped there, for the weapon that the character holds.
public sealed partial class PanelSmartPhoneNewAbility
{
    /// <summary>
    /// 0 if the weapon in hand has no super skill equipped.
    /// </summary>
    int GetEquippedAbilityId() => CharacterUtils.GetCurrentWeaponEquippedSuperSkill(selectUserCharacter!)?.AbilityId ?? 0;

    void OnClickAbilityListButton(AbilityListButton button) => ShowPanel<PanelAbilityInformation>(information =>
    {
        var ability = button.UserCharacterAbilityForDisplay;
        // Without the action the panel offers only its back button. UIManager runs the routine, so
        // it doesn't depend on this panel.
        if (button.IsAquiredSuperSkill)
            information.OnEquip = () => UIManager.I.Run(EquipSuperSkillRoutine(information, ability.Ability.AbilityId));
        var jobId = GetSelectedJobId(viewType);
        // Outside the tab of jobs GetSelectedJobId gives −1, and the base job takes its place.
        information.Setup(
            ability, abilities!.AbilityGainExpTypeCondDescs, selectUserCharacter!, jobId == -1 ? selectUserCharacter.GetBaseJobId() : jobId);
    });

    IEnumerator EquipSuperSkillRoutine(PanelAbilityInformation information, int abilityId)
    {
        var character = selectUserCharacter!;
        if (character.SuperSkills?.Find(one => one.AbilityId == abilityId) is not { } skill)
            yield break;
        // Nothing has changed yet, so the information simply stays open.
        if (!CharacterUtils.IsValidSuperSkill(skill, character.Weapon))
        {
            UIManager.I.OpenDialog("現在装備している武器では、\nこの奥義は装備できません", DialogType.Yes);
            yield break;
        }

        // Held until the routine ends, whichever way it leaves, so the player can't start a second
        // request meanwhile.
        using var input = information.InputLocker.Hold(this);
        var before = character.EquippedSuperSkills ?? [];
        // The character gets a copy to be changed, so that the old list stays whole for the way
        // back.
        character.EquippedSuperSkills = [.. before];
        CharacterUtils.EquipSuperSkill(character, skill);
        var request = NetworkManager.Request(new CharaEquipApi
        {
            Param =
            {
                UserCharaId = character.Id,
                UserCharaEquips = new UserCharaEquip { HeadId = character.Head?.Id ?? 0, BodyId = character.Body?.Id ?? 0, WeaponId = character.Weapon?.Id ?? 0 },
                UserSuperSkills = character.EquippedSuperSkills,
            },
        });
        yield return request;
        if (request.Failed)
        {
            character.EquippedSuperSkills = before;
            yield break;
        }

        // Comes before the check of this panel, since the party needs the new skill even if the
        // list has been closed.
        yield return UseInField(character, skill);
        UIManager.I.OpenDialog("奥義を装備しました", DialogType.Yes);
        if (this == null)
            yield break;
        information.Close();
        // Each row is told, as the skill equipped before has to lose its mark too.
        foreach (var row in AllButtons)
            row.UpdateEquipped(abilityId);
    }

    /// <summary>A member of the party can do it at once.</summary>
    static IEnumerator UseInField(UserCharacter character, UserSuperSkill skill)
    {
        if (LocalPlayer.User() is not { } user)
            yield break;
        // Set before the search, so it holds for characters outside the party as well.
        user.WillUpdatePlayableCharacters = true;
        if (user.Charas.Find(member => member.DataSet.UserCharacterId == character.Id) is not Human human)
            yield break;
        human.DataSet.UserCharacter!.EquippedSuperSkills = character.EquippedSuperSkills;
        // The skill changes first, so that the icon synchronised next is the new one.
        yield return human.ChangeSpecialSkill(skill.SuperSkillId);
        yield return user.SyncSkillIcon();
    }
}
