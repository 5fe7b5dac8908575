/*
 * Capsules go through Add, Rent, Charge and Open: renting costs gold, charging fills the Ether
 * that the capsule's row asks for, and opening draws from its reward group. The constructor writes
 * the rows that many tests share, registers a player and sets his purse and capsules to a known
 * state, so that plain totals can be checked. Tests that need other rows write them and then
 * register a player of their own. Where web answers or the room's notices matter, a test starts
 * servers instead.
 */
using System;
using System.Linq;
using System.Threading.Tasks;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv.Servers.Tests;

/// <summary>What machines cost, and what capsules need and give.</summary>
public sealed class CapsuleTests : RuleTest
{
    const int Capsule = 1, FineCapsule = 2, Medal = 201000101, Luck = 3;

    readonly Player player;

    public CapsuleTests()
    {
        // Capsule needs a charge of 100 before it opens. FineCapsule names no Ether and can be
        // opened as soon as it is added. Both draw from group 5, whose one row makes the prize
        // certain: 70 money.
        World.WriteRows(
            new WorldCore { CoreId = Capsule, Ether = 100, RewardGroupId = 5, Weight = 1 },
            new WorldCore { CoreId = FineCapsule, Rarity = (int)CoreRare.A, RewardGroupId = 5, Weight = 1 });
        World.WriteRows(new WorldGacha { MedalGacha = new() { EndAt = DateTime.MaxValue, GachaButtonList = [new() { ItemId = Medal }] } });
        World.WriteRows(new MasterRewardGroup
        {
            Id = 1, GroupId = 5, Category = (int)ItemCategory.Value, Type = (int)ItemSubCategory.Money, ItemId = 100000001, Num = 70, Weight = 1,
        });
        World.WriteRows(new WorldMission { MissionId = 1, TargetType = TargetType.ReleaseCore });
        World.WriteTable<MasterEnchantEffect>("EnchantEffect", new MasterEnchantEffect { Id = 9, Type = (int)EnchantEffectType.EtherUp });
        // 4000 adds four tenths: while this luck lasts, a charge of 10 counts as 14.
        World.WriteTable<MasterEnchant>("Enchant", new MasterEnchant
        {
            Id = Luck, EffectiveTime = 300, EnchantEffectOverrideInfos = [new() { EnchantEffectId = 9, Param = 4000 }],
        });
        // A rental costs 10 gold, so 25 are enough for two but not for three.
        player = Register();
        (player.State.Money, player.State.Gold) = (0, 25);
        // Whatever capsules came with the registration would take up room and spoil the counts.
        player.State.Capsules.Clear();
    }

    [Fact]
    public void A_rented_capsule_charges_and_gives_its_prize_once()
    {
        player.Capsules.Add(Capsule);
        player.Capsules.Add(Capsule);
        player.Capsules.Rent(1, []);
        var id = player.State.Capsules[0].Id;

        // 99 of 100 isn't full, so Charge gives false and Open refuses. Another 5 fill it, and the
        // surplus is no obstacle.
        Assert.False(player.Capsules.Charge(99));
        Assert.Throws<Refusal>(() => player.Capsules.Open([id]));
        Assert.True(player.Capsules.Charge(5));
        // The same id twice in one call still gives a single prize.
        Assert.Equal(70, player.Capsules.Open([id, id]).Single().Money);
        Assert.Throws<Refusal>(() => player.Capsules.Open([id]));

        // One rental has taken 10 of the 25 gold. The second capsule was not rented and stays as
        // it was.
        Assert.Equal((15, 70), (player.State.Gold, player.State.Money));
        Assert.Equal(CoreStatus.None, player.State.Capsules.Single().Status);
        Assert.Equal(1, player.State.Missions.Single().Progress);
    }

