/*
 * Sets up the school scene with its draw machines and answers its web calls from sample data.
 * Machines and Prizes return functions that do nothing until a stage is handed in. Both go through
 * Open, which creates the managers, registers the answers, fills the UI and starts the school in
 * its gacha state. Follow then waits for the gacha panel and runs the given step on the current
 * state. ShowContents, Ask and DrawEleven have the shape of such a step, so they can be passed to
 * Machines.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Yarv;
using Yarv.SampleWorld;
using Yarv.WebAPI.Model;

namespace Viewer;

/// <summary>The school's place with the machines, with answers like those of the servers.</summary>
static class GachaExhibits
{
    const int Ticket = 108000001;
    const int Medal = 201000101;

    static readonly DateTime Always = new(2035, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    /// <param name="then">Runs when the machines are there.</param>
    public static Action<Stage> Machines(Action<SchoolSceneManagerStateGacha>? then = null) => Open(SampleGachas(), then);

    /// <summary>A machine that boasts of one prize of each kind.</summary>
    public static Action<Stage> Prizes(int first)
    {
        var tables = new MasterTables();
        // The category is matched to the prize type by name, and a name unknown to
        // MedalGachaItemType throws. Rarity runs 1, 2, 3, 4 and starts again, so the nine things
        // get 1 to 4 twice and then 1.
        var prizes = Things(tables).Select(static (item, i) => new MedalGachaItem
        {
            Type = Enum.Parse<MedalGachaItemType>(item.Category.ToString()), Rarity = 1 + i % 4, Item = item,
        }).ToList();
        // The pick-up list is the prize list turned by first: with 2 it shows the prizes 2 to 8
        // and then 0 and 1. A value below 0 or above the number of prizes throws.
        var machine = new MedalGacha
        {
            Id = 1, Name = "なんでも", HeaderImgId = 2, BackGroundImgId = 2, Description = "", NewsUrl = "", EndAt = Always, ItemList = prizes,
            PickUpItemList = [.. prizes[first..], .. prizes[..first]],
            GachaButtonList = [new() { MedalGachaId = 201, Name = "1回", DrawCount = 1, ItemId = Medal, NeedNum = 3, ButtonImgId = 4 }],
        };
        // An ordinary machine stays in front, since the draw answer takes its prizes from the
        // first one. The step to the medal side runs once the gacha panel is open.
        return Open([SampleGachas()[0], new() { MedalGacha = machine }], static state => state.OnClickGotoMedal());
    }

    /// <summary>Shows all that the first machine holds.</summary>
    public static void ShowContents(SchoolSceneManagerStateGacha state) => state.OnClickContent(First);

    /// <summary>Asks before eleven turns.</summary>
    public static void Ask(SchoolSceneManagerStateGacha state) => state.OnClickGacha(First.GachaButtonList[1]);

    /// <summary>Turns eleven times and leaves the show out.</summary>
    public static void DrawEleven(SchoolSceneManagerStateGacha state)
    {
        // Ask comes first because Hurry waits for the confirmation that it brings up.
        Ask(state);
        UIManager.I.Run(Hurry());
    }

    /// <summary>
    /// Builds a new model from new tables at each read, so changes made to one result do not show
    /// in the next.
    /// </summary>
    static ModelGacha First => new(SampleGachas()[0].Gacha, null);

    static List<Yarv.Servers.WorldGacha> SampleGachas() => new ServerTables().Gacha;

    /// <summary>
    /// Equipment and recipe are searched by their properties, and First throws if no row fits. The
    /// order matters: it decides the rarity of each prize and where Prizes cuts its list.
    /// </summary>
    static IEnumerable<GeneralItem> Things(MasterTables tables) =>
    [
        ItemIds.Amount(tables.Equipment.First(static row => row.ElementType == ElementType.Water).Id),
        ItemIds.Amount(tables.Equipment.First(static row => row.Type == ItemSubCategory.Body && row.BaseParams?.Def > 0).Id),
        ItemIds.Amount(tables.Equipment.First(static row => row.Type == ItemSubCategory.Head && row.BaseParams?.Def > 0).Id),
        ItemIds.Amount(tables.Food[0].Id, 3),
        ItemIds.Amount(tables.Item[2].Id, 5),
        ItemIds.Amount(Ticket, 2),
        ItemIds.Amount(tables.Stamp[0].Id),
        ItemIds.Amount(tables.Core[0].Id),
        ItemIds.Amount(tables.Recipe.First(static row => row.CraftItemCategory == ItemCategory.Equipment).Id, 2),
    ];

    static Action<Stage> Open(List<Yarv.Servers.WorldGacha> rows, Action<SchoolSceneManagerStateGacha>? then) => stage => TrialStage.Open(stage, () =>
    {
        TimeManager.CreateObject();
        GlobalDataManager.CreateObject();
        NativeReceiver.CreateObject();
        // The answers are in place before the school scene is added, so that its requests find
        // them.
        Answer(rows);
        var (ui, kit) = (UIManager.I, stage.Kit);
        ui.SetupLoading(LoadingScreen.Loading(kit).Object, CoverScreens.Transition(kit).Object, CoverScreens.TapReaction(kit).Object);
        ui.SetupGlobalMenu(MenuScreen.GlobalMenu(kit).Object);
        ui.SetupDialogs(DialogScreen.Dialog(kit).Object);
        ui.PanelDabpad!.Object.Active = false;
        UserManager.I.MyUserModel!.TutorialStatus = 255;
        new SceneObject("school").Add<SchoolSceneManager>().First = SchoolSceneState.Gacha;
        if (then is not null)
            ui.Run(Follow(then));
    });

    static IEnumerator Follow(Action<SchoolSceneManagerStateGacha> then)
    {
        // The pattern fails both for a missing panel and for one that is still opening, so each
        // frame looks again until the panel is really open. There is no time limit.
        while (UIManager.I.FindPanel<PanelGacha>() is not { IsOpened: true })
            yield return null;
        yield return Wait.Seconds(0.5);
        // The cast throws if the school has moved on to another state in the meantime.
        then((SchoolSceneManagerStateGacha)SchoolSceneManager.I.CurrentState!);
    }

    static IEnumerator Hurry()
    {
        while (UIManager.I.FindPanel<PanelGachaConfirm>() is not { IsOpened: true })
            yield return null;
        // The confirmation has to be accepted before the opening show can appear, hence two waits
        // in this order. The show runs for a second before it is skipped.
        UIManager.I.FindPanel<PanelGachaConfirm>()!.OnClickOk();
        while (UIManager.I.FindPanel<PanelDevelopingOpen>() is not { IsOpened: true })
            yield return null;
        yield return Wait.Seconds(1);
        UIManager.I.FindPanel<PanelDevelopingOpen>()!.OnClickSkipButton();
    }

    static void Answer(List<Yarv.Servers.WorldGacha> rows)
    {
        // A row may lack a Gacha or a MedalGacha; OfType drops the nulls.
        var gacha = rows.Select(static row => row.Gacha).OfType<Gacha>().ToList();
        // The times are reckoned once, when the answers are made, so one ticket has days left and
        // the other runs out while one watches.
        List<GachaTicket> tickets =
        [
            new() { Id = 1, TicketId = Ticket, ExpireAt = DateTime.UtcNow.AddDays(6), Memo = "はじめてのプレゼント" },
            new() { Id = 2, TicketId = Ticket, ExpireAt = DateTime.UtcNow.AddSeconds(40), Memo = "ログインボーナス" },
        ];
        // The medal draw gives the first prize of the first medal machine, or nothing if there is
        // none. The counts fit the button in Prizes: 12 medals less 3 leave the 9 of the answer.
        var medals = rows.Select(static row => row.MedalGacha).OfType<MedalGacha>().ToList();
        var prizes = gacha.Count == 0 ? [] : gacha[0].ItemList;
        // Of the eleven results, the last is prize 0 and the others walk the rest in steps of
        // five. With 13 prizes, i = 3 gives 1 + 15 % 12 = 4. The first machine needs at least two
        // prizes, or the remainder has no divisor. Results 1, 5, 9 and 10 are marked as new.
        SampleWeb.Open(
            ("/gacha/top", new GachaTopApiResponse { GachaList = gacha, GachaTicketList = tickets, Gold = 350, Message = "いまは、ふくびきをしていません。" }),
            ("/medal-gacha/top", new MedalGachaTopApiResponse
            {
                MedalGachaList = medals, UserMedalList = [new() { ItemId = Medal, Amount = 12 }],
            }),
            ("/gacha/draw", new GachaDrawApiResponse
            {
                Gold = 50,
                GachaTicketList = tickets,
                ResultItemList = [.. Enumerable.Range(0, 11).Select(i => prizes[i == 10 ? 0 : 1 + i * 5 % (prizes.Count - 1)]).Select(static (prize, i) =>
                    new GachaResultItem { Type = prize.Type, Rarity = prize.Rarity, Item = prize.Item, Job = prize.Job, IsNew = i % 4 == 1 || i == 10 })],
            }),
            ("/medal-gacha/draw", new MedalGachaDrawApiResponse
            {
                ResultItemList = [.. medals.Take(1).Select(static machine => machine.ItemList[0]).Select(static prize =>
                    new MedalGachaResultItem { Type = prize.Type, Rarity = prize.Rarity, Item = prize.Item })],
                UserMedal = new() { ItemId = Medal, Amount = 9 },
            }));
    }
}
