namespace Yarv.Tests;

public sealed class NewAbilityTests
{
    const int Pupil = 7;

    /// <summary>An ability that has come and risen since the player looked counts twice.</summary>
    [Theory]
    [InlineData(1, 0, 1)]
    [InlineData(3, 0, 2)]
    [InlineData(3, 2, 1)]
    [InlineData(3, 3, 0)]
    public void Only_what_the_player_has_not_seen_counts(sbyte level, int seen, int count)
    {
        var abilities = new AbilityProductionManager();
        abilities.SetupPrevDatas([new() { UserCharaId = Pupil, AbilityId = 1, AbilityLevel = level, PrevLevel = seen }]);
        abilities.AddAbilityPreviewData(Pupil, 1, 1, 0);
        Assert.Equal((count, 0), (abilities.CountNewAbilities(Pupil), abilities.CountNewAbilities(Pupil + 1)));
    }
}
