using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A quest in the HUD. A tap shows the way, and tells what is to be done.</summary>
public sealed class QuestNaviButton : Component
{
    [Stored] public YarvButton Button;
    [Stored] public Image IconImage;
    [Stored] public LimitTimer LimitTimer;

    /// <summary>For quests to be taken, for those under way, and for those to be reported.</summary>
    [Stored] public Sprite[] StateIcons = [];

    QuestState shown;

    public QuestNaviModel Model { get; private set; } = null!;

    public void Setup(QuestNaviModel model)
    {
        Model = model;
        model.NaviTapAction = cursor => cursor.CloseCursor(Transform.Position)?.OnComplete(Bounce);
        LimitTimer.Setup(model.Quest.ExpireAt);
    }

    public void OnClick()
    {
        if (LocalPlayer.MainChara() is { IsGround: false })
        {
            PanelBattle.ShowMessageIntheAir();
            return;
        }

        Model.OpenCursor();
        if (LocalPlayer.Hud() is { } hud)
            hud.QuestNaviInfomation.Open(Model);
    }

    protected override void OnFrame()
    {
        if (shown == Model.Quest.QuestState)
            return;
        shown = Model.Quest.QuestState;
        IconImage.Sprite = StateIcons[shown switch { QuestState.Acceptable => 0, QuestState.Questing => 1, _ => 2 }];
        Bounce();
    }

    void Bounce() => new TweenSequence()
        .Append(Button.TargetTransform!.ScaleTo(1.2f, 0.15).Ease(Ease.OutQuad))
        .Append(Button.TargetTransform!.ScaleTo(1, 0.075).Ease(Ease.InQuad))
        .On(this);
}
