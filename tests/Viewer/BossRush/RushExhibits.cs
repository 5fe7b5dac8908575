/*
 * Puts the boss rush screens on a stage with made-up data. The season exhibits build a RushInfo
 * with Describe and pass it to Open, which prepares the UI, hands SampleWeb the answers by path
 * and brings up PanelBossRush. What lies beyond that panel is reached by a coroutine that starts
 * once the panel has opened and presses its buttons. End needs no web answers and opens the result
 * dialog from a response built in place.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Sunderbow.ProtoGen;
using Yarv;
using Yarv.SampleWorld;
using Yarv.Servers;
using Yarv.WebAPI.Model;

namespace Viewer;

/// <summary>The boss rush of the sample world, with its residents and a player who is fourth.</summary>
static class RushExhibits
{
    /// <summary>
    /// Describe states rank 4 outright while Answers ranks by points, so Score must stay between
    /// the third and fourth best resident scores for the two to agree. OthersId shifts the
    /// residents' ids: resident 1 becomes user 101.
    /// </summary>
    const int SeasonNumber = 12, Score = 1850, OthersId = 100;

    static readonly WorldRush Rush = new ServerTables().Rush[0];
    static readonly IReadOnlyList<WorldResident> Residents = new ServerTables().Resident;

    /// <param name="then">Runs when the season is shown.</param>
    public static Action<Stage> Season(RushStatus status = RushStatus.Active, Action<PanelBossRush>? then = null) =>
        stage => Open(stage, Describe(status), then is null ? null : panel => Once(then, panel));

    /// <summary>
    /// The zero goes into a RushInfo made for this exhibit alone. Answers does not read it, so the
    /// ranking still places the player by points.
    /// </summary>
    public static void Outside(Stage stage)
    {
        var season = Describe(RushStatus.CanReceiveRankReward);
        season.Rank = 0;
        Open(stage, season);
    }

    public static void Fighter(Stage stage) => Open(stage, Describe(RushStatus.Active), static panel => Follow<PanelBossRushRanking>(
        panel.OnClickRankingButton, static ranking => First<RankingListItem>(ranking).OnClick()));

    public static void Points(Stage stage) => Open(stage, Describe(RushStatus.Active), static panel => Follow<PanelBossRushRewards>(
        panel.OnClickRewardButton, static rewards => rewards.OnClickPointTab()));

    public static void Emblems(Stage stage) => Open(stage, Describe(RushStatus.Active), static panel => Follow<PanelBossRushRanking>(
        panel.OnClickRankingButton, static ranking => ranking.OnClickEmblemSettingButton()));

    /// <summary>
    /// Base and bonus points add up to 4200 + 850 = 5050. With isRecord the earlier best of 900
    /// lies below that, ChangeRank is 3 and two point rewards come along; without it the best is
    /// 9000, above the total, and there are no rewards.
    /// </summary>
    public static Action<Stage> End(bool isRecord) => stage => TrialStage.Open(stage, () =>
    {
        Prepare(stage);
        const int bonus = 850;
        UIManager.I.Run(PanelRankingResult.OpenDialog(new RushResultApiResponse
        {
            Success = true, Name = "ボスラッシュ", Rank = 4, ChangeRank = isRecord ? 3 : 0, BestScore = isRecord ? 900 : 9000,
            Result = new() { BasePoint = 4200, TotalPoint = 4200 + bonus, BonusesInResult = [new() { RushBonusId = 1, Point = bonus }] },
            PointRewards = isRecord ? [.. Rush.PointRewards.Take(2)] : [], NextPointReward = Rush.PointRewards[3],
            TotalPointRewards = [], NextTotalPointReward = null,
        }));
    });

    static RushInfo Describe(RushStatus status)
    {
        var dungeon = new ServerTables().Dungeon.Find(static dungeon => dungeon.Id == Rush.DungeonId)!;
        // The next rewards are fixed rows, not worked out from Score. Answers marks point rewards
        // up to 1850 as accepted, so PointRewards[2] has to be the first row above that for the
        // screens to agree.
        return new()
        {
            RushId = Rush.RushId, Season = SeasonNumber, Rank = 4, Point = Score, TotalPoint = 12_400, Rules = [], Status = status,
            MasterDungeon = dungeon.With(new DateTime(2026, 3, 31, 14, 59, 0, DateTimeKind.Utc)),
            NextPointReward = Rush.PointRewards[2], NextTotalPointReward = Rush.TotalPointRewards[1], HasTotalPointReward = true,
            FixedRankReward = Rush.RankRewards[2],
        };
    }

    static void Open(Stage stage, RushInfo season, Func<PanelBossRush, IEnumerator>? then = null) => TrialStage.Open(stage, () =>
    {
        Prepare(stage);
        SampleWeb.Open(Answers(season));
        foreach (var story in (int[])[52000301, 52000302])
            EventManager.I.ForceSetVistrelHistoryCash(story, true);
        UIManager.I.PanelGlobalMenu!.Open();
        UIManager.I.PreparePanel<PanelBossRush>(panel =>
        {
            // Hooked up before Setup is handed over, so the follow-up cannot miss the opening.
            if (then is not null)
                panel.OnCompleteOpen += () => UIManager.I.Run(then(panel));
            return panel.Setup(static () => { });
        });
    });

    static void Prepare(Stage stage)
    {
        var (ui, kit) = (UIManager.I, stage.Kit);
        ui.SetupLoading(LoadingScreen.Loading(kit).Object, CoverScreens.Transition(kit).Object, CoverScreens.TapReaction(kit).Object);
        ui.SetupGlobalMenu(MenuScreen.GlobalMenu(kit).Object);
        ui.SetupDialogs(DialogScreen.Dialog(kit).Object);
        ui.PanelDabpad!.Object.Active = false;
    }

    static (string, ProtoGenModelBase)[] Answers(RushInfo season)
    {
        var own = UserManager.I.MyUserModel?.Id ?? 0;
        // Residents act as the other users, shown by their first character and its weapon. The
        // player is appended last and, as the sort is stable, falls behind a resident with the
        // same points.
        var users = Residents.Select(static row => new RushRankUser
        {
            UserId = row.UserId + OthersId, Name = row.Name, Point = row.Score, BaseCharaId = BaseOf(row.Characters[0]), EquipmentId = row.Characters[0].WeaponId,
        }).Append(new() { UserId = own, Name = "ひなた", Point = Score, BaseCharaId = 1000100, EquipmentId = Residents[3].Characters[0].WeaponId }).OrderByDescending(static user => user.Point).ToList();
        // Ranks follow the sorted order, so equal points still get different ranks. Places 1 to 3
        // take the emblem of the rank reward in the same row; the fourth gets none.
        for (var i = 0; i < users.Count; i++)
            (users[i].Rank, users[i].Emblem) = (i + 1, i < 3 ? Rush.RankRewards[i].Emblem : null);
        // Replies are fixed per path: the user detail is the first resident's, whichever user is
        // asked for. Emblem ids are numbered after rank rewards without an emblem are dropped, and
        // the second one left is equipped.
        return
        [
            ("/rush/list", new RushListApiResponse { RushInfoList = [season] }),
            ("/rush/ranking", new RushRankingApiResponse { TopUsers = users, AroundUsers = users }),
            ("/rush/reward", new RushRewardApiResponse
            {
                RankRewards = Rush.RankRewards,
                PointRewards = Rush.PointRewards.ConvertAll(static row =>
                    new RushPointReward { Point = row.Point, Reward = row.Reward, Accepted = row.Point <= Score }),
                TotalPointRewards = Rush.TotalPointRewards,
            }),
            ("/rush/emblem-list", new RushEmblemListApiResponse
            {
                UserEmblemList = [.. Rush.RankRewards.Select(static row => row.Emblem).OfType<Emblem>().Select(static (emblem, i) =>
                    new UserEmblem { Id = i + 1, Emblem = emblem, IsEquip = i == 1 })],
            }),
            ("/rush/user-detail", new RushUserDetailApiResponse
            {
                HonoraryTitleId = Residents[0].HonoraryTitleId,
                Characters = [.. Residents[0].Characters.Select(static look => new RushRankUserCharacter
                {
                    BaseCharaId = BaseOf(look), PlayerCharaId = look.PlayerCharaId, WeaponId = look.WeaponId, HeadId = look.HeadId, BodyId = look.BodyId,
                    WeaponEnchantLevel = 3, Grade = 8,
                })],
            }),
        ];
    }

    /// <summary>
    /// A look names a player character, while the ranking wants its base character; the look's id
    /// must have a row in the master table.
    /// </summary>
    static int BaseOf(WorldNewCharacter look) =>
        new MasterTables().PlayerCharacter.Find(row => row.Id == look.PlayerCharaId)!.BaseCharaId;

    static IEnumerator Once(Action<PanelBossRush> then, PanelBossRush panel)
    {
        yield return null;
        then(panel);
    }

    /// <summary>Opens a screen and goes on from there.</summary>
    static IEnumerator Follow<T>(Action open, Action<T> then) where T : PanelBase
    {
        yield return null;
        open();
        // The panel may not exist yet, and the pattern treats null like a panel still opening. The
        // wait has no time limit, so open has to lead to a T.
        while (UIManager.I.FindPanel<T>() is not { IsOpened: true })
            yield return null;
        yield return null;
        then(UIManager.I.FindPanel<T>()!);
    }

    static T First<T>(PanelBase panel) where T : Engine.Component
    {
        // At least one active T must be there already, or the index throws.
        List<T> found = [];
        panel.GetAll(Engine.Scope.Children, found, activeOnly: true);
        return found[0];
    }
}
