using System.Collections.Generic;
using Dravik;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Remembers which abilities have risen since the player last looked at them.</summary>
public sealed class AbilityProductionManager : Singleton<AbilityProductionManager>
{
    readonly Dictionary<long, List<AbilityPreviewData>> previews = [];

    /// <summary>Replaces all that is known.</summary>
    public void SetupPrevDatas(IReadOnlyList<UserCharacterAbility>? userAbilities)
    {
        previews.Clear();
        foreach (var ability in userAbilities ?? [])
            AddAbilityPreviewData(ability.UserCharaId, ability.AbilityId, ability.AbilityLevel, ability.PrevLevel);
    }

    public List<AbilityPreviewData>? GetCharacterAbilityPreviewData(long userCharacterId) => previews.GetValueOrDefault(userCharacterId);

    public void AddAbilityPreviewData(long userCharacterId, int abilityId, int abilityLevel, int abilityPreviewLevel)
    {
        if (!previews.TryGetValue(userCharacterId, out var abilities))
            previews.Add(userCharacterId, abilities = []);
        if (abilities.Find(ability => ability.Id == abilityId) is { } known)
            known.Add(abilityLevel, abilityPreviewLevel);
        else
            abilities.Add(new AbilityPreviewData(abilityId, abilityLevel, abilityPreviewLevel));
    }

    /// <summary>What is new to the player. An ability that has come and risen since counts twice.</summary>
    public int CountNewAbilities(long userCharacterId)
    {
        var count = 0;
        foreach (var ability in GetCharacterAbilityPreviewData(userCharacterId) ?? [])
            if (ability.Level != ability.PrevLevel)
                count += (ability.PrevLevel == 0 ? 1 : 0) + (ability.Level >= 2 ? 1 : 0);
        return count;
    }
}
