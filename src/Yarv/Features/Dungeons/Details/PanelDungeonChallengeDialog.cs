/*
 * Shows what a dungeon costs beside what the player owns, and hands a yes or no to the caller. Ask
 * has Setup fill the panel and fold its parts, then waits on it while the open tween unfolds them.
 * Both buttons end in Answer, which tells the caller before it closes the panel.
 */
using System;
using System.Collections;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Asks whether the player gives what a dungeon costs. Who hasn't enough can only read it.</summary>
[Template("Dungeon/PanelDungeonChallengeDialog")]
public sealed class PanelDungeonChallengeDialog : PanelBase
{
    const double StepTime = 0.15;
    const double BackdropTime = 0.3;

    [Stored] public RectTransform MainPanel;
    [Stored] public BlurredStage Backdrop;
    [Stored] public Label DungeonName;
    [Stored] public Label ChallengeMessage;
    [Stored] public RectTransform TargetItemRoot;
    [Stored] public MaterialIcon MaterialIcon;

    /// <summary>Yes and no.</summary>
    [Stored] public RectTransform ChallengeButtonRoot;

    /// <summary>Only the way back.</summary>
    [Stored] public RectTransform NotChallengeButtonRoot;

    Action<bool>? onAnswer;

    /// <param name="onAnswer">Isn't called when the dialog goes without an answer.</param>
    public static IEnumerator Ask(MasterDungeon dungeon, Action<bool> onAnswer) =>
        UIManager.I.PreparePanel<PanelDungeonChallengeDialog>(panel => panel.Setup(dungeon, onAnswer))
            .HoldUntilOpened(InputManager.I.Lock(typeof(PanelDungeonChallengeDialog))).Attend();

    public void OnClickYesButton() => Answer(true);

    public void OnClickNoButton() => Answer(false);

    /// <summary>
    /// The backdrop is inserted at 0, so its 0.3 seconds run beside the two steps of 0.15 and all
    /// end together.
    /// </summary>
    protected override Tween CreateOpenTween() => new TweenSequence()
        .Append(MainPanel.ScaleTo(1, StepTime))
        .Append(TargetItemRoot.ScaleTo(1, StepTime))
        .Insert(0, Backdrop.Picture.FadeTo(1, BackdropTime));

    protected override Tween CreateCloseTween() => new TweenSequence()
        .Append(MainPanel.ScaleTo(0, StepTime))
        .Join(Backdrop.Picture.FadeTo(0, StepTime));

    static string GetChallengeMessage(bool isChallengeRight) => isChallengeRight
        ? "以下のアイテムを消費して\nダンジョンに挑戦しますか？"
        : "<color=red>必要なアイテムが足りないため\nダンジョンに挑戦できません</color>";

    IEnumerator Setup(MasterDungeon dungeon, Action<bool> onAnswer)
    {
        this.onAnswer = onAnswer;
        var id = dungeon.ReqItemId;
        // The item carries the amount owned, not the price: item.Amount is what the player has,
        // ReqItemNum what he needs. MaterialIcon compares them, so its Setup has to come before
        // IsEnough is read.
        var item = ItemRules.CreateGeneralItem(id, GlobalDataManager.I.ItemManager.GetAmountItem(id));
        MaterialIcon.Setup(item, dungeon.ReqItemNum, item.Amount, item => PanelItemDetail.Show(this, item));
        (DungeonName.Text, ChallengeMessage.Text) = (dungeon.Name, GetChallengeMessage(MaterialIcon.IsEnough));
        (ChallengeButtonRoot.Object.Active, NotChallengeButtonRoot.Object.Active) = (MaterialIcon.IsEnough, !MaterialIcon.IsEnough);
        // The open tween scales to 1 from whatever is set here; without these values nothing would
        // be seen to unfold.
        MainPanel.LocalScale = Vector3.Zero;
        TargetItemRoot.LocalScale = new Vector3(0, 1, 1);
        return Backdrop.Capture();
    }

    void Answer(bool isYes)
    {
        // Clicks count only while the panel is opened.
        if (!IsOpened)
            return;
        // The caller goes on once the dialog has gone and then reads the answer, so it is told
        // before Close.
        onAnswer?.Invoke(isYes);
        Close();
    }
}