    [Fact]
    public void A_recipe_that_the_player_has_for_ever_comes_only_once()
    {
        const int capsule = 4, recipe = 503000101;
        World.WriteRows(new WorldCore { CoreId = capsule, RewardGroupId = 6, Weight = 1 });
        World.WriteTable<MasterRecipe>("Recipe", new MasterRecipe { Id = recipe, IsPermanent = true });
        // A weight of a million to one makes the recipe all but certain as long as it is in the
        // draw. The second result, which has no recipe, thus shows that a permanent one already
        // owned is taken out.
        World.WriteRows(
            new MasterRewardGroup { Id = 2, GroupId = 6, Category = (int)ItemCategory.Recipe, Type = (int)ItemSubCategory.CookingRecipe, ItemId = recipe, Num = 1, Weight = 1_000_000 },
            new MasterRewardGroup { Id = 3, GroupId = 6, Category = (int)ItemCategory.Value, Type = (int)ItemSubCategory.Money, ItemId = 100000001, Num = 70, Weight = 1 });
        var collector = Register(token: "collector");

        int[] Open() => [.. collector.Capsules.Open([collector.Capsules.Add(capsule)!.Id]).Select(static result => result.RecipeId)];
        Assert.Equal([recipe], Open());
        Assert.Equal([0], Open());
    }

    [Fact]
    public void Luck_charges_capsules_faster_until_it_ends()
    {
        player.Capsules.Add(Capsule);
        player.Capsules.Rent(1, []);
        int Charged()
        {
            var before = player.State.Capsules[0].Ether;
            player.Capsules.Charge(10);
            return player.State.Capsules[0].Ether - before;
        }

        player.Capsules.BringLuck(Luck);
        Assert.Equal(14, Charged());
        // At exactly 300 seconds the luck is already over.
        Clock.Now += TimeSpan.FromSeconds(300);
        Assert.Equal(10, Charged());
    }

    /// <summary>
    /// Two rentals would cost 20 of the 25 gold, so that case fails for want of a capsule and not
    /// of money. A negative count must not pay gold out, and int.MaxValue times the price would
    /// overflow an int.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(-1)]
    [InlineData(2)]     // only one waits
    [InlineData(int.MaxValue)]
    public void A_refused_rental_costs_nothing(int count)
    {
        player.Capsules.Add(Capsule);

        Assert.Throws<Refusal>(() => player.Capsules.Rent(count, []));

        Assert.Equal((25, CoreStatus.None), (player.State.Gold, player.State.Capsules.Single().Status));
    }

    [Fact]
    public void The_lesson_can_be_taken_again_but_is_no_spring_of_prizes()
    {
        var lessons = 0;
        // The lesson is on offer as long as the status is 20. The bound of 100 keeps the test from
        // running for ever if that should never change.
        for (; lessons < 100 && player.Capsules.List(isLesson: true).CoreTutorialStatus == 20; lessons++)
        {
            player.Capsules.RentFreely();
            player.Capsules.Open(player.State.Capsules.ConvertAll(static capsule => capsule.Id));
        }

        Assert.InRange(lessons, 2, 5);
        Assert.Empty(player.State.Capsules);
        Assert.Throws<Refusal>(() => player.Capsules.RentFreely());
    }

    [Fact]
    public async Task The_field_hears_how_many_capsules_the_lesson_has_filled()
    {
        const int completeOperation = 45;
        await using var servers = await TestServers.Start();
        new TestWorld(servers.ContentFolder).WriteRows(new WorldCore { CoreId = Capsule, Ether = 100, RewardGroupId = 5, Weight = 1 });
        await servers.Restart();
        using var web = await TestClient.Register(servers.Running);
        // The player is in the room before the rental, so that somebody is there to hear the
        // notice.
        using var field = RoomClient.Enter(await web.Login(), 10);

        await web.Call(new CoreListApi { Param = { IsFreeRentalTutorial = true } });
        await web.Call(new CoreFreeRentalApi());

        Assert.Equal(3, field.Hear<CoreCompletedNotifyApiParam>(completeOperation).Num);
    }

    /// <summary>
    /// 100 points just fill grade 1. The answer has one step for the full gauge and another for
    /// grade 2 at 0, so it doesn't stop at a full grade 1.
    /// </summary>
    [Fact]
    public void Just_enough_experience_leads_to_the_empty_gauge_of_the_next_grade() =>
        Assert.Equal([(1, 100), (2, 0)], player.Characters.GainExp(player.Characters.Played, 100).Select(static step => (step.Grade, step.AfterExp)));

