using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Unfolds for some seconds and tells what a quest asks for.</summary>
public sealed class QuestNaviInfomation : Component
{
    const float Time = 0.2f;
    const double ReadingTime = 5;

    /// <summary>Lessons have told of rides.</summary>
    const int TravelUnlocked = 110;

    [Stored] public RectTransform Root;
    [Stored] public Image IconFrameImage;
    [Stored] public Image IconImage;
    [Stored] public Label QuestName;
    [Stored] public Label HintMessage;

    /// <summary>Shown when nothing of the quest is near.</summary>
    [Stored] public Image NotFoundMarkImage;

    /// <summary>Holds the buttons.</summary>
    [Stored] public RectTransform InfoButtonRoot;

    /// <summary>The ride to where the quest goes on. The card on the map has none.</summary>
    [Stored] public SceneObject? TaxiButton;

    /// <summary>In its place where no ride saves any way. A tap tells why.</summary>
    [Stored] public SceneObject? WalkButton;

    /// <summary>Gives way as long as this lies over it.</summary>
    [Stored] public SceneObject? IngameTaxiButton;

    TweenSequence? animationTween;
    bool isNotFound;
    NaviData? naviData;

    /// <summary>The one that is shown, or was last.</summary>
    public UserOpenQuest? UserOpenQuest { get; private set; }

    /// <summary>One that is open folds up first.</summary>
    /// <param name="naviData">That of another province, if the player looks at that one.</param>
    public void Open(UserOpenQuest quest, bool isNotFound, NaviData? naviData = null)
    {
        (UserOpenQuest, this.isNotFound, this.naviData) = (quest, isNotFound, naviData);
        animationTween?.Kill();
        ShowBelow(false);
        animationTween = new TweenSequence()
            .Append(Root.ScaleTo(Axis.Y, 0, Root.LocalScale.Y * Time))
            .Callback(() => Fill(quest))
            .Append(Root.ScaleTo(Axis.Y, 1, Time));
        if (EventManager.I.PlayingEventId != QuestManager.QuestFastTravelEventId)       // a lesson, which shows the button
            animationTween.Interval(ReadingTime).Append(Root.ScaleTo(Axis.Y, 0, Time)).Callback(() => ShowBelow(true));
        animationTween.On(this);
    }

    /// <summary>The quest has gone on while the player may be reading of it.</summary>
    public void Renew(UserOpenQuest quest)
    {
        if (quest == UserOpenQuest && Root.LocalScale.Y > 0)
            Fill(quest);
    }

    protected override void OnCreated() => Root.LocalScale = new Vector3(1, 0, 1);

    void ShowBelow(bool isShown)
    {
        if (IngameTaxiButton != null)
            IngameTaxiButton.Active = isShown;
    }

    void Fill(UserOpenQuest quest)
    {
        NotFoundMarkImage.Enabled = isNotFound;
        QuestName.Text = QuestHints.GetTitle(quest);
        var progress = QuestHints.GetProgressText(quest, isNotFound);
        HintMessage.Text = QuestHints.GetMessage(quest, isNotFound, naviData) + (progress.Length > 0 ? "\n" + progress : "");
        if (QuestManager.Navigation() is not { } navigation)
            return;
        (IconFrameImage.Sprite, IconImage.Sprite) = (navigation.GetCursorIconFrame(quest), navigation.GetCursorIcon(quest));
        if (TaxiButton == null || WalkButton == null)
            return;
        var isRide = GlobalDataManager.I.QuestManager.SavesWay(quest);
        var hasGoal = UserManager.I.MyUserModel is { TutorialStatus: >= TravelUnlocked } && navigation.GoalOf(quest.QuestId) is not null;
        (TaxiButton.Active, WalkButton.Active) = (hasGoal && isRide, hasGoal && !isRide);
    }
}
