using System.Collections.Generic;
using System.Linq;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What a character learns at one grade.</summary>
public sealed class GradeAbility
{
    readonly List<(MasterAbility Master, UserCharacterAbilityForDisplay Shown)> abilities;

    GradeAbility(int grade, IEnumerable<(MasterAbility Master, UserCharacterAbilityForDisplay Shown)> abilities) =>
        (Grade, this.abilities) = (grade, [.. abilities]);

    public int Grade { get; }

    /// <summary>By grade, from the first one on. Abilities that the tables don't know are left out.</summary>
    public static List<GradeAbility> Group(IEnumerable<UserCharacterAbilityForDisplay> abilities) =>
    [
        .. abilities.Select(static shown => (Master: MasterDataManager.I.MasterAbilities.Get(shown.Ability.AbilityId)!, shown))
            .Where(static ability => ability.Master is not null).GroupBy(static ability => ability.shown.ReqGrade)
            .OrderBy(static grade => grade.Key).Select(static grade => new GradeAbility(grade.Key, grade)),
    ];

    public static AbilityListViewType ViewTypeOf(MasterAbility ability) => (AbilityType)ability.Type switch
    {
        AbilityType.Battle or AbilityType.Life => AbilityListViewType.Standard,
        AbilityType.UniqueBattle or AbilityType.UniqueLife => AbilityListViewType.Special,
        _ => AbilityListViewType.Job,
    };

    /// <summary>What a tab shows, super skills first.</summary>
    /// <param name="jobId">Whose abilities the tab of jobs shows.</param>
    public IEnumerable<UserCharacterAbilityForDisplay> GetAbilityData(AbilityListViewType type, int jobId) => abilities
        .Where(ability => ViewTypeOf(ability.Master) == type && (type != AbilityListViewType.Job || ability.Shown.PlayerCharaJobId == jobId))
        .OrderByDescending(static ability => AbilityUtils.IsSuperSkill(ability.Master)).Select(static ability => ability.Shown);

    /// <summary>How much the player hasn't seen yet.</summary>
    public int CountNews(AbilityListViewType type) => abilities.Where(ability => ViewTypeOf(ability.Master) == type)
        .Sum(static ability => AbilityProductionManager.CountNews(ability.Shown.Ability.AbilityLevel, ability.Shown.Ability.PrevLevel));
}
