/*
 * Lists the prizes of many capsules in rows, with the total of coins and event medals. Setup
 * builds the rows and hides the parts that will move; when the opening fade is done, ShowRoutine
 * plays the rare prizes in a detail panel, then brings in title, rows, totals and the OK button.
 * ShowDetailRoutine serves both that parade and a tap on a row. isProductionSkip, set by Setup or
 * by the detail's skip button, ends the parade, and InputLocker keeps taps and the back key out
 * meanwhile.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>All that many capsules held. What is rare is shown alone first, and a tap shows any prize again.</summary>
[Template("Developing/PanelDevelopingOpenMultiResult")]
public sealed class PanelDevelopingOpenMultiResult : PanelBase
{
    const double PopTime = 0.25;
    const float TitleStart = -400;

    [Stored] public RectTransform TitleBase;
    [Stored] public RectTransform CoinBase;
    [Stored] public Label CoinAmount;
    [Stored] public Image EventItemBaseImage;
    [Stored] public Label EventItemAmount;

    /// <summary>Is copied for each prize.</summary>
    [Stored] public DevelopingOpenResultItem BaseItem;

    [Stored] public RectTransform OkButton;

    readonly List<DevelopingOpenResultItem> items = [];

    AlphaGroup parentCanvasGroup = null!;
    DevelopingResourceLoader resources = null!;
    List<CoreResult> results = [];
    Action? onReady;

    /// <summary>Nothing is shown alone any more.</summary>
    bool isProductionSkip;

    /// <param name="onReady">Uncovers the screen.</param>
    public IEnumerator Setup(AlphaGroup parent, List<CoreResult> opened, DevelopingResourceLoader loader, bool isSkip, Action onReady)
    {
        (parentCanvasGroup, results, resources, isProductionSkip, this.onReady) = (parent, opened, loader, isSkip, onReady);
        MyCanvasGroup.Alpha = 0;
        BaseItem.Object.Active = false;
        TitleBase.AnchoredPosition = new Vector2(TitleStart, 0);
        CoinBase.LocalScale = EventItemBaseImage.Transform.LocalScale = OkButton.LocalScale = Vector3.Zero;
        // The rows load side by side. MakeRow adds them to items during ConvertAll, so they keep
        // the order of the results whichever load ends first.
        yield return opened.ConvertAll(MakeRow).ToTaskSet();
        CoinAmount.Text = $"{opened.Sum(static result => result.Money + result.ExchangedMoney)}";
        yield return ShowMedals();
    }

    public void OnClickOk() => OnPressBackKey();

    public override void OnPressBackKey()
    {
        // The OK button comes through here too, so neither way closes the panel while a routine
        // holds the input.
        if (!InputLocker.IsLocked)
            base.OnPressBackKey();
    }

    protected override Tween CreateOpenTween() => MyCanvasGroup.FadeTo(1, 0.1);

    protected override void OnCompleteOpenTween()
    {
        base.OnCompleteOpenTween();
        onReady?.Invoke();
        Run(ShowRoutine());
    }

    protected override Tween CreateCloseTween() => MyCanvasGroup.FadeTo(0, 0.3);

    Routine MakeRow(CoreResult result)
    {
        var row = Instantiate(BaseItem, BaseItem.Transform.Parent);
        row.Object.Active = true;
        row.OnClick += () =>
        {
            // A detail holds the lock until its routine ends, so a second tap cannot open another
            // one over it.
            if (!IsClosing && !InputLocker.IsLocked)
                Run(ShowDetailRoutine(result, enableBackButton: true, isSkipButton: false));
        };
        items.Add(row);
        return row.Run(row.Setup(result, resources));
    }

    IEnumerator ShowMedals()
    {
        var medals = results.ConvertAll(DevelopingExtensions.GetEventItem).FindAll(static item => item.Id != 0);
        EventItemBaseImage.Object.Active = medals.Count > 0;
        // The count is tested first because an empty list has no last entry. The last medal gives
        // the picture, while the amounts of all of them are added: 3 and 5 show "8".
        if (medals.Count == 0 || MasterDataManager.I.GetMasterDataItem(medals[^1].Id) is not { } row)
            yield break;
        EventItemAmount.Text = $"{medals.Sum(static item => item.Amount)}";
        yield return resources.LoadEventItemFrame(row.IconId, sprite => EventItemBaseImage.Sprite = sprite);
    }

    IEnumerator ShowRoutine()
    {
        // The lock ends with this block, so rows can be tapped while the coins and the button are
        // still popping up.
        using (InputLocker.Hold(this))
        {
            yield return PlayRareItems();
            yield return TitleBase.AnchorTo(Axis.X, 0, 0.3);
            foreach (var item in items)
            {
                item.Show();
                yield return Wait.Seconds(0.05);
            }
        }

        yield return CoinBase.ScaleTo(1, PopTime).Ease(Ease.OutBack);
        // ShowMedals left this active only if there were medals.
        if (EventItemBaseImage.Object.Active)
            yield return EventItemBaseImage.Transform.ScaleTo(1, PopTime).Ease(Ease.OutBack);
        yield return OkButton.ScaleTo(1, PopTime).Ease(Ease.OutBack);
    }

    /// <summary>The best comes first, one by one.</summary>
    IEnumerator PlayRareItems()
    {
        // FindAll keeps the order of the results; nothing is sorted here. Prizes of grade B and
        // below appear just in the rows.
        var rare = results.FindAll(static result => result.CoreResultRare > CoreResultRare.B);
        foreach (var result in rare)
        {
            if (isProductionSkip)
                yield break;
            // A skip button makes sense only if another rare prize could follow.
            yield return ShowDetailRoutine(result, enableBackButton: false, isSkipButton: rare.Count > 1);
            yield return Wait.Seconds(0.25);
            // The detail's button may have set the flag during the wait. The screen is then
            // uncovered once here, and the test at the top of the loop stops any further prize.
            if (!isProductionSkip)
                continue;
            yield return Wait.Seconds(0.3);
            ScreenTransitionManager.I.Uncover(0.3);
        }
    }

    IEnumerator ShowDetailRoutine(CoreResult result, bool enableBackButton, bool isSkipButton)
    {
        // Held until the iterator ends, including the fade back in. During the parade this lies
        // inside the hold of ShowRoutine.
        using var input = InputLocker.Hold(this);
        yield return UIManager.I.PreparePanel<PanelDevelopingOpen>(detail =>
        {
            detail.OnSkipButtonAction = () => isProductionSkip = true;
            detail.OnCompleteOpen = () =>
            {
                // The list goes out of sight once the detail is open, and the last line of this
                // routine brings it back.
                MyCanvasGroup.FadeTo(0, 0.1);
                detail.OpenCloseSkipButton(isSkipButton);
                detail.Run(detail.PlayDetail(enableBackButton));
            };
            return detail.SetupDetail(resources, parentCanvasGroup, [result]);
        }, this);
        if (resources.HasStage)
            resources.Stage.RequestIdle();
        yield return MyCanvasGroup.FadeTo(1, 0.2);
    }
}
