/*
 * Opens dungeon screens with rows from the sample tables, so that they can be seen without a
 * server. The exhibits hand their last step to Open, which gives TrialStage a callback that
 * creates managers, sets the schedule, fits the UI and then runs that step. Data thus flows from
 * the shared Dungeons list, filtered by group, into a panel. Steps that need a manager must stay
 * inside the lambda, as the manager may not exist before.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Yarv;
using Yarv.MMO;
using Yarv.Proto.Game2room;
using Yarv.SampleWorld;
using Yarv.WebAPI.Model;

namespace Viewer;

/// <summary>The way into dungeons, with those of the sample world.</summary>
static class DungeonExhibits
{
    const int SchoolGroup = 20200101, EncoreGroup = 913, CellarGroup = 911, TowerGroup = 912;

    /// <summary>One of them each day.</summary>
    static readonly int[] RoomsAtPond = [914, 915];

    /// <summary>
    /// Filled once, when the class is first used, and shared by the exhibits here. What one of them
    /// changes in a row stays changed for those opened later.
    /// </summary>
    static List<MasterDungeon> Dungeons { get; } = new ServerTables().Dungeon;

    /// <summary>
    /// Encore dungeons serve twice: as events that are recruiting, and as the player's own rows,
    /// which mark them as new. School dungeons get no such row.
    /// </summary>
    public static void School(Stage stage) => Open(stage, static () => PanelDungeonList.OpenDialog(SchoolGroup, new()
    {
        MasterDungeons = [.. Dungeons.Where(static dungeon => dungeon.GroupId == SchoolGroup)],
        EventDungeons = [.. Dungeons.Where(static dungeon => dungeon.GroupId == EncoreGroup).Select(static dungeon => dungeon.With(isRecruiting: true))],
        UserDungeons = [.. Dungeons.Where(static dungeon => dungeon.GroupId == EncoreGroup).Select(static dungeon => new UserDungeon { DungeonId = dungeon.Id, IsNew = true })],
        SecondBeforeNextAccess = -1,
    }));

    /// <summary>
    /// Array.Find takes the first of 914 and 915 that the scheduler calls open, and gives 0 if
    /// neither is. It has to run after Open has set the schedule.
    /// </summary>
    public static void Field(Stage stage) => Open(stage, static () => UIManager.I.Run(PanelEventDungeonList.OpenDialog(
        Array.Find(RoomsAtPond, DungeonScheduler.I.IsOpen), [.. Dungeons.Where(static dungeon => dungeon.GroupId is SchoolGroup or EncoreGroup)], null)));

    public static Action<Stage> Poster(int group) => stage => Open(stage, () =>
    {
        // The first row of the group is shown, so the group must have one in the tables.
        var dungeon = Dungeons.Find(dungeon => dungeon.GroupId == group)!;
        dungeon.BossEnemyResistance = new()
        {
            ResistAttack = new() { Sword = 120, Glove = 80, LargeSword = 100, Spear = 100, Bow = 70, Rod = 130 },
        };
        UIManager.I.Run(PanelDungeonDetail.Show(dungeon, null));
    });

    public static void Price(Stage stage) => Open(stage, static () =>
        UIManager.I.Run(PanelDungeonChallengeDialog.Ask(Dungeons.Find(static dungeon => dungeon.GroupId == EncoreGroup)!, static _ => { })));

    public static void Cellar(Stage stage) => Open(stage, static () => PanelDailyDungeonList.OpenDialog(CellarGroup, Floors(CellarGroup)));

    /// <summary>
    /// The row's id is the group times ten plus the floor: floor 2 of group 911 is 9112.
    /// </summary>
    public static Action<Stage> CellarFloor(int floor) => stage => Open(stage, () =>
        UIManager.I.Run(PanelDailyDungeonDetail.Show(Dungeons.Find(dungeon => dungeon.Id == CellarGroup * 10 + floor)!, CellarGroup, floor, true)));

    public static void Tower(Stage stage) => Open(stage, static () => PanelTowerDungeonList.OpenDialog(TowerGroup, Floors(TowerGroup)));

    public static void Lobby(Stage stage) => Open(stage, static () =>
    {
        MmoManager.I.IsRoomOwner = true;
        GlobalDataManager.I.DungeonManager.UpdateTeamMember(UserManager.I.MyUser);
        PanelMatchingMain.OpenDialog(null);
    });

    public static void Result(Stage stage) => Open(stage, static () =>
    {
        GlobalDataManager.I.DungeonManager.Setup(Dungeons.Find(static dungeon => dungeon.GroupId == EncoreGroup)!);
        // PickupItemIds of all dungeons are merged, null counting as none. An id that two dungeons
        // share comes once, still with Num 2.
        UIManager.I.Run(PanelDungeonResult.OpenSetup(new()
        {
            First = new() { TicketNum = 2, Items = [] },
            Clear = new() { Money = 600, Items = [] },
            Drop = new() { Brave = 40, Money = 128, Items = [.. Dungeons.SelectMany(static one => one.PickupItemIds ?? []).Distinct().Select(static id => new Item { Id = id, Num = 2 })] },
        }));
    });

    public static void Invitation(Stage stage) => Open(stage, static () =>
    {
        // The dungeon is set up first, then party 4213 is added and one update made by hand,
        // before the panel opens.
        GlobalDataManager.I.DungeonManager.Setup(Dungeons[0]);
        GlobalDataManager.I.DungeonManager.AddStatusDungeonParam(new() { PartyNumber = 4213 });
        GlobalDataManager.I.DungeonManager.OnUpdate();
        UIManager.I.ShowPanel<PanelFriendInvite>();
    });

    public static void Friends(Stage stage) => Open(stage, static () => PanelInviteFollowList.Show(PeopleExhibits.Users()));

    /// <summary>All but the first floor are still shut.</summary>
    static DungeonListApiResponse Floors(int group)
    {
        List<MasterDungeon> floors = Dungeons.FindAll(dungeon => dungeon.GroupId == group);
        // Floors keep the order of the table. The first counts as cleared, the second as new and
        // later ones as neither. From the third on, UnlockInfo names the floor before: index 2
        // asks for floors[1].
        return new()
        {
            MasterDungeons = floors,
            UserDungeons = [.. floors.Index().Select(floor => new UserDungeon
            {
                DungeonId = floor.Item.Id, IsNew = floor.Index == 1, IsCleared = floor.Index == 0,
                UnlockInfo = floor.Index < 2 ? "" : $"「{floors[floor.Index - 1].Name}」をクリア",
            })],
            SecondBeforeNextAccess = -1,
        };
    }

    static void Open(Stage stage, Action show) => TrialStage.Open(stage, () =>
    {
        TimeManager.CreateObject();
        GlobalDataManager.CreateObject();
        MessageManager.CreateObject();
        // Must come before show(), since Field asks the scheduler which room is open.
        DungeonScheduler.I.SetMasterData(new ServerTables().DungeonSchedule);
        var (ui, kit) = (UIManager.I, stage.Kit);
        ui.PanelDabpad!.Object.Active = false;
        ui.SetupLoading(LoadingScreen.Loading(kit).Object, CoverScreens.Transition(kit).Object, CoverScreens.TapReaction(kit).Object);
        ui.SetupGlobalMenu(MenuScreen.GlobalMenu(kit).Object);
        show();
    });
}
