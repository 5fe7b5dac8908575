using System.Collections.Generic;
using Dravik;
using Yarv.Network;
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

    /// <summary>What is new to the player. The abilities of jobs come without a word.</summary>
    public int CountNewAbilities(long userCharacterId)
    {
        var count = 0;
        foreach (var ability in GetCharacterAbilityPreviewData(userCharacterId) ?? [])
            if (MasterDataManager.I.MasterAbilities.Get(ability.Id) is { } master && GradeAbility.ViewTypeOf(master) != AbilityListViewType.Job)
                count += CountNews(ability.Level, ability.PrevLevel);
        return count;
    }

    /// <summary>An ability that has come and risen since counts twice.</summary>
    /// <param name="prevLevel">What the player has seen of it.</param>
    public static int CountNews(int level, int prevLevel) => level == prevLevel ? 0 : (prevLevel == 0 ? 1 : 0) + (level >= 2 ? 1 : 0);
}
