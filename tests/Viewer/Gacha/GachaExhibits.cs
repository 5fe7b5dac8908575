using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Yarv;
using Yarv.SampleWorld;
using Yarv.WebAPI.Model;

namespace Viewer;

/// <summary>The machines, with answers like those of the servers.</summary>
static class GachaExhibits
{
    const int ElevenTurns = 102;

    /// <param name="then">Runs when the machines are there.</param>
    public static Action<Stage> Machines(Func<PanelGacha, IEnumerator>? then = null) => stage => TrialStage.Open(stage, () =>
    {
        Answer();
        var (ui, kit) = (UIManager.I, stage.Kit);
        ui.SetupLoading(LoadingScreen.Loading(kit).Object, CoverScreens.Transition(kit).Object, CoverScreens.TapReaction(kit).Object);
        ui.SetupGlobalMenu(MenuScreen.GlobalMenu(kit).Object);
        ui.SetupDialogs(DialogScreen.Dialog(kit).Object);
        ui.PanelDabpad!.Object.Active = false;
        PanelGacha.OpenGachaPanel();
        if (then is not null)
            ui.Run(Follow(then));
    });

    public static IEnumerator DrawEleven(PanelGacha panel)
    {
        List<GachaDrawButton> buttons = [];
        panel.GetAll(Engine.Scope.Children, buttons, activeOnly: true);
        panel.OnClickGacha(buttons.Find(static button => button.Model.GachaId == ElevenTurns)!);
        yield return Wait.Seconds(0.5);
        List<DialogControl> dialogs = [];
        UIManager.I.SystemCanvas.Object.GetAll(Engine.Scope.Children, dialogs, activeOnly: true);
        dialogs[^1].ClickYES();
    }

    static IEnumerator Follow(Func<PanelGacha, IEnumerator> then)
    {
        while (UIManager.I.FindPanel<PanelGacha>() is not { IsOpened: true })
            yield return null;
        yield return Wait.Seconds(0.5);
        yield return then(UIManager.I.FindPanel<PanelGacha>()!);
    }

    static void Answer()
    {
        var rows = new ServerTables().Gacha;
        var gacha = rows.Select(static row => row.Gacha).OfType<Gacha>().ToList();
        var ticket = new GachaTicket { Id = 1, TicketId = 108000001, ExpireAt = DateTime.UtcNow.AddDays(1) };
        var medals = rows.Select(static row => row.MedalGacha).OfType<MedalGacha>().ToList();
        SampleWeb.Open(
            ("/gacha/top", new GachaTopApiResponse { GachaList = gacha, GachaTicketList = [ticket], Gold = 350 }),
            ("/medal-gacha/top", new MedalGachaTopApiResponse { MedalGachaList = medals, UserMedalList = [] }),
            ("/gacha/draw", new GachaDrawApiResponse
            {
                Gold = 50,
                GachaTicketList = [ticket],
                ResultItemList = [.. Enumerable.Range(0, 11).Select(i => gacha[0].ItemList[i * 5 % gacha[0].ItemList.Count]).Select((prize, i) =>
                    new GachaResultItem { Type = prize.Type, Rarity = prize.Rarity, Item = prize.Item, IsNew = i % 4 == 1 })],
            }));
    }
}
