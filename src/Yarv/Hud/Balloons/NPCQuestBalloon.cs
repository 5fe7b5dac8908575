using System;
using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The sign over somebody who has something to say. A tap on it begins the talk with the player's character standing near.</summary>
public sealed class NPCQuestBalloon : BehaviourBase, IFieldButton
{
    const double PopTime = 0.2;

    /// <summary>What a finger touches of somebody, from his feet up to the mark over his head.</summary>
    static readonly Vector2 TouchSize = new(2.4f, 4.4f);

    [Stored] public Image BalloonImage;

    static readonly List<NPCQuestBalloon> Present = [];

    Character? owner;
    PopupButtonController? npcController;
    Tween? playTween;

    /// <summary>Those of all people in the field.</summary>
    public static IReadOnlyList<NPCQuestBalloon> All => Present;

    public int NpcId { get; private set; } = -1;

    public bool IsAppear { get; private set; }

    /// <summary>A talk that shows itself elsewhere keeps the sign away.</summary>
    public bool IsMessaging { get; private set; }

    public PopupState NowState { get; private set; }

    /// <summary>Begins the talk with whoever has something to say and stands under the finger, also from a few steps away.</summary>
    /// <returns>Whether somebody stands there.</returns>
    public static bool TryCall(Vector2 finger)
    {
        if (CameraManager.I.MainCamera == null)
            return false;
        var place = CameraManager.I.MainCamera.MyCamera.ScreenToWorld(new Vector3(finger, 0)).AsVector2();
        var (called, nearest) = ((NPCQuestBalloon?)null, float.PositiveInfinity);
        foreach (var sign in Present)
            if (sign.IsMeant(place) && MathF.Abs(sign.owner!.GetPosition2D().X - place.X) is var distance && distance < nearest)
                (called, nearest) = (sign, distance);
        if (called == null)
            return false;
        called.npcController!.OnClickAction();
        return true;
    }

    public void AttachCharacter(int npcId, Character chara, PopupButtonController popupCtrl)
    {
        (NpcId, owner, npcController) = (npcId, chara, popupCtrl);
        BalloonImage.Object.Active = false;
    }

    public void SetIconImage(PopupState state)
    {
        NowState = state;
        BalloonImage.Object.Active = state != PopupState.None;
    }

    /// <param name="messageAction">A talk begins or ends: until it ends nobody else shows the sign, and its end doesn't either.</param>
    public void EnabledBalloon(bool enabled, bool messageAction)
    {
        if (messageAction)
            IsMessaging = !enabled;
        if (!enabled)
            HideAction();
        else if (!messageAction && !IsMessaging)
            AppearAction();
    }

    /// <summary>Lets the player talk or not; counted.</summary>
    public void SetActiveControl(bool value)
    {
        if (npcController != null)
            npcController.SetActive(value);
    }

    public void OnClick()
    {
        if (npcController != null && LocalPlayer.User() is { } user && ReferenceEquals(user.NpcTarget, owner))
            npcController.OnClickAction();
    }

    protected override void OnCreated()
    {
        Present.Add(this);
        Transform.LocalScale = Vector3.Zero;
    }

    protected override void OnDestroyed() => Present.Remove(this);

    protected override void OnLateFrame()
    {
        if (owner == null || !owner.Object.Active)
            Destroy(Object);
        else
            Transform.Position = new Vector3(owner.CenterPositionUI.X, owner.BalloonPositionUI.Y, 0);
    }

    bool IsMeant(Vector2 place) =>
        NowState != PopupState.None && owner != null && npcController != null && npcController.Enabled
        && Rect.Around(owner.GetPosition2D() + new Vector2(0, TouchSize.Y / 2), TouchSize).Contains(place);

    void AppearAction()
    {
        if (IsAppear)
            return;
        IsAppear = true;
        playTween?.Kill();
        playTween = new TweenSequence()
            .Append(Transform.ScaleTo(1.1f, PopTime))
            .Append(Transform.ScaleTo(1, PopTime / 2))
            .On(this);
    }

    void HideAction()
    {
        if (!IsAppear)
            return;
        IsAppear = false;
        playTween?.Kill();
        playTween = Transform.ScaleTo(0, PopTime);
    }
}
