using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>The way out of a dungeon whose goal has been reached. It asks the room, which ends the visit.</summary>
public sealed class EscapeHatch : PlacementObject
{
    /// <summary>Units of the canvas for each unit of the hatch.</summary>
    const float ButtonScale = 50;

    readonly FloatingButton eventButton = new("FieldEventButton");

    public override void OnUpdate()
    {
        base.OnUpdate();
        if (InputManager.I.IsLocked)
            eventButton.Close();
        else if (!eventButton.IsBusy)
            eventButton.Open(button =>
            {
                button.Rect.SizeDelta = ((BoxCollider2D)GetBodyCollider2D()!).Size * ButtonScale;
                button.Rect.Pivot = new Vector2(0.5f);
            });
    }

    public override void OnCameraLateUpdate(CameraManager cameraManager)
    {
        base.OnCameraLateUpdate(cameraManager);
        eventButton.Follow(cameraManager, Transform.Position);
    }

    public override void FinalForCache()
    {
        eventButton.Close();
        base.FinalForCache();
    }

    protected override bool IsTouchEvent(Collider2D coll) =>
        base.IsTouchEvent(coll) && coll.OwnCharacter() != null && !InputManager.I.IsLocked
        && GlobalDataManager.I.DungeonManager.IsEnableGoalObject && EventManager.I.IsEndKnockDownBossEvent;

    protected override void OnTouchEvent(Collider2D coll) => SendParamater();

    protected override void OnDestroyed()
    {
        eventButton.Release();
        base.OnDestroyed();
    }
}
