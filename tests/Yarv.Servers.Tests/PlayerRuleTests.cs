/*
 * Checks the rules for a single player directly on the game's objects, without servers or network.
 * The constructor begins a game and registers one player, and xUnit builds a new instance for each
 * test case, so changes to the world or the player don't reach other cases. Tests hand something
 * over, often through Give, or set state by hand, and then read the player's state or what would
 * be shown to the client. Several depend on the game's day, which begins at 16:00 and not at
 * midnight.
 */
using System;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers.Tests;

public sealed class PlayerRuleTests : RuleTest
{
    readonly Game game;
    readonly Player player;

    public PlayerRuleTests()
    {
        game = Begin();
        player = Register(game);
    }

    /// <summary>
    /// Level 2 costs 10: 9 stays at level 1, and 15 leaves 5 over. Level 3 is the highest, so what
    /// remains of 500 there is dropped and not kept.
    /// </summary>
    [Theory]
    [InlineData(9, 1, 9)]
    [InlineData(15, 2, 5)]
    [InlineData(500, 3, 0)]
    public void Abilities_grow_by_practice_up_to_their_highest_level(int exp, int level, int left)
    {
        var leader = player.Decks.Leader;
        leader.Abilities.Add(new UserCharacterAbility { AbilityId = TestWorld.AbilityId, AbilityLevel = 1 });
        // Practise returns what has risen, not what was practised: nothing for 9, and one entry
        // for 500 although that climbs two levels.
        Assert.Equal(level > 1 ? 1 : 0, player.Characters.Practise(leader, exp).Count);
        Assert.Equal((level, left), (leader.Abilities[0].AbilityLevel, leader.Abilities[0].AbilityExp));
    }

    [Fact]
    public void The_ability_of_a_job_rests_with_it()
    {
        var leader = player.Decks.Leader;
        player.Characters.AddJob(TestWorld.WonJob);
        // Winning the job is not enough; its ability stays locked until the character has changed
        // to it. State reads afresh at each call, so it can be compared before and after.
        Assert.Equal((0, AbilityLockState.Locked), State());
        player.Characters.ChangeJob(leader, TestWorld.WonJob);
        Assert.Equal((1, AbilityLockState.Acquired), State());

        (int Usable, AbilityLockState State) State() => (
            player.Characters.ToRecord(leader).Abilities.Count,
            player.Characters.ShowAbilities(leader).Abilities.Single(ability => ability.PlayerCharaJobId == TestWorld.WonJob).LockState);
    }

    [Fact]
    public void The_ability_of_a_weapon_gives_and_learns_nothing_without_it()
    {
        var leader = player.Decks.Leader;
        leader.Abilities.Add(new UserCharacterAbility { AbilityId = TestWorld.SwordAbilityId, AbilityLevel = 1 });
        Assert.Equal((1, 1), (player.Characters.ToRecord(leader).Abilities.Count, player.Characters.Practise(leader, 10).Count));
        // Before this, 10 was enough for a rise. Without the weapon even 20 brings none, and the
        // ability is missing from the record too.
        player.Wardrobe.Free(leader.Equip.WeaponId);
        Assert.Equal((0, 0), (player.Characters.ToRecord(leader).Abilities.Count, player.Characters.Practise(leader, 20).Count));
    }

    [Theory]
    [InlineData(new[] { 6 }, 4, 5)]             // it is Saturday
    [InlineData(new[] { 5, 6, 7 }, 4, 5)]
    [InlineData(new[] { 1, 2, 3, 4, 5, 6, 7 }, 0, 0)]
    public void A_dungeon_of_certain_weekdays_closes_with_the_day(int[] weekdays, int begin, int end)
    {
        var group = game.World.Dungeons[TestWorld.DungeonId].GroupId;
        game.World.DungeonSchedules.Add(new MasterDungeonGroupSchedule { GroupId = group, DaysOfWeek = [.. weekdays] });
        // The 5th is a Sunday by the calendar, but at 15:00 the game's day is still Saturday the
        // 4th, number 6. So the dungeon is open from the 4th to the 5th at 16:00, even when Friday
        // and Sunday are open as well. With all seven days there is no closing, and both times
        // stay default.
        Clock.Now = new(2030, 5, 5, 15, 0, 0, TimeSpan.Zero);       // before the day's begin
        var dungeon = DungeonList.Of(player, group).MasterDungeons[0];
        Assert.Equal((Day(begin), Day(end)), (dungeon.StartAt, dungeon.EndAt));

        static DateTime Day(int day) => day == 0 ? default : new DateTime(2030, 5, day, 16, 0, 0);
    }