    [Fact]
    public void Fine_capsules_bring_a_medal_while_a_machine_takes_them()
    {
        player.Capsules.Add(Capsule);
        player.Capsules.Add(FineCapsule);
        player.Capsules.Rent(1, []);
        player.Capsules.Charge(100);

        var bonuses = player.Capsules.Open(player.State.Capsules.ConvertAll(static capsule => capsule.Id)).Select(static result => result.Bonus?.Id);

        // The results keep the order of the ids: the plain capsule brings no medal, the fine one
        // does.
        Assert.Equal([null, Medal], bonuses);
        Assert.Equal((Medal, 1), player.Capsules.List(isLesson: false).MedalEventInfo is { Item: var item } ? (item.Id, item.Amount) : default);
    }

    /// <summary>
    /// In the first case 150 experience leads to grade 2, as 100 fill grade 1. In the second the
    /// prize is the job item of a character the player already has, numbered 207000000 plus job 21,
    /// which raises that character instead.
    /// </summary>
    [Theory]
    [InlineData(1, ItemSubCategory.Exp, 102000001, 150)]
    [InlineData(2, ItemSubCategory.JobReleaseItem, 207000021, 1)]
    public async Task A_super_skill_that_comes_with_a_capsules_experience_is_offered(int learner, ItemSubCategory kind, int prize, int amount)
    {
        const int capsule = 400000101, skill = 300;
        await using var servers = await TestServers.Start();
        var world = new TestWorld(servers.ContentFolder);
        world.WriteTable<MasterAbility>("Ability", new MasterAbility { Id = TestWorld.AbilityId, SuperSkillId = skill });
        world.WriteTable<MasterPlayerCharacterJob>("PlayerCharacterJob", new MasterPlayerCharacterJob { Id = 21, PlayerCharaId = 2, JobType = 1, FirstLevel = 1 });
        world.WriteRows(new WorldAbility { PlayerCharaId = learner, AbilityId = TestWorld.AbilityId, Grade = 2 });
        world.WriteRows(new WorldCore { CoreId = capsule, RewardGroupId = 5, Weight = 1 });
        world.WriteRows(new MasterRewardGroup
        {
            Id = 1, GroupId = 5, Category = (int)ItemIds.Category(prize), Type = (int)kind, ItemId = prize, Num = amount, Weight = 1,
        });
        world.WriteRows(new WorldNewPlayer
        {
            Characters = [new() { PlayerCharaId = 1, WeaponId = 601000101 }, new() { PlayerCharaId = 2 }], Gifts = [ItemIds.Amount(capsule)],
        });
        await servers.Restart();
        using var client = await TestClient.Register(servers.Running);
        var owned = (await client.Call(new CoreListApi())).CoreMachinePages[0].UserCores[0];

        var learned = (await client.Call(new CoreOpenApi { Param = { UserCoreId = owned.Id } })).CoreResultsUserSuperSkill!.Single();

        // Character 1 is the selected one, so the skill has to be his in the first case and
        // somebody else's in the second.
        Assert.Equal(learner == 1, learned.CharaId == (await client.Login()).User.SelectCharacter.Id);
        // The skill is a candidate to choose, not one that has been set already.
        Assert.Null(learned.SetUserSuperSkill);
        Assert.Equal(skill, learned.CandidateUserSuperSkills.Single().SuperSkillId);
    }

