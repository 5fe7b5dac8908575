/*
 * Ties one quest model to its button in the HUD. Setup must run before the first frame or tap,
 * since both read the model. From then on the button polls the quest's state and redraws its icons
 * when that changes, while a tap reopens closed cursors and unfolds the hint panel. Tapping a
 * cursor closes it, and the button bounces once that is done.
 */
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A quest in the HUD. A tap shows the way, and tells what is to be done.</summary>
public sealed class QuestNaviButton : Component
{
    [Stored] public YarvButton Button;
    [Stored] public Image IconFrame;
    [Stored] public Image IconImage;
    [Stored] public LimitTimer LimitTimer;

    QuestState shown;

    public QuestNaviModel Model { get; private set; } = null!;

    public void Setup(QuestNaviModel model)
    {
        Model = model;
        // The model holds one action, so the button set up last gets the cursor taps. Without a
        // tween from CloseCursor there is no bounce.
        model.NaviTapAction = cursor => cursor.CloseCursor(Transform.Position)?.OnComplete(Bounce);
        LimitTimer.Setup(model.Quest.ExpireAt);
    }

    public void OnClick()
    {
        // Only a character known to be in the air stops the tap; with no character it goes on.
        if (LocalPlayer.MainChara() is { IsGround: false })
        {
            PanelBattle.ShowMessageIntheAir();
            return;
        }

        Model.OpenCursor();
        if (LocalPlayer.Hud() is { } hud)
            hud.QuestNaviInfomation.Open(Model.Quest, QuestHints.IsNotFoundQuestTarget(Model));
    }

    /// <summary>Draws the player's eye to the button.</summary>
    /// <param name="delay">In seconds.</param>
    public void CreateEffect(float delay) => NaviCursor.PopUp(Button.TargetTransform!, delay, Bounce);

    protected override void OnFrame()
    {
        // Without a navigation the shown state stays as it was, so the change is tried again on
        // the next frame.
        if (shown == Model.Quest.QuestState || QuestManager.Navigation() is not { } navigation)
            return;
        shown = Model.Quest.QuestState;
        (IconFrame.Sprite, IconImage.Sprite) = (navigation.GetCursorIconFrame(Model.Quest), navigation.GetCursorIcon(Model.Quest));
        Bounce();
    }

    /// <summary>
    /// Grows to 1.2 and returns to 1, in 0.225 seconds altogether.
    /// </summary>
    void Bounce() => new TweenSequence()
        .Append(Button.TargetTransform!.ScaleTo(1.2f, 0.15).Ease(Ease.OutQuad))
        .Append(Button.TargetTransform!.ScaleTo(1, 0.075).Ease(Ease.InQuad))
        .On(this);
}
