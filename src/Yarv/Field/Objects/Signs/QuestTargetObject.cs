using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A spot to which a quest sends the player. He is done with it when he walks in, or when he presses the button that shows there.</summary>
public sealed class QuestTargetObject : PlacementObject, IUpdateMinimap
{
    /// <summary>Canvas units of the button for one of the field.</summary>
    const float ButtonScale = 50;

    const double BounceTime = 1.5;
    const double RingTime = 0.5;

    /// <summary>Bounces over the spot.</summary>
    [Stored] public SpriteRenderer TargetSpriteRendrer;

    /// <summary>Spreads below it each time it lands.</summary>
    [Stored] public SpriteRenderer EffectSpriteRendrer;

    readonly FloatingButton eventButton = new("FieldEventButton");
    BoxCollider2D area = null!;
    TweenSequence? iconTween;
    Vector3 markerPlace;

    /// <summary>It takes a press of the button; otherwise whoever walks in is done.</summary>
    bool isTouch;

    /// <summary>The player stands there.</summary>
    bool isHit;

    public int QuestTargetId { get; private set; }

    public override bool IsToldAgain => HasChanged;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        var told = data.Read<QuestTargetObjectParams>();
        QuestTargetId = told.Quest;
        (area.Offset, area.Size) = (told.Offset, told.Size);
        (isTouch, isHit) = (told.HasButton, false);
        SetActiveIcon(MyState == PlacementObjectState.Active);
    }

    public override void ChangeState(PlacementObjectState state, bool sendParams)
    {
        base.ChangeState(state, false);
        SetActiveIcon(state == PlacementObjectState.Active);
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        if (!isTouch)
            Complete();
        else if (!isHit || MyState != PlacementObjectState.Active || InputManager.I.IsLocked)
            eventButton.Close();
        else if (!eventButton.IsBusy)
            OpenButton();
    }

    public override void OnCameraLateUpdate(CameraManager cameraManager)
    {
        base.OnCameraLateUpdate(cameraManager);
        eventButton.Follow(cameraManager, Transform.Position + new Vector3(area.Offset, 0));
    }

    /// <summary>The spot is on the map while its quest goes on.</summary>
    public void UpdateMinimapIcon()
    {
        var quest = GlobalDataManager.I.QuestManager.OpenQuestModels.Find(open => open.QuestId == QuestTargetId);
        if (quest is null || LocalPlayer.Hud() is not { } hud)
            return;
        if (MyState == PlacementObjectState.Active && quest.QuestState == QuestState.Questing)
            hud.MiniMap.CreateIcon(this);
        else
            hud.MiniMap.DeleteIcon(this);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        area = Get<BoxCollider2D>()!;
        markerPlace = TargetSpriteRendrer.Transform.LocalPosition;
    }

    protected override void OnDisabled()
    {
        isHit = false;
        eventButton.Close();
        base.OnDisabled();
    }

    protected override void OnDestroyed()
    {
        eventButton.Release();
        base.OnDestroyed();
    }

    protected override bool IsTouchEvent(Collider2D coll) => base.IsTouchEvent(coll) && coll.OwnCharacter() is { Hp: > 0 };

    protected override void OnTouchEvent(Collider2D coll)
    {
        base.OnTouchEvent(coll);
        isHit = true;
    }

    /// <summary>Who hands over to another of the party leaves him there.</summary>
    protected override bool IsExitEvent(Collider2D coll) => base.IsExitEvent(coll) && LocalPlayer.IsMain(coll.OwnCharacter());

    protected override void OnExitEvent(Collider2D coll)
    {
        base.OnExitEvent(coll);
        isHit = false;
    }

    void OpenButton() => eventButton.Open(button =>
    {
        button.Rect.SizeDelta = area.Size * ButtonScale;
        button.OnDown.Add(Complete);
    });

    /// <summary>The room hears that the live spot was found. As long as it can't, the spot stays.</summary>
    void Complete()
    {
        if (isHit && MyState == PlacementObjectState.Active && SendParamater())
            ChangeState(PlacementObjectState.Completed, false);
    }

    void SetActiveIcon(bool active)
    {
        TargetSpriteRendrer.Enabled = EffectSpriteRendrer.Enabled = active;
        iconTween?.Kill();
        iconTween = active ? Bounce() : null;
        UpdateMinimapIcon();
    }

    TweenSequence Bounce()
    {
        var (marker, ring) = (TargetSpriteRendrer.Transform, EffectSpriteRendrer);
        marker.LocalPosition = markerPlace;
        ring.Transform.LocalScale = Vector3.Zero;
        return new TweenSequence()
            .Append(marker.LocalMoveTo(Axis.Y, markerPlace.Y + 1, BounceTime / 2).Ease(Ease.OutQuad))
            .Append(marker.LocalMoveTo(Axis.Y, markerPlace.Y, BounceTime / 2).Ease(Ease.InQuad))
            .Append(ring.Transform.ScaleTo(new Vector3(2, 0.8f, 0), RingTime).From(Vector3.Zero))
            .Join(ring.FadeTo(0, RingTime).From(1))
            .On(this)
            .Loops(-1);
    }
}