    [Theory]
    [InlineData(1, "「9011」をクリア")]
    [InlineData(20200101, "校庭の「協力」で、\n「9011」をクリア")]
    public void A_shut_door_tells_what_opens_it_and_where_that_is(int keyGroup, string key)
    {
        // The group of the shut dungeon, kept apart from the key's group so that the list holds
        // one entry. The player has cleared nothing, so the text must name the key; group 20200101
        // also puts the place on a line before it, group 1 does not.
        const int behind = 2;
        var world = game.World;
        (world.Dungeons[TestWorld.DungeonId].GroupId, world.Dungeons[TestWorld.PartyDungeonId].GroupId) = (keyGroup, behind);
        world.DungeonPlans.Find(static plan => plan.DungeonId == TestWorld.PartyDungeonId)!.ClearedDungeonId = TestWorld.DungeonId;
        Assert.Equal(key, Assert.Single(DungeonList.Of(player, behind).UserDungeons).UnlockInfo);
    }

    [Fact]
    public void A_province_is_reached_as_soon_as_a_taxi_goes_there_and_an_event_is_open_to_everybody()
    {
        Assert.Equal([1], player.Journeys.ReachedProvinces);
        player.State.FastTravelIds.Add(2);
        Assert.Equal([1, 2], player.Journeys.ReachedProvinces);
        // Among the fast travel ids, 2 was added and 1 was not, though province 1 counts as
        // reached. The event stop needs no entry.
        Assert.Equal((false, true), (player.Journeys.CanRideTo(1), player.Journeys.CanRideTo(TestWorld.EventStop)));
        // Two months running, each ending when the first day of the next one begins at 16:00.
        Assert.Equal([new(2030, 5, 1, 16, 0, 0), new(2030, 6, 1, 16, 0, 0)], player.Journeys.Events.ConvertAll(static month => month.EndAt));
    }

    [Theory]
    [InlineData(TestWorld.NextZone, 90)]
    [InlineData(TestWorld.EventZone, 40)]           // where the ride to the event began
    [InlineData(TestWorld.DungeonZone, 20)]         // before the entrance
    public void The_map_shows_where_the_open_world_was_left(int zone, float x)
    {
        // The places get different x values, 90, 40 and 20, so the result tells which of them
        // Resume has chosen.
        var place = player.Place;
        (place.ZoneId, place.Pos) = (zone, [90, 5]);
        (place.RideZoneId, place.RidePos) = (TestWorld.NextZone, [40, 5]);
        // The ride is set as well, so 20 shows that in a dungeon the entrance counts and not the
        // ride.
        if (zone == TestWorld.DungeonZone)
            (place.FieldZoneId, place.FieldPos) = (TestWorld.NextZone, [20, 5]);
        Assert.Equal((1, x), (player.Journeys.Resume.ProvinceId, player.Journeys.Resume.Pos[0]));
    }

    [Fact]
    public void Money_has_a_limit()
    {
        // Added to the 1000 that the player starts with, this would overflow an int. The sum has
        // to be limited without wrapping to a negative number.
        Give(ItemSubCategory.Money, 100000001, int.MaxValue);
        Assert.Equal(9_999_999, player.State.Money);
    }

    [Fact]
    public void Things_of_one_kind_are_one_stack()
    {
        Give(ItemSubCategory.Medal, 201000101, 2);
        Give(ItemSubCategory.Medal, 201000101, 3);
        Assert.Equal(5, player.State.Items.Single(stack => stack.ItemId == 201000101).Amount);
        Assert.Equal([5], player.State.Medals.Select(medal => medal.TotalAmount));
    }

    [Fact]
    public void A_recipe_brings_more_uses_unless_it_never_runs_out()
    {
        for (var i = 0; i < 2; i++)
        {
            Give(ItemSubCategory.WeaponRecipe, 500000101, 1);
            Give(ItemSubCategory.WeaponRecipe, 500000201, 1);
        }

        // Two gifts of the first recipe make 6 uses. For the second one 0 means that it never runs
        // out, so another gift must leave it at 0.
        Assert.Equal([(500000101, 6), (500000201, 0)], player.State.Recipes.Select(recipe => (recipe.RecipeId, recipe.RemainingUsageCount)));
    }

