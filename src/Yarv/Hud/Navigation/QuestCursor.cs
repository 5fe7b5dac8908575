using System;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// Leads to what a quest wants, or to some other place. While the place is seen it keeps out of the way. What it stands on is set in its
/// template, as each kind of target has one of its own.
/// </summary>
public sealed class QuestCursor : ImageTargetCursor, IFieldButton
{
    /// <summary>In seconds: out and back again.</summary>
    const float NudgeTime = 1;

    /// <summary>Of that time.</summary>
    const float TimeOut = 0.9f;

    const float NudgeWay = 20;
    const int Nudges = 6;

    /// <summary>From the target's own place, or from where its balloon would be if somebody stands there.</summary>
    [Stored] public Vector2 Anchor;

    /// <summary>Hidden only where cursors may stand: it still leads to what is seen at the very edge of the screen.</summary>
    [Stored] public bool HidesInPositionRect;

    /// <summary>Takes the quest's colour.</summary>
    [Stored] public Image NaviCursor;

    /// <summary>Enabled while a tap does something.</summary>
    [Stored] public YarvButton Button;

    Tween? closing;
    (Sprite? Icon, Color Colour) own;
    float nudge;

    public UserOpenQuest? QuestModel { get; private set; }

    public NaviWay Way { get; private set; }

    /// <summary>Open: the player wants to see the way.</summary>
    public bool IsView { get; private set; } = true;

    public Action? OnClickFunc
    {
        get;
        set => Button.Enabled = (field = value) is not null;
    }

    public void SetQuestData(UserOpenQuest quest, NaviWay way, Sprite icon, Color colour) =>
        (QuestModel, Way, TargetIcon.Sprite, NaviCursor.Colour) = (quest, way, icon, colour);

    public override void InitForDecache()
    {
        base.InitForDecache();
        (IsView, nudge) = (true, 0);
        Transform.LocalScale = Vector3.One;
    }

    public override void FinalForCache()
    {
        closing?.Kill();
        (QuestModel, OnClickFunc, TargetIcon.Sprite, NaviCursor.Colour) = (null, null, own.Icon, own.Colour);
        base.FinalForCache();
    }

    public void OnClick() => OnClickFunc?.Invoke();

    public void OpenCursor()
    {
        closing?.Kill();
        (IsView, nudge) = (true, 0);
        Transform.LocalScale = Vector3.One;
    }

    /// <summary>Flies to a place of the interface and is gone.</summary>
    public Tween? CloseCursor(Vector3 position)
    {
        const double time = 0.4;
        if (!IsView)
            return closing;
        IsView = false;
        return closing = new TweenSequence()
            .Append(Transform.MoveTo(position, time).Ease(Ease.InQuad))
            .Join(Transform.ScaleTo(0.5f, time))
            .Callback(() => Object.Active = false)
            .On(this);
    }

    public override void UpdateCursor()
    {
        if (Target == null)
            return;
        if (CameraManager.I.TryGet2DPosition(PlaceOf(Target) + new Vector3(Anchor, 0), Vector3.Zero, out var position))
            Transform.Position = position with { Z = 0 };
    }

    public override void UpdateCursorRect(Rect screenRect, Rect positionRect)
    {
        var place = Transform.LocalPosition.AsVector2();
        var isSeen = (HidesInPositionRect ? positionRect : screenRect).Contains(place);
        Object.Active = !isSeen;
        if (isSeen)
            return;
        base.UpdateCursorRect(screenRect, positionRect);
        Nudge();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        own = (TargetIcon.Sprite, NaviCursor.Colour);
    }

    protected override void CursorEffectComplete() => nudge = 0;

    /// <summary>Enemies stray from their spot, so the arrow follows them.</summary>
    static Vector3 PlaceOf(NaviTargetObject target)
    {
        if (target.IsToFight && LocalPlayer.MainChara() is { } player && target.FindEnemy(player.GetPosition2D()).Alive() is { } enemy)
            return enemy.Transform.Position;
        return target.Original != null ? target.Original.GetBalloonPosition() : target.Transform.Position;
    }

    /// <summary>The arrow pushes outwards a few times and glides back. In the end it rests halfway.</summary>
    void Nudge()
    {
        const float rest = NudgeWay / 2;
        if (nudge >= Nudges)
            return;
        nudge += (float)Clock.Delta / NudgeTime;
        var (time, start) = (nudge % 1, nudge < Nudges - 1 ? 0 : rest);
        var way = time < TimeOut ? time / TimeOut * NudgeWay : float.Lerp(NudgeWay, start, (time - TimeOut) / (1 - TimeOut));
        Cursor.LocalPosition = Cursor.LocalPosition with { X = nudge < Nudges ? way : rest };
    }
}
