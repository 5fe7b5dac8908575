/*
 * Shows a quest's rewards as icons and lets the player leave once they have appeared.
 * SetResultData builds the icons while the panel is prepared and ends when all have reported back.
 * After the opening tween, ShowRewards reveals them, tells about items sent to the present box and
 * then grows the button. The width of that button doubles as the permission to close.
 */
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>What a quest has brought. The rewards appear one after the other, and then the way out.</summary>
[Template("PanelQuestResultContent")]
public sealed class QuestResultContent : PanelDisableInput
{
    const double GrowTime = 0.2;
    const double RewardPause = 0.2;
    const float RowHeight = 126;
    const int RowLength = 4;

    [Stored] public Image BgMask;
    [Stored] public RectTransform DialogRoot;
    [Stored] public QuestHead Head;

    /// <summary>Grows with the rewards.</summary>
    [Stored] public RectTransform Tray;
    [Stored] public RectTransform RewardRoot;
    [Stored] public RectTransform ButtonRoot;

    readonly List<IconButton> icons = [];
    ResultData data = null!;
    /// <summary>
    /// Counts the icons whose setup has called back; SetResultData waits until it reaches
    /// icons.Count.
    /// </summary>
    int arrived;

    /// <summary>Ends when the player has seen it.</summary>
    public static PanelVisit<QuestResultContent> OpenDialog(ResultData data) =>
        UIManager.I.PreparePanel<QuestResultContent>(panel => panel.SetResultData(data));

    public void OnClickCloseButton()
    {
        // The scale is 0 from OnStartOpen until the last step of ShowRewards, so neither the
        // button nor the back key can cut the rewards short.
        if (IsOpened && ButtonRoot.LocalScale.X > 0)
            Close();
    }

    public override void OnPressBackKey() => OnClickCloseButton();

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        DialogRoot.LocalScale = default;
        ButtonRoot.LocalScale = new(0, 1, 1);
        BgMask.Colour = BgMask.Colour.Faded(0);
    }

    protected override Tween CreateOpenTween() => new TweenSequence()
        .Append(DialogRoot.ScaleTo(1, GrowTime).Ease(Ease.OutBack)).Join(BgMask.FadeTo(0.5f, GrowTime)).On(this);

    protected override void OnCompleteOpenTween()
    {
        base.OnCompleteOpenTween();
        Run(ShowRewards());
    }

    protected override Tween CreateCloseTween() => new TweenSequence()
        .Append(DialogRoot.ScaleTo(0, GrowTime)).Join(BgMask.FadeTo(0, GrowTime)).On(this);

    /// <summary>Ends when all icons are there, or can't be had.</summary>
    IEnumerator SetResultData(ResultData result)
    {
        data = result;
        DialogRoot.LocalScale = default;
        Head.Show(data.Master, GlobalDataManager.I.QuestManager.GetMasterScenario(data.Master.ScenarioId));
        // Rounds up: 4 rewards give 7 / 4 = 1 row, 5 give 8 / 4 = 2. The layout already holds one
        // row, so 5 rewards add 126 in height, while none give 0 rows and take 126 away.
        var rows = (data.Rewards.Count + RowLength - 1) / RowLength;
        var more = new Vector2(0, (rows - 1) * RowHeight);
        (DialogRoot.SizeDelta, Tray.SizeDelta) = (DialogRoot.SizeDelta + more, Tray.SizeDelta + more);
        DialogRoot.AnchoredPosition -= more;        // there is no room above
        foreach (var reward in data.Rewards)
            yield return IconButton.CreateIcon(RewardRoot, icon => SetUp(icon, reward));
        while (arrived < icons.Count)
            yield return null;
        foreach (var icon in icons)
            icon.StandbyResultAnimation();
    }

    void SetUp(IconButton icon, GeneralItem reward)
    {
        icons.Add(icon);
        // A box without a matching result is shown like any other reward. Both branches below must
        // count up arrived, or the wait in SetResultData would never end.
        var box = reward.Type == ItemSubCategory.BoxCore ? ContentOf(reward) : null;
        if (box is null)
            icon.SetUpIcon(reward, IconButtonMode.ResultContent, () => arrived++);
        else
            icon.SetUpBoxIcon(reward, box, IconButtonMode.ResultContent, () => arrived++);
        icon.SetClickAction(() => ShowDetail(reward, box));
    }

    /// <summary>
    /// Goes from the box's id to its master core, and from that core's BoxIconId to the first
    /// result that came from such a box; null if either is missing.
    /// </summary>
    RewardBoxResult? ContentOf(GeneralItem box) => MasterDataManager.I.MasterCores.Get(box.Id) is { } core
        ? data.RewardBoxResults.Find(result => result.FromBoxIconId == core.BoxIconId)
        : null;

    void ShowDetail(GeneralItem reward, RewardBoxResult? box)
    {
        // For an opened box the detail is that of the core found in it, with the rarity it came
        // in, not that of the box.
        if (box is not null && MasterDataManager.I.MasterCores.Get(box.CoreId) is { } core)
            PanelItemDetail.Show(this, detail => detail.Setup(core, box.Rarity));
        else
            PanelItemDetail.Show(this, reward);
    }

    IEnumerator ShowRewards()
    {
        var sounds = SoundManager.IsValid ? SoundManager.I.VolumeManager : null;
        sounds?.SetGroupVolume(SoundGroup.Battle, 1);       // that of coins is one of the battle's
        // The finally block gives the group its volume back even if the reveal throws.
        try
        {
            yield return RevealIcons();
        }
        finally
        {
            sounds?.ResetGroupVolume(SoundGroup.Battle);
        }

        // The notice has to be answered before the button grows, so the player can't leave without
        // having seen it.
        if (data.PresentItems.Count > 0)
            yield return new WaitForCallback(done => UIManager.I.OpenDialog(MessageManager.I.GetSendPresentBoxMessage(data.PresentItems), DialogType.Yes, done));
        yield return ButtonRoot.ScaleTo(Axis.X, 1, 0.1);
    }

    IEnumerator RevealIcons()
    {
        var shown = 0;
        foreach (var icon in icons)
        {
            // The next icon starts 0.2 seconds later, whether or not this one is done; the loop
            // below waits for the stragglers.
            icon.PlayResultAnimation(() => shown++);
            yield return Wait.Seconds(RewardPause);
        }

        while (shown < icons.Count)
            yield return null;
    }
}
