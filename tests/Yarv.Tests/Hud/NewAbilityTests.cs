/*
 * Checks how many unseen abilities are counted for a character, from the level it has and the
 * level the player saw last.
 */
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

public sealed class NewAbilityTests : EngineTest
{
    const int Pupil = 7;

    /// <summary>An ability that has come and risen since the player looked counts twice. Those of jobs have no news.</summary>
    [Theory]
    [InlineData(AbilityType.Battle, 1, 0, 1)]
    [InlineData(AbilityType.Life, 3, 0, 2)]
    [InlineData(AbilityType.UniqueBattle, 3, 2, 1)]
    [InlineData(AbilityType.Battle, 3, 3, 0)]
    [InlineData(AbilityType.Job, 3, 0, 0)]
    public void Only_what_the_player_has_not_seen_counts(AbilityType type, sbyte level, int seen, int count)
    {
        MasterDataManager.CreateObject().MasterAbilities.Set([new() { Id = 1, Type = (int)type }]);
        var abilities = new AbilityProductionManager();
        abilities.SetupPrevDatas([new() { UserCharaId = Pupil, AbilityId = 1, AbilityLevel = level, PrevLevel = seen }]);
        abilities.AddAbilityPreviewData(Pupil, 1, 1, 0);
        // Level 3 with 0 seen gives 2, one for coming and one for rising, not one for each level;
        // 3 with 2 seen gives 1. The next character has no entries and counts 0.
        Assert.Equal((count, 0), (abilities.CountNewAbilities(Pupil), abilities.CountNewAbilities(Pupil + 1)));
    }
}
