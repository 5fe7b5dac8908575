using System;
using System.Collections.Generic;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Anything in a field that others can touch, and that the room may know by a number.</summary>
public abstract class BaseEvent : PlacementBehaviour
{
    public const long InvalidSyncId = -1;

    /// <summary>Number for scripts; −1 for none.</summary>
    [Stored] public int EventId = -1;

    /// <summary>Layers whose colliders count as touching.</summary>
    [Stored] public int TouchEventMask;

    Action<CameraManager>? cameraLateUpdate;

    /// <summary>The object's name in the whole room; −1 when it isn't shared.</summary>
    public virtual long SyncId { get; set; } = InvalidSyncId;

    /// <summary>Something has touched the object in this frame.</summary>
    public bool IsTouchTrigger { get; protected set; }

    /// <summary>Those on the object itself; null where they were taken away.</summary>
    public Collider2D[]? MyColliders { get; protected set; }

    /// <summary>Near enough to the player to live.</summary>
    public bool IsOverlapValidateRect { get; set; }

    /// <summary>Near enough to be run by this client.</summary>
    public bool IsOverlapOperableRect { get; set; }

    public bool IsOverlapDetectionRect { get; set; }

    public MiniMapIcon? MiniMapIcon { get; set; }

    /// <summary>Cursors at the edge of the screen that point here.</summary>
    public List<NaviCursor> NaviCursor { get; } = [];

    /// <summary>On the canvas of the interface.</summary>
    public Vector3 PositionUI { get; private set; }

    /// <summary>Whether the steps below are to run.</summary>
    public virtual bool EnableUpdate => Working;

    // How many parameters of each type the record of this class and its bases holds. Those of a subclass begin at the base's number.
    public virtual int IntParamNum => 0;

    public virtual int FloatParamNum => 0;

    public virtual int StringParamNum => 0;

    public virtual int BoolParamNum => 0;

    public virtual int Vector2ParamNum => 0;

    public virtual string GetName() => "";

    public virtual Vector3 GetCenterPosition() => Transform.Position;

    public Vector2 GetPosition2D() => Transform.Position.AsVector2();

    public override PlacementType GetEventType() => PlacementType.Event;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        EventId = data.EventId;
        SyncId = data.SyncId;
    }

    /// <summary>Runs when all objects of the field have been set up.</summary>
    public virtual void LatedSetupData()
    {
    }

    /// <summary>The frame step. Characters get it from their manager, placed objects from themselves.</summary>
    public virtual void OnUpdate()
    {
        if (LocalPlayer.User() is not { } user)
            return;
        var position = GetPosition2D();
        IsOverlapValidateRect = user.ValidateRect.Contains(position);
        IsOverlapOperableRect = user.OperableRect.Contains(position);
        IsOverlapDetectionRect = user.DetectionRect.Contains(position);
    }

    /// <summary>The physics step.</summary>
    public virtual void OnFixedUpdate()
    {
    }

    public virtual void OnLateUpdate() => IsTouchTrigger = false;

    /// <summary>Runs when the camera has moved.</summary>
    public virtual void OnCameraLateUpdate(CameraManager cameraManager)
    {
        if (IsOverlapValidateRect)
            UpdateUiPosition(cameraManager);
    }

    public virtual void UpdateUiPosition(CameraManager cameraManager) =>
        PositionUI = ToCanvas(cameraManager, Transform.Position, PositionUI);

    public void SetEnabledColliders(bool enabled)
    {
        foreach (var collider in MyColliders ?? [])
            if (collider != null)
                collider.Enabled = enabled;
    }

    /// <summary>True when at least one is on.</summary>
    public bool IsEnabledColliders()
    {
        foreach (var collider in MyColliders ?? [])
            if (collider != null && collider.Enabled)
                return true;
        return false;
    }

    public override void FinalForCache()
    {
        if (NaviCursor.Count > 0 && UIManager.IsValid && UIManager.I.PanelTargetNavi != null)
            UIManager.I.PanelTargetNavi!.RemoveNaviCursorALL(this);

        if (MiniMapIcon != null && LocalPlayer.Hud() is { } hud)
            hud.MiniMap.DeleteIcon(this);
        MiniMapIcon = null;

        SyncId = InvalidSyncId;
        base.FinalForCache();
    }

    /// <summary>A point of the field on the canvas of the interface; the former one while nothing can be seen.</summary>
    protected static Vector3 ToCanvas(CameraManager cameraManager, Vector3 point, Vector3 former) =>
        cameraManager.TryGet2DPosition(point, Vector3.Zero, out var place) ? place : former;

    protected override void SetParam(PlacementSaveData data)
    {
        base.SetParam(data);
        data.EventId = EventId;
        data.SyncId = SyncId;
    }

    /// <summary>Refuses what shall not count as touching.</summary>
    protected virtual bool IsTouchEvent(Collider2D coll) => true;

    protected virtual void OnTouchEvent(Collider2D coll)
    {
    }

    /// <summary>Refuses characters that may leave unnoticed.</summary>
    protected virtual bool IsExitEvent(Collider2D coll) => true;

    protected virtual void OnExitEvent(Collider2D coll)
    {
    }

    /// <summary>An attack of the player's side has met the object.</summary>
    protected virtual void OnAttackEvent(Collider2D coll)
    {
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        List<Collider2D> own = [];
        GetAll(Scope.Self, own);
        MyColliders = [.. own];
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        cameraLateUpdate ??= OnCameraLateUpdate;
        if (CameraManager.IsValid)
            CameraManager.I.OnCameraLateUpdateActions.Add(cameraLateUpdate);
    }

    protected override void OnDisabled()
    {
        RemoveCameraLateUpdate();
        base.OnDisabled();
    }

    protected override void OnTriggerBegin(Collider2D other)
    {
        var layer = other.Object.Layer;
        if ((TouchEventMask >> layer & 1) != 0)
        {
            IsTouchTrigger = true;
            if (IsTouchEvent(other))
                OnTouchEvent(other);
        }
        else if (layer == LayerID.StageAction)
            OnAttackEvent(other);
    }

    protected override void OnTriggerEnd(Collider2D other)
    {
        if (CommonLayerMask.IsAllCharacterLayer(other.Object.Layer) && IsExitEvent(other))
            OnExitEvent(other);
    }

    protected void RemoveCameraLateUpdate()
    {
        if (cameraLateUpdate is not null && CameraManager.IsValid)
            CameraManager.I.OnCameraLateUpdateActions.Remove(cameraLateUpdate);
    }
}
