using System;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Something that is placed anew whenever the camera has moved.</summary>
public abstract class CameraFollowBehaviour : BehaviourBase
{
    readonly Action<CameraManager> cameraLateUpdate;

    protected CameraFollowBehaviour() => cameraLateUpdate = OnCameraLateUpdate;

    protected Camera? ParentCamera { get; private set; }

    /// <summary>Also places it, since a camera of the interface never moves.</summary>
    public void SetParentCamera(Camera? parent)
    {
        ParentCamera = parent;
        if (parent != null && CameraManager.IsValid)
            OnCameraLateUpdate(CameraManager.I);
    }

    protected abstract void OnCameraLateUpdate(CameraManager cameraManager);

    protected override void OnEnabled()
    {
        if (CameraManager.IsValid)
            CameraManager.I.OnCameraLateUpdateActions.Add(cameraLateUpdate);
    }

    protected override void OnDisabled()
    {
        if (CameraManager.IsValid)
            CameraManager.I.OnCameraLateUpdateActions.Remove(cameraLateUpdate);
    }
}
