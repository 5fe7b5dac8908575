/*
 * Fills the balloon from a list item, places it above that item and unfolds it; closing fades it
 * out and then switches it off. The panel of titles reads Shown to learn whether a title is
 * explained and IsAnimation to refuse taps, so both must stay in step with the tween in move.
 */
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The balloon over a title: what has to be done for it, and how far the player has got.</summary>
public sealed class HonoraryTitleDescription : Component
{
    const double OpenTime = 0.2;

    /// <summary>Between a title and the balloon, in canvas units.</summary>
    const float Offset = 28;

    [Stored] public AlphaGroup MyCanvasGroup;
    [Stored] public Label Message;
    [Stored] public Label ProgressMessage;
    [Stored] public Image ProgressFillGauge;

    /// <summary>Points at the title.</summary>
    [Stored] public RectTransform ThornTransform;

    Tween? move;

    /// <summary>It opens or closes, and minds no taps.</summary>
    public bool IsAnimation => move is { Playing: true };

    /// <summary>Null while the balloon is closed.</summary>
    public HonoraryTitleListItem? Shown { get; private set; }

    public void SetUp(HonoraryTitleListItem item)
    {
        // Without a mission or a status nothing changes: Shown stays as it was and no tween
        // starts.
        if (item.MyMasterHonoraryTitleData is not { MasterMissions: [{ } mission, ..] } || item.MyUserMissionStatus is not { } status)
            return;
        Shown = item;
        Message.Text = mission.Title.Replace("{0}", $"{mission.NeedNum}");
        var progress = status.UserMissionGroup.ChildUserMissions is [{ } own, ..] ? own.Progress : 0;
        // A locked title with a predecessor shows an empty gauge, whatever progress it has.
        if (status.UserMissionGroup.Status == UserMissionStatus.Lock && item.PrevMasterData is { } before)
            (ProgressMessage.Text, ProgressFillGauge.FillAmount) =
                ($"<color=#FF0000>【称号】</color><color=#FF0000>{before.Name}</color>を獲得すると挑戦できます", 0);
        else if (progress < mission.NeedNum)
            (ProgressMessage.Text, ProgressFillGauge.FillAmount) = ($"{progress:#,0}/{mission.NeedNum:#,0}", (float)progress / mission.NeedNum);
        else
            (ProgressMessage.Text, ProgressFillGauge.FillAmount) = ("達成度： <color=#FF0000>達成済み</color>", 1);

        Object.Active = true;
        var title = (RectTransform)item.Transform;
        // Middle of the title's upper edge, in the space of the balloon's parent. At (120, 300)
        // the balloon goes to (0, 328) and only the thorn moves sideways, to 120.
        var place = Transform.Parent!.InversePoint(title.Point(new Vector3(title.Rect.Centre.X, title.Rect.Top, 0)));
        Transform.LocalPosition = new Vector3(0, place.Y + Offset, 0);
        ThornTransform.LocalPosition = ThornTransform.LocalPosition with { X = place.X };
        MyCanvasGroup.Alpha = 0;
        move = new TweenSequence()
            .Append(Transform.ScaleTo(1, OpenTime).From(new Vector3(0, 1, 1)).Ease(Ease.OutQuad))
            .Join(MyCanvasGroup.FadeTo(1, OpenTime));
    }

    public void CloseBalloon()
    {
        // Cleared at once, while IsAnimation holds until the fade ends.
        Shown = null;
        move = MyCanvasGroup.FadeTo(0, OpenTime).OnComplete(() => Object.Active = false);
    }
}
