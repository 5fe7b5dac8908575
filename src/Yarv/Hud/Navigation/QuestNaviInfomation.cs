using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Unfolds for some seconds and tells what a quest asks for.</summary>
public sealed class QuestNaviInfomation : Component
{
    const float Time = 0.2f;
    const double ReadingTime = 5;

    [Stored] public RectTransform Root;
    [Stored] public Label QuestName;
    [Stored] public Label HintMessage;

    /// <summary>Shown when nothing of the quest is near.</summary>
    [Stored] public Image NotFoundMarkImage;

    TweenSequence? animationTween;

    /// <summary>One that is open folds up first.</summary>
    public void Open(QuestNaviModel model)
    {
        animationTween?.Kill();
        animationTween = new TweenSequence()
            .Append(Root.ScaleTo(Axis.Y, 0, Root.LocalScale.Y * Time))
            .Callback(() => Fill(model))
            .Append(Root.ScaleTo(Axis.Y, 1, Time))
            .Interval(ReadingTime)
            .Append(Root.ScaleTo(Axis.Y, 0, Time))
            .On(this);
    }

    protected override void OnCreated() => Root.LocalScale = new Vector3(1, 0, 1);

    void Fill(QuestNaviModel model)
    {
        NotFoundMarkImage.Enabled = QuestHints.IsLost(model);
        QuestName.Text = QuestHints.GetTitle(model);
        var progress = QuestHints.GetProgressText(model);
        HintMessage.Text = QuestHints.GetMessage(model) + (progress.Length > 0 ? "\n" + progress : "");
    }
}
