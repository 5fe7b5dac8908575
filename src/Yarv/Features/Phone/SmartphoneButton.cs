using System.Collections.Generic;
using System.Globalization;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>The phone on the HUD. It rings and shows how many calls wait.</summary>
public sealed class SmartphoneButton : Component
{
    const float CallTime = 5;

    /// <summary>Seconds from one ring to the next.</summary>
    const double RingTime = 4;

    [Stored] public SceneObject LightImage;
    [Stored] public SceneObject BadgeFlame;
    [Stored] public Label BadgeNumText;

    readonly List<int> questIds = [];
    Tween? ringing;

    /// <summary>Quests that wait for the player to answer.</summary>
    public IReadOnlyList<int> QuestIds => questIds;

    /// <summary>It rings.</summary>
    public bool ForceCalling => ringing is { Playing: true };

    /// <summary>Rings if a quest waits.</summary>
    public void StartCall()
    {
        if (questIds.Count > 0)
            PlayCallingEffect(CallTime);
    }

    public void SetCall(int questId)
    {
        if (!questIds.Contains(questId))
            questIds.Add(questId);
        UpdateBadge();
    }

    public void EndCall(int questId)
    {
        if (questIds.Remove(questId))
            StopCallingEffect();
        UpdateBadge();
    }

    /// <summary>Shows how many calls and messages wait.</summary>
    public void UpdateBadge()
    {
        var waiting = questIds.Count + GlobalDataManager.I.QuestManager.EventBadgeCount;
        BadgeFlame.Active = waiting > 0;
        BadgeNumText.Text = waiting.ToString(CultureInfo.InvariantCulture);
    }

    /// <param name="time">Seconds, rounded up to whole rings.</param>
    public void PlayCallingEffect(float time = CallTime)
    {
        StopCallingEffect();
        if (!Object.ActiveInTree)
            return;
        LightImage.Active = true;
        ringing = new TweenSequence()
            .Callback(Ring)
            .Append(Transform.Punch(Placement.Angles, new Vector3(0, 0, 20), 3, 2))
            .Interval(RingTime - 3)
            .Loops((int)System.Math.Ceiling(time / RingTime))
            .On(this)
            .OnComplete(StopCallingEffect);
    }

    public void StopCallingEffect()
    {
        ringing?.Kill();
        ringing = null;
        Transform.LocalAngles = Vector3.Zero;
        LightImage.Active = false;
    }

    protected override void OnCreated()
    {
        LightImage.Active = false;
        UpdateBadge();
    }

    protected override void OnDisabled() => StopCallingEffect();

    static void Ring()
    {
        if (!LocalPlayer.IsInEvent)
            SoundManager.I.PlayOnce(SoundType.SE, "se_00000021");
    }
}
