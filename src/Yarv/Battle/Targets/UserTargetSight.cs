using Dravik;

namespace Yarv;

/// <summary>Shows the player whom its character fights: the target has an outline and its name, and the camera keeps it in view.</summary>
public sealed class UserTargetSight : BehaviourBase
{
    public void SetTarget(BaseObject target)
    {
        target.VisibleLevelAndName();
        target.OutlineController?.AttachOutlineMaterial();
        if (CameraManager.I.CachedCharacterCamera != null)
            CameraManager.I.CachedCharacterCamera!.SetSecondTarget(target);
        target.OnTargetedByUser();
    }

    public void RemoveTarget(BaseObject? target)
    {
        ResetCamera();
        if (target == null)
            return;
        target!.OutlineController?.DetachOutlineMaterial();
        target.InvisibleLevelAndName();
        target.OnRemoveTargetByUser();
    }

    protected override void OnDestroyed()
    {
        ResetCamera();
        base.OnDestroyed();
    }

    static void ResetCamera()
    {
        if (CameraManager.IsValid && CameraManager.I.CachedCharacterCamera != null)
            CameraManager.I.CachedCharacterCamera.ResetSecondTarget();
    }
}
