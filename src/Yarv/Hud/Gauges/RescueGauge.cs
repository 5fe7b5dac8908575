using Engine;
using Yarv.MMO.Room.API;
using Yarv.Proto.Game2room;

namespace Yarv;

/// <summary>How far the rescue of a fallen player is. Between two notices of the room it goes on by itself.</summary>
public sealed class RescueGauge : AttachedGauge
{
    /// <summary>Seconds without a notice after which nobody is helping any more.</summary>
    const double NoticeTimeout = 2;

    /// <summary>Seconds between two of our own notices.</summary>
    const double SendInterval = 1;

    bool isMyUser;
    bool isUpdateGauge;
    double timeleft;
    double sendTimer;

    /// <summary>Milliseconds of rescue, with the part of the running one.</summary>
    double progress;

    public override void SetOwner(BaseObject? owner)
    {
        base.SetOwner(owner);
        Reset();
        Visible = VisibleMode.Never;
        Object.Active = false;
    }

    public void AttachUser(UserBase user, RevivePcNotifyApiResponse notify)
    {
        isUpdateGauge = notify.TimeRemains < notify.TimeRequired;
        isMyUser = ReferenceEquals(user, LocalPlayer.User());
        SetUpGaugeData(notify.TimeRequired - notify.TimeRemains, notify.TimeRequired);
    }

    public void UpdateGaugeRatio(RevivePcNotifyApiResponse notify)
    {
        progress = notify.TimeRequired - notify.TimeRemains;
        timeleft = 0;
        isUpdateGauge = notify.TimeRemains < notify.TimeRequired;
        Object.Active = true;
    }

    public void RemoveGauge() => Cache();

    public override void Cleanup()
    {
        base.Cleanup();
        Reset();
    }

    protected override void OnLateFrame()
    {
        if (Owner == null)
            return;
        base.OnLateFrame();
        timeleft += Clock.Delta;
        if (isMyUser)
            AskRoom();

        if (isUpdateGauge && GaugeNum < GaugeNumMax)
        {
            progress += Clock.Delta * 1000;
            GaugeNum = (int)progress;
        }

        if (timeleft > NoticeTimeout || !isUpdateGauge)
        {
            (progress, GaugeNum) = (0, 0);
            isUpdateGauge = false;
        }

        UpdateGauge();
    }

    void AskRoom()
    {
        sendTimer += Clock.Delta;
        if (sendTimer < SendInterval)
            return;
        sendTimer = 0;
        RevivePcNotify.Send(null);
    }

    void Reset() => (timeleft, progress, GaugeNum) = (0, 0, 0);
}
