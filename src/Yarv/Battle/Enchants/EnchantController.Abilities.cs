using System.Collections.Generic;
using Yarv.WebAPI.Model;

namespace Yarv;

// What the owner always has. It counts like enchants, after them.
public sealed partial class EnchantController
{
    public void SetupAbilities(UserCharacter userCharacter) => passives.SetupAbilities(userCharacter);

    public void SetupEquipmentBonuses(UserCharacter userCharacter) => passives.SetupEquip(userCharacter);

    public void SetupHonoraryTitles(IReadOnlyList<int> titleIds) => passives.SetupHonoraryTitles(titleIds);

    /// <summary>Adds an ability, or gives it another level.</summary>
    public void AddAbility(MasterAbility masterAbility, int level) => passives.AddAbility(masterAbility, level);

    /// <summary>The picture that an ability gives to the skill that it grants; 0 for none.</summary>
    public int GetSkillIconId(int skillId) => passives.GetSkillIconId(skillId);

    /// <summary>Some of the owner's abilities begin or end to count with such a change of its state.</summary>
    public bool ContainsEffectiveCondCharacterStateType(CharacterStateType current, CharacterStateType previous) =>
        passives.DependsOn(current, previous);

    public void ResetScene() => passives.ResetScene();
}
