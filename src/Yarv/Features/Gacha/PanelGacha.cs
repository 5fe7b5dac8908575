using System;
using System.Collections;
using System.Collections.Generic;
using System.Globalization;
using System.Linq;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The school's machines: what they hold, what a turn costs, and what came out.</summary>
public sealed class PanelGacha : PanelSceneBase
{
    const string TemplateName = "Gacha/PanelGacha";
    const string ResultSound = "se_00000062";

    [Stored] public Label GoldText;
    [Stored] public Label TicketText;
    [Stored] public ScrollView GachaScrollRect;
    [Stored] public GachaCard GachaCardBase;

    /// <summary>Shown when there is no machine.</summary>
    [Stored] public Label MessageText;
    [Stored] public GachaResults Results;

    readonly GachaPurse purse = new();
    readonly List<GachaCard> cards = [];
    ModelGachaButton? lastDraw;

    protected override SchoolSceneState SceneState => SchoolSceneState.Gacha;

    public static void OpenGachaPanel() => OpenPanel<PanelGacha>(TemplateName);

    public void OnClickGacha(GachaDrawButton button) => Ask(button.Model);

    /// <summary>The same draw once more.</summary>
    public void OnClickRetry()
    {
        if (lastDraw is { } draw)
            Ask(draw);
    }

    public void OnClickCloseResults()
    {
        if (InputLocker.IsLocked)
            return;
        Results.Close();
        SetupGlobalMenu();
    }

    /// <summary>Shows the chances.</summary>
    public void OnClickDetail()
    {
        if (InputLocker.IsLocked || !MasterDataManager.I.MasterWebviewUrls.TryGetValue(WebviewType.GachaItemList, out var page))
            return;
        var input = InputLocker.Hold(this);
        UIManager.I.CreateWebPage(page.Url, true, page.Type, () =>
        {
            input.Dispose();
            if (this != null)
                PutMedalsFirst();
        });
    }

    public override void OnPressBackKey()
    {
        if (Results.IsOpen)
            OnClickCloseResults();
        else
            base.OnPressBackKey();
    }

    protected override void SetupProcess(Action onComplete)
    {
        Results.Close();
        Run(Prepare(onComplete));
    }

    static string Text(MessageKey key, params object[] args) => MessageManager.I.Get(key, args);

    IEnumerator Prepare(Action onComplete)
    {
        var payment = NetworkManager.Request(new GachaTopApi());
        var medal = NetworkManager.Request(new MedalGachaTopApi());
        yield return new IWaitable[] { Run(WaitWhileFading()), Run(payment), Run(medal) }.ToTaskSet();

        List<ModelGacha> machines = [];
        if (payment.Response is { } paid)
        {
            purse.Take(paid.Gold, paid.GachaTicketList);
            machines.AddRange(paid.GachaList.Select(static gacha => new ModelGacha(gacha)));
            MessageText.Text = paid.Message;
        }

        if (medal.Response is { } medals)
        {
            purse.Take(medals.UserMedalList);
            machines.AddRange(medals.MedalGachaList.Select(static gacha => new ModelGacha(gacha)));
        }

        MessageText.Object.Active = machines.Count == 0;
        yield return machines.SelectMany(AddCard).ToList().ToTaskSet();
        PutMedalsFirst();
        ShowPurse();
        onComplete();
    }

    /// <summary>If a page has led the player to the medals.</summary>
    void PutMedalsFirst()
    {
        var data = GlobalDataManager.I;
        if (data.IsMedalGachaMode)
        {
            foreach (var card in cards)
                if (card.IsMedalMode)
                    card.Transform.SiblingIndex = 0;
            GachaScrollRect.Normalized = new(0, 1);
        }

        (data.IsMedalGachaMode, data.IsMedalGachaOnly) = (false, false);
    }

    IEnumerable<IWaitable> AddCard(ModelGacha gacha)
    {
        var card = Instantiate(GachaCardBase, GachaScrollRect.Content);
        card.Object.Active = true;
        cards.Add(card);
        return card.Setup(gacha);
    }

    void ShowPurse()
    {
        GoldText.Text = UserManager.I.Gold.ToString("#,0", CultureInfo.InvariantCulture);
        TicketText.Text = purse.TicketCount.ToString("#,0", CultureInfo.InvariantCulture);
    }

    void Ask(ModelGachaButton button)
    {
        if (InputLocker.IsLocked || IsLeaving)
            return;
        var medalName = button.IsMedalMode ? MessageManager.GetPlainName(button.TicketId) : "";
        if (purse.CountFor(button) < button.NeedNum)
        {
            var lack = button.IsMedalMode ? Text(MessageKey.MEDALGACHA_NOTENOUGH_ITEM, medalName)
                : button.IsForGold ? Text(MessageKey.REVIVE_SHORT_GOLD)
                : Text(MessageKey.GACHA_NOTENOUGH_TICKET);
            UIManager.I.OpenDialog(lack, DialogType.Yes);
            return;
        }

        var question = button.IsMedalMode ? Text(MessageKey.MEDALGACHA_CONFIRM_ITEM, medalName, button.NeedNum)
            : Text(button.IsForGold ? MessageKey.GACHA_CONFIRM : MessageKey.GACHA_CONFIRM_TICKET, button.NeedNum);
        UIManager.I.OpenDialog(question, button.IsForGold ? DialogType.YesNoWithGold : DialogType.YesNo, () =>
        {
            if (this != null && !InputLocker.IsLocked && !IsLeaving)
                Run(Draw(button));
        }, useJewel: button.NeedNum);
    }

    IEnumerator Draw(ModelGachaButton button)
    {
        using var input = InputLocker.Hold(this);
        List<ModelGachaResultItem> results = [];
        yield return button.IsMedalMode ? DrawForMedals(button, results) : DrawForPayment(button, results);
        ShowPurse();
        if (results.Count == 0)
            yield break;        // the player has read why
        lastDraw = button;
        if (UIManager.I.PanelGlobalMenu is var menu && menu != null)
            menu.Close();
        SoundManager.I.PlayOnce(SoundType.SE, ResultSound);
        yield return Results.Show(results);
    }

    IEnumerator DrawForPayment(ModelGachaButton button, List<ModelGachaResultItem> results)
    {
        var request = NetworkManager.Request(new GachaDrawApi
        {
            Param = { Id = button.GachaId, CurrentGold = UserManager.I.Gold, CurrentTicket = purse.TicketCount, Token = NewToken() },
        });
        yield return request;
        if (request.Response is not { } response)
            yield break;
        purse.Take(response.Gold, response.GachaTicketList);
        results.AddRange(response.ResultItemList.Select(static prize => new ModelGachaResultItem(prize, null)));
    }

    IEnumerator DrawForMedals(ModelGachaButton button, List<ModelGachaResultItem> results)
    {
        var request = NetworkManager.Request(new MedalGachaDrawApi { Param = { Id = button.GachaId, Token = NewToken() } });
        yield return request;
        if (request.Response is not { } response)
            yield break;
        purse.Take(response.UserMedal);
        results.AddRange(response.ResultItemList.Select(static prize => new ModelGachaResultItem(null, prize)));
    }

    static string NewToken() => Clock.Frame.ToString("x8", CultureInfo.InvariantCulture);
}
