using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Something flat that floats over a spot of the taxi's map. It waits for its set-up.</summary>
public abstract class TaxiMapUIBehaviour : Component
{
    Camera? worldmapCamera;

    /// <summary>On the map. It goes with the province.</summary>
    public Transform? TargetTransform { get; private set; }

    /// <summary>Null for what doesn't mind the zoom.</summary>
    protected PanelSmartPhoneTaxi? Owner { get; private set; }

    public RectTransform MyRectTransform => Object.MakeRect();

    public Vector3 TargetPosition => TargetTransform == null ? default : TargetTransform.Position + PositionOffset;

    protected virtual Vector3 PositionOffset => Vector3.Zero;

    /// <summary>Where the interface shows what the map's camera shows there.</summary>
    public static Vector3 GetUIPosition(Vector3 worldPosition, Camera camera) =>
        UIManager.I.UICamera.ScreenToWorld(camera.WorldToScreen(worldPosition) with { Z = 0 });

    protected void Follow(PanelSmartPhoneTaxi? owner, Transform target, Camera camera)
    {
        (Owner, TargetTransform, worldmapCamera) = (owner, target, camera);
        OnLateFrame();
    }

    protected override void OnLateFrame()
    {
        if (TargetTransform == null || worldmapCamera == null)
            return;
        Transform.Position = GetUIPosition(TargetPosition, worldmapCamera);
        Transform.LocalPosition = Transform.LocalPosition with { Z = 0 };
        if (Owner != null)
            Zoom(Owner.ZoomRate);
    }

    protected virtual void Zoom(float rate)
    {
    }
}
