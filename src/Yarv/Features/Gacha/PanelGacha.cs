using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The stall of the ふくびき: a page for each machine, and what the player has for them. Its place does what is asked here.</summary>
[Template("Gacha/PanelGacha")]
public sealed class PanelGacha : PanelSceneBase
{
    const double CountTime = 0.5;

    /// <summary>Beside the screen.</summary>
    static readonly Vector2 Aside = new(2000, 0);

    /// <summary>The small stage at rest.</summary>
    [Stored] public RawImage BgImage;

    /// <summary>All but the stage. It goes while other screens lie before it.</summary>
    [Stored] public AlphaGroup RootCanvasGroup;

    /// <summary>Hangs in the place of the way to the medals while there is no event.</summary>
    [Stored] public SceneObject DecoImage;

    [Stored] public SceneObject GotoMedalButton;
    [Stored] public SceneObject GotoGachaButton;
    [Stored] public SceneObject JewelView;
    [Stored] public SceneObject TicketView;
    [Stored] public StoredValueDisplay JewelText;
    [Stored] public StoredValueDisplay TicketText;
    [Stored] public RectTransform ContentRoot;
    [Stored] public GachaPage GachaPageBase;

    /// <summary>What the law wants to be said, below all machines that take gold.</summary>
    [Stored] public RectTransform ContractPage;

    /// <summary>Shown when there is no machine.</summary>
    [Stored] public SceneObject MessageRoot;

    [Stored] public Label MessageText;
    [Stored] public SceneObject GachaFooter;

    /// <summary>Has its own way out, as there is no menu.</summary>
    [Stored] public SceneObject MedalFooter;

    readonly List<GachaPage> gachaPages = [];

    /// <summary>The place that the screen belongs to.</summary>
    public SchoolSceneManagerStateGacha State { get; set; } = null!;

    protected override SchoolSceneState SceneState => SchoolSceneState.Gacha;

    /// <param name="isModeChange">The other kind of machines takes the place of those that are there.</param>
    /// <param name="isMedalOnly">There is no way to the others.</param>
    public IEnumerator Setup(ModelGachaTopApiResponse response, bool isModeChange, bool isMedalOnly)
    {
        if (isModeChange)
            RemovePages();
        else if (!isMedalOnly)
            SetupGlobalMenu();
        (GachaFooter.Active, MedalFooter.Active) = (!isMedalOnly, isMedalOnly);
        yield return AddPages(response);

        var isPaid = !response.IsMedalMode && !isMedalOnly;
        ContractPage.SiblingIndex = int.MaxValue;
        ContractPage.Object.Active = response is { GachaList.Count: > 0, IsMedalMode: false };
        MessageRoot.Active = response.GachaList.Count == 0;
        MessageText.Text = response.Message;
        var hasEvent = GlobalDataManager.I.BannerInfoList is { Count: > 0 };
        (DecoImage.Active, GotoMedalButton.Active) = (isPaid && !hasEvent, isPaid && hasEvent);
        GotoGachaButton.Active = !isPaid && !isMedalOnly;
        JewelView.Active = TicketView.Active = isPaid;
        if (isPaid)
            UpdateJewelAndTicket(response.GachaTicketList.Count, 0);
        else
            foreach (var medal in response.UserMedalList)
                UpdateMedalCount(medal, 0);
        MoveDisplayArea(true);
    }

    /// <summary>Lets all that a screen before this one doesn't cover come or go.</summary>
    public void SetActiveNonUI(bool active, double duration)
    {
        foreach (var page in gachaPages)
            page.SetActiveNonUI(active, duration);
    }

    /// <summary>Without it the pages stand beside the screen.</summary>
    public void MoveDisplayArea(bool bDisplay) => ContentRoot.AnchoredPosition = bDisplay ? default : Aside;

    public void UpdateJewelAndTicket(int ticketCount, double duration)
    {
        JewelText.StartCount(UserManager.I.Gold, duration);
        TicketText.StartCount(ticketCount, duration);
    }

    public void UpdateMedalCount(UserMedal userMedal, double duration)
    {
        foreach (var page in gachaPages)
            page.UpdateMedalCount(userMedal, duration);
    }

    public void OnClickGotoMedal() => State.OnClickGotoMedal();

    public void OnClickGotoGacha() => State.OnClickGotoGacha();

    public void OnClickTicket() => State.OnClickTicket();

    public void OnClickJewel() => State.OnClickJewel();

    public void OnClickTermsOfServiceLink() => State.OpenPage(WebviewType.GoldTerms);

    public void OnClickMarkBasedOnSpecificTradeLink() => State.OpenPage(WebviewType.CommercialTransactions);

    public void OnClickNotationIsBasedOnTheFundSettlementLawArticle13Link() => State.OpenPage(WebviewType.PaymentLaw);

    public void OnClickClose() => OnClickMove(SchoolSceneState.Schoolyard);

    /// <summary>Also while its input is locked: nobody else may take the key then.</summary>
    public override bool CheckBackKeyReact() => true;

    public override void OnPressBackKey()
    {
        if (!InputLocker.IsLocked)
            base.OnPressBackKey();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        GachaPageBase.Object.Active = false;
        NativeReceiver.I.OnPaymentsReprocessingFinishedAction += UpdateJewelCount;
    }

    public override void DestroyPanel()
    {
        RemovePages();
        base.DestroyPanel();
    }

    protected override IEnumerator OnChangeScene(SchoolSceneState state)
    {
        InputLocker.Lock();     // for good
        return base.OnChangeScene(state);
    }

    protected override void OnDestroyed()
    {
        RestoreGlobalMenu();
        if (NativeReceiver.IsValid)
            NativeReceiver.I.OnPaymentsReprocessingFinishedAction -= UpdateJewelCount;
        base.OnDestroyed();
    }

    void UpdateJewelCount() => JewelText.StartCount(UserManager.I.Gold, CountTime);

    void RemovePages()
    {
        foreach (var page in gachaPages)
        {
            page.PickupItem.DestroyCharacter();
            Destroy(page.Object);
        }

        gachaPages.Clear();
    }

    IEnumerator AddPages(ModelGachaTopApiResponse response)
    {
        foreach (var gacha in response.GachaList)
        {
            if (gacha.PickUpItemList.Count == 0 || gacha.GachaButtonList.Count == 0)
                continue;       // there is nothing to show, or no way to turn it
            var page = Instantiate(GachaPageBase, ContentRoot);
            page.Object.Active = true;
            gachaPages.Add(page);
            yield return page.Setup(gacha, State);
        }
    }
}
