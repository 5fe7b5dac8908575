using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>The way out of a dungeon whose goal has been reached. It asks the room, which ends the visit.</summary>
public sealed class EscapeHatch : PlacementObject
{
    /// <summary>Units of the canvas for each unit of the hatch.</summary>
    const float ButtonScale = 50;

    readonly FloatingButton eventButton = new("FieldEventButton");

    /// <summary>The room knows that the player wants to leave. What it refuses before the victory it grants after it.</summary>
    bool isAsked;

    bool wasPlaying;

    public override void OnUpdate()
    {
        base.OnUpdate();
        if (InputManager.I.IsLocked || !IsOverlapValidateRect)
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
        isAsked = false;
        base.FinalForCache();
    }

    /// <summary>Who stands there when the goal is reached goes, too.</summary>
    protected override void OnUpdateToCharacter(Character target)
    {
        var dungeon = GlobalDataManager.I.DungeonManager;
        isAsked &= wasPlaying == dungeon.IsPlayingStatus;
        wasPlaying = dungeon.IsPlayingStatus;
        if (!isAsked && target.IsOwnCharacter && !InputManager.I.IsLocked
            && dungeon.IsEnableGoalObject && EventManager.I.IsEndKnockDownBossEvent)
            isAsked = SendParamater();
    }

    protected override bool IsExitEvent(Collider2D coll) => coll.OwnCharacter() != null;

    protected override void OnExitEvent(Collider2D coll) => isAsked = false;

    protected override void OnDestroyed()
    {
        eventButton.Release();
        base.OnDestroyed();
    }
}
