using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The balloon over a title: what has to be done for it, and how far the player has got.</summary>
public sealed class HonoraryTitleDescription : Component
{
    const double OpenTime = 0.2;

    /// <summary>Between the title and the balloon, in canvas units.</summary>
    const float Offset = 70;

    [Stored] public Label Message;
    [Stored] public Label ProgressMessage;
    [Stored] public Image ProgressFillGauge;

    /// <summary>Points at the title.</summary>
    [Stored] public RectTransform ThornTransform;

    /// <summary>Null while the balloon is closed.</summary>
    public HonoraryTitleListItem? Shown { get; private set; }

    public void SetUp(HonoraryTitleListItem item)
    {
        if (item.MyMasterHonoraryTitleData is not { MasterMissions: [{ } mission, ..] } || item.MyUserMissionStatus is not { } status)
            return;
        Shown = item;
        Message.Text = mission.Title.Replace("{0}", $"{mission.NeedNum}");
        var progress = status.UserMissionGroup.ChildUserMissions is [{ } own, ..] ? own.Progress : 0;
        if (status.UserMissionGroup.Status == UserMissionStatus.Lock && item.PrevMasterData is { } before)
            (ProgressMessage.Text, ProgressFillGauge.FillAmount) = ($"【称号】{before.Name}を獲得すると挑戦できます", 0);
        else if (progress < mission.NeedNum)
            (ProgressMessage.Text, ProgressFillGauge.FillAmount) = ($"{progress:#,0}/{mission.NeedNum:#,0}", (float)progress / mission.NeedNum);
        else
            (ProgressMessage.Text, ProgressFillGauge.FillAmount) = ("達成度： 達成済み", 1);

        Object.Active = true;
        var place = Transform.Parent!.InversePoint(item.Transform.Position);
        Transform.LocalPosition = new Vector3(0, place.Y + Offset, 0);
        ThornTransform.LocalPosition = ThornTransform.LocalPosition with { X = place.X };
        Transform.LocalScale = new Vector3(0, 1, 1);
        Transform.ScaleTo(1, OpenTime).Ease(Ease.OutQuad);
    }

    public void CloseBalloon()
    {
        Shown = null;
        Object.Active = false;
    }
}