    [Fact]
    public void A_friend_from_a_capsule_joins_the_party_and_grows_when_he_is_won_again()
    {
        const int capsule = 3, job = 21, weapon = 601000101;
        World.WriteTable<MasterPlayerCharacterJob>("PlayerCharacterJob", new MasterPlayerCharacterJob { Id = job, PlayerCharaId = 2, JobType = 1, FirstLevel = 1 });
        World.WriteRows(new WorldNewPlayer
        {
            Characters = [new() { PlayerCharaId = 1 }], Gifts = [], Friends = [new() { PlayerCharaId = 2, WeaponId = weapon }],
        });
        World.WriteRows(new WorldCore { CoreId = capsule, Rarity = (int)CoreRare.Ss, RewardGroupId = 6, Weight = 1 });
        World.WriteRows(new MasterRewardGroup
        {
            Id = 1, GroupId = 6, Category = (int)ItemCategory.Item, Type = (int)ItemSubCategory.JobReleaseItem, ItemId = 207_000_000 + job, Num = 1, Weight = 1,
        });
        var winner = Register(token: "winner");

        CoreResult Open() => winner.Capsules.Open([winner.Capsules.Add(capsule)!.Id]).Single();
        // The tuple is evaluated from left to right: the first Open wins the friend, the second
        // wins him again. That brings no new character but raises the one there is to grade 3.
        var (won, again) = (Open().Character!, Open());

        // The friend comes with the weapon of his Friends row and takes the last place in the
        // current deck.
        Assert.Equal((2, weapon, won.Id), (won.PlayerCharaId, won.Weapon?.EquipmentId, winner.Decks.Current.DeckCharas[^1].UserCharaId));
        Assert.Equal((null, won.Id, 3), (again.Character, again.EvolutionInfo!.Character.Id, winner.Characters[won.Id].Grade));
        Assert.Equal([2], winner.Game.World.CapsuleCharacters);
    }

    [Fact]
    public void Lapsed_capsules_bring_as_many_tickets_as_their_points_tell()
    {
        const int before = 15;      // half way to the second ticket, which is the last
        player.State.TicketPoint = before;
        for (var i = 0; i < 3; i++)
            player.Capsules.Add(Capsule)!.CoreRare = CoreRare.Ss;
        Clock.Now += TimeSpan.FromDays(8);

        var list = player.Capsules.List(isLesson: false);

        // List does the reckoning for lapsed capsules, and their points come on top of the 15. One
        // ticket comes of it, as the first is already behind the player and none follows the
        // second.
        Assert.Equal(before, list.TicketPoint - list.ExpiredCoreInfoList!.Sum(static lapsed => lapsed.Point));
        Assert.Single(list.CoreTickets!);
        Assert.True(list.TicketPointActivateAt > Clock.Now);
    }

    [Fact]
    public void Star_capsules_that_have_no_room_wait_in_the_present_box()
    {
        // Three capsules take up all the room there is. With 9 star points, the rental completes
        // the row, sets the points back to 0 and earns a star capsule.
        for (var i = 0; i < 3; i++)
            player.Capsules.Add(Capsule);
        (player.State.StarPoint, player.State.StarPointExpireAt) = (9, DateTime.MaxValue);

        Assert.Equal((9, 0, 1, 1), player.Capsules.Rent(1, []));

        // The star capsule waits as a present and is not turned into money, unlike one found as a
        // reward.
        Assert.Equal((3, 1, 0), (player.State.Capsules.Count, player.State.Presents.Sum(static present => present.Item.Amount), player.State.Money));
    }

    [Fact]
    public void Found_capsules_that_have_no_room_become_money_of_which_the_player_hears()
    {
        World.WriteRows(new MasterRewardGroup
        {
            Id = 1, GroupId = 6, Category = (int)ItemCategory.StarCore, Type = (int)ItemSubCategory.NormalCore, ItemId = Capsule, Num = 4, Weight = 1,
        });
        var player = Register(token: "finder");
        (player.State.Money, player.State.Gold) = (0, 25);
        player.State.Capsules.Clear();

        // Three of the four capsules find room and the last becomes 50 money. The returned reward
        // has to match the player's state, since it is what he gets to hear.
        var found = player.Game.Rewards.OfGroup(player, 6);

        Assert.Equal((3, 50), (found.Cores!.Count, found.Money));
        Assert.Equal((3, 50), (player.State.Capsules.Count, player.State.Money));
        // Three capsules wait, but their rental costs 30 and he has 25. The refusal leaves the
        // gold untouched.
        Assert.Throws<Refusal>(() => player.Capsules.Rent(3, []));
        Assert.Equal(25, player.State.Gold);
    }
}
