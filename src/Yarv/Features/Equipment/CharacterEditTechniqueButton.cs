/*
 * Shows one super skill on a button, or the picture for none if there is no skill. Setup measures
 * the skill against the character's present weapon: icon, frame and mark turn white if the weapon
 * can use it and grey if not. The mark itself appears only on the skill equipped for that weapon.
 */
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A super skill.</summary>
public sealed class CharacterEditTechniqueButton : CharacterEditButtonBase
{
    static readonly Color Grey = new(0.5f, 0.5f, 0.5f);

    [Stored] public LoadAsyncImage SkillIcon;
    [Stored] public Image SkillIconFrame;
    [Stored] public Image EquipMark;

    /// <summary>Takes off what is equipped.</summary>
    [Stored] public SceneObject ImageNone;

    public UserSuperSkill? UserTechnique { get; private set; }

    /// <summary>Grey is what the weapon in the hand doesn't know.</summary>
    public void Setup(UserCharacter character, UserSuperSkill? skill)
    {
        UserTechnique = skill;
        ImageNone.Active = skill is null;
        SkillIconFrame.Object.Active = skill is not null;
        if (skill is null || MasterDataManager.I.MasterAbilities.Get(skill.AbilityId) is not { } ability)
            return;
        SkillIcon.LoadAsync(AssetPath.Ability.IconTypeOf(ability.IconId));
        SkillIcon.Image.Colour = SkillIconFrame.Colour = EquipMark.Colour =
            CharacterUtils.IsValidSuperSkill(skill, character.Weapon) ? Color.White : Grey;
        // If no skill is equipped the left side is null, which equals no Id, so the mark is
        // hidden.
        EquipMark.Object.Active = CharacterUtils.GetCurrentWeaponEquippedSuperSkill(character)?.Id == skill.Id;
    }
}
