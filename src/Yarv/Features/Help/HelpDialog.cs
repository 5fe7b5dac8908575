using System;
using System.Collections;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Explains a part of the game on a few pages. The player's character waits meanwhile.</summary>
[Template("PanelHelpDialog")]
public sealed class HelpDialog : PanelBase
{
    static readonly Color Held = new(0.5f, 0.5f, 0.5f);

    /// <summary>Gets the pages, one below the other.</summary>
    [Stored] public RectTransform PageContentParent;

    [Stored] public Graphic BgMask;
    [Stored] public RectTransform DialogRoot;
    [Stored] public YarvButton CloseButton;

    readonly AssetHolder<HelpDataList> index = new();
    readonly AssetHolder<HelpPageContent> pageWindowObj = new();
    float delayCloseTime;
    float highest;
    IBattleScene? waitingField;

    /// <summary>A dialog for an unknown key has no pages.</summary>
    /// <param name="onClose">Runs when the dialog has closed, or if it couldn't be shown.</param>
    /// <param name="delayCloseTime">Seconds for which the player has to look at it.</param>
    public static PanelVisit<HelpDialog> OpenDialog(string helpKey, Action? onClose = null, float delayCloseTime = 0) =>
        UIManager.I.PreparePanel<HelpDialog>(dialog => dialog.SetUp(helpKey, delayCloseTime)).OnEnded(() => onClose?.Invoke());

    public void OnClickCloseButton() => Close();

    public override void OnPressBackKey()
    {
        if (CloseButton.Enabled)
            Close();
    }

    protected override void OnStartOpen()
    {
        waitingField = IBattleScene.Running;
        waitingField?.StartEvent();
    }

    protected override Tween CreateOpenTween() => new TweenSequence()
        .Append(BgMask.FadeTo(0.5f, 0.2))
        .Join(DialogRoot.ScaleTo(1, 0.2).Ease(Ease.OutBack));

    protected override void OnCompleteOpenTween()
    {
        if (delayCloseTime <= 0)
            return;
        var release = new TweenSequence().Interval(delayCloseTime);
        foreach (var part in HeldParts())
            release.Insert(delayCloseTime, part.ColourTo(Color.White, 0.25));
        release.Callback(() => CloseButton.Enabled = true).On(this);
    }

    protected override void OnStartClose(bool isAllClose) => EndEvent();

    protected override void OnDestroyed()
    {
        EndEvent();
        index.Release();
        pageWindowObj.Release();
        base.OnDestroyed();
    }

    /// <summary>Loads the pages; each shows as soon as it is complete.</summary>
    IEnumerator SetUp(string helpKey, float delay)
    {
        delayCloseTime = delay;
        if (delay > 0)
        {
            CloseButton.Enabled = false;
            foreach (var part in HeldParts())
                part.Colour = Held;
        }

        BgMask.Colour = BgMask.Colour with { A = 0 };
        DialogRoot.LocalScale = Vector3.Zero;
        highest = DialogRoot.Rect.Height;
        yield return index.Load(AssetPath.Help.HelpIndex);
        yield return pageWindowObj.LoadUITemplate("Help/HelpInformation");
        if (index.HasAsset && pageWindowObj.HasAsset)
            foreach (var data in index.Asset!.PagesOf(helpKey))
                AddPage(data);
    }

    void AddPage(HelpFileData data)
    {
        var page = Instantiate(pageWindowObj.Asset!, PageContentParent);
        page.Object.Active = false;
        page.SetUp(data, () =>
        {
            if (page == null)
                return;
            page.Object.Active = true;
            FitWindow();
        });
    }

    /// <summary>The window is as high as its pages. Those that are higher than the template scroll.</summary>
    void FitWindow()
    {
        Layout.RebuildNow(PageContentParent);
        var frame = DialogRoot.Rect.Height - ((RectTransform)PageContentParent.Parent!).Rect.Height;
        DialogRoot.SizeDelta = DialogRoot.SizeDelta with { Y = MathF.Min(frame + PageContentParent.Rect.Height, highest) };
    }

    void EndEvent()
    {
        waitingField?.EndEvent();
        waitingField = null;
    }

    Graphic[] HeldParts() => Array.FindAll<Graphic?>([CloseButton.ButtonBg, CloseButton.ButtonStyledText], part => part != null)!;
}