    [Fact]
    public void Pieces_beyond_the_limit_wait_in_the_present_box()
    {
        // Two of the four swords fill the limit of 5 pieces; the other two wait together as one
        // present with amount 2.
        Give(ItemSubCategory.Sword, 601000101, 4);
        Assert.Equal(5, player.State.Equipments.Count);
        Assert.Equal((601000101, 2), player.State.Presents.Select(present => (present.Item.Id, present.Item.Amount)).Single());
    }

    [Fact]
    public void A_job_is_won_once()
    {
        int Tickets() => player.State.Items.Find(item => item.ItemId == TestWorld.EntryTicket)!.Amount;
        var before = Tickets();
        // The item's id is made of its type, 207, times a million plus the job. The job is won but
        // not yet enabled, because job 11 stays the active one.
        Give(ItemSubCategory.JobReleaseItem, 207000000 + TestWorld.WonJob, 1);
        Assert.Equal([(11, 1), (TestWorld.WonJob, 0)], player.State.Characters[0].Jobs.Select(job => (job.PlayerCharacterJobId, job.IsEnabled)));
        Assert.Equal(before, Tickets());
        Give(ItemSubCategory.JobReleaseItem, 207000000 + TestWorld.WonJob, 1);
        // The second time no job is added, and the player gets two tickets instead.
        Assert.Equal((2, before + 2), (player.State.Characters[0].Jobs.Count, Tickets()));
    }

    /// <summary>
    /// Grade 2 costs 100, so 499 leaves 399, which is too little for grade 3. At grade 3 the rest
    /// of the experience is dropped.
    /// </summary>
    [Theory]
    [InlineData(99, 1, 99, 200)]
    [InlineData(100, 2, 0, 210)]        // 5 % stronger with each grade
    [InlineData(499, 2, 399, 210)]
    [InlineData(10_000, 3, 0, 220)]     // the highest grade
    public void The_main_character_grows_with_experience(int exp, int grade, int left, int hp)
    {
        Give(ItemSubCategory.Exp, 102000001, exp);
        var character = player.ToUser().SelectCharacter;
        Assert.Equal((grade, left, hp), (character.Grade, character.GradeExp, character.BaseParams!.Hp));
        Assert.Equal(grade >= 2, character.SkillIds.Contains(102));
    }

    [Fact]
    public void A_call_that_fails_halfway_has_changed_nothing()
    {
        var session = new Session(game.Players, "token");
        session.Require().Gifts.Give(new GeneralItem { Type = ItemSubCategory.Money, Amount = 1 });
        // Money stood at 1001 here. The check reads the player from the constructor, so Undo has
        // to take effect on that object.
        session.Undo();
        Assert.Equal(1000, player.State.Money);
    }

    [Theory]
    [InlineData("2030-05-01 15:59:59", "2030-05-01 16:00")]
    [InlineData("2030-05-01 16:00:00", "2030-05-02 16:00")]
    [InlineData("2030-05-02 01:00:00", "2030-05-02 16:00")]
    public void Days_begin_in_the_afternoon_of_the_players_zone(string local, string next)
    {
        var zone = TimeZoneInfo.CreateCustomTimeZone("test", TimeSpan.FromHours(9), null, null);
        var clock = new GameClock(new TestClock { Now = new(DateTime.Parse(local), zone.BaseUtcOffset) }, zone);
        // NextDay is in UTC, so nine hours lead back to the zone's own time. At exactly 16:00 the
        // new day has begun, and the next one is a day away.
        Assert.Equal(DateTime.Parse(next), clock.NextDay.AddHours(9));
    }

    /// <summary>
    /// A second before 16:00 on 1 January it is still the last day of December, so the month is
    /// 2029-12-01.
    /// </summary>
    [Theory]
    [InlineData("2030-01-01 15:59:59", "2029-12-01")]
    [InlineData("2030-01-01 16:00:00", "2030-01-01")]
    [InlineData("2030-01-31 23:00:00", "2030-01-01")]
    public void Months_begin_with_their_first_day(string moment, string month) =>
        Assert.Equal(DateOnly.Parse(month), game.Clock.MonthOf(DateTime.Parse(moment)));

    /// <summary>
    /// Category stays at its default, so gifts have to be sorted by Type.
    /// </summary>
    void Give(ItemSubCategory type, int id, int amount) =>
        player.Gifts.Give(new GeneralItem { Type = type, Id = id, Amount = amount });
}
