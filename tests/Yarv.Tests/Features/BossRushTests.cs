/*
 * Checks the rules by which the boss rush shows its ranking, rewards, season end and numbers. The
 * scroll position follows the player's index within limits: 20 gives 20 × 100 = 2000, but 5 gives
 * 0, and 38 gives 3480 instead of 3800. Digits and reward rows need scene objects, which Fill and
 * Sprites supply.
 */
using System;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

public sealed class BossRushTests : PanelTest
{
    /// <param name="own">Where in the list the player is; below 0 if he isn't.</param>
    [Theory]
    [InlineData(4, 3, 0)]
    [InlineData(40, -1, 0)]
    [InlineData(40, 5, 0)]
    [InlineData(40, 20, 2000)]
    [InlineData(40, 38, 3480)]
    public void The_ranking_scrolls_to_the_player(int count, int own, float position) =>
        Assert.Equal(position, PanelBossRushRanking.GetOwnPosition(count, own, 5, 100));

    [Fact]
    public void What_is_still_to_be_earned_comes_first()
    {
        // Rewards not yet accepted come first by rising points, 300 and 900; the accepted ones
        // follow in the same order, 50 and 100.
        var sorted = PanelBossRushRewards.Sort([Reward(100, true), Reward(900, false), Reward(300, false), Reward(50, true)]);
        Assert.Equal([300, 900, 50, 100], sorted.ConvertAll(reward => reward.Point));

        static RushPointReward Reward(int point, bool isAccepted) => new() { Point = point, Accepted = isAccepted };
    }

    [Fact]
    public void A_season_ends_by_the_clock_of_Japan()
    {
        // Japan is nine hours ahead of UTC, so 20:59 becomes 05:59 of the next day.
        var season = new RushInfo { MasterDungeon = new() { EndAt = new(2026, 1, 4, 20, 59, 0, DateTimeKind.Utc) } };
        Assert.Equal("01/05 05:59 まで", season.DescribeEnd());
    }

    [Theory]
    [InlineData(0, "---")]
    [InlineData(7, "7--")]
    [InlineData(40, "04-")]
    [InlineData(1234, "432")]
    public void A_number_is_shown_by_its_lower_digits(int number, string ones)
    {
        var root = new SceneObject("number").Add<NumberImages>();
        root.Digits = [Part<Image>(root), Part<Image>(root), Part<Image>(root)];
        root.Numbers = Sprites(10);
        // Lights all three digits first, so that a shorter number has to hide those it doesn't
        // use.
        root.Show(987);
        root.Show(number);
        // Digits[0] holds the ones: 40 reads as "04-", 1234 loses its thousand and reads as "432",
        // and 0 shows no digit at all.
        Assert.Equal(ones, string.Concat(root.Digits.Select(digit =>
            digit.Object.Active ? Array.IndexOf(root.Numbers, digit.Sprite).ToString() : "-")));
    }

    [Theory]
    [InlineData(4, 11, "4", "〜10")]
    [InlineData(51, null, "51〜", null)]
    public void A_reward_tells_for_which_ranks_it_is(int rank, int? next, string start, string? end)
    {
        var row = EngineObject.Instantiate(Template<RewardListItem>("row", Fill)).Get<RewardListItem>()!;
        // The next reward's rank bounds this one: 11 makes the end 10. Without a next reward the
        // range stays open and the end label is hidden.
        row.Setup(new() { Rank = rank }, next is { } from ? new() { Rank = from } : null);
        Assert.Equal(start, row.StartRank.Text);
        Assert.Equal(end, row.EndRank.Object.Active ? row.EndRank.Text : null);
        Assert.True(row.RankPointRoot.Active);
        Assert.False(row.RankImage.Object.Active);
    }

    static void Fill(RewardListItem row)
    {
        (row.BgImage, row.RankImage) = (Part<Image>(row), Part<Image>(row));
        (row.BgSprites, row.RankNumSprites) = (Sprites(4), Sprites(3));
        (row.RankRoot, row.RankPointRoot) = (Part<Image>(row).Object, Part<Image>(row).Object);
        (row.PointRoot, row.Cleared) = (Part<Image>(row).Object, Part<Image>(row).Object);
        (row.StartRank, row.EndRank, row.PointText, row.RewardName) = (Part<Label>(row), Part<Label>(row), Part<Label>(row), Part<Label>(row));
        row.Emblem = Part<EmblemIcon>(row);
        (row.Emblem.EmblemImage, row.Emblem.SeasonCount) = (Part<LoadAsyncImage>(row), Part<NumberImages>(row));
        // EmblemImage draws through an Image of its own, which can be wired only after EmblemImage
        // itself is set.
        row.Emblem.EmblemImage.Image = Part<Image>(row);
    }

    /// <summary>
    /// Each sprite is a separate object although they share one texture; otherwise IndexOf couldn't
    /// tell the digits apart.
    /// </summary>
    static Sprite[] Sprites(int count) => [.. Enumerable.Range(0, count).Select(_ => new Sprite(Texture.White))];
}
