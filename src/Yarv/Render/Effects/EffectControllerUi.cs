/*
 * Keeps a picture of the interface over a point in the world. OnCreated records its offset from
 * the parent and its scale; OnLateUpdate then adds the offset to the effect's position, asks
 * CameraManager for the 2D position, and mirrors the picture when the effect's Z scale is zero or
 * less.
 */
using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>A part of an effect that is seen on the interface, over the place of the effect in the world.</summary>
public sealed class EffectControllerUi : BehaviourBase
{
    const int Order = 100;

    static readonly Vector3 AboutY = new(0, 180, 0);

    /// <summary>Starts anew with the effect.</summary>
    [Stored] public ClipPlayer? MyAnimation;

    Vector3 worldOffset;
    Vector3 defaultScale;

    public void Play()
    {
        Face(false);
        if (MyAnimation == null)
            return;
        MyAnimation!.Rewind();
        MyAnimation.Play();
    }

    public void OnLateUpdate(Vector3 parentPos, Vector3 parentScale)
    {
        var isLeft = parentScale.Z <= 0;
        Face(isLeft);
        // The offset is mirrored with the picture: (1, 2, 3) becomes (1, 2, -3).
        var offset = isLeft ? worldOffset with { Z = -worldOffset.Z } : worldOffset;
        // Without a 2D position the picture stays where it was.
        if (CameraManager.I.TryGet2DPosition(parentPos + offset, Vector3.Zero, out var position))
            Transform.Position = position;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // Needs a parent, and is measured before OnLateUpdate first moves the picture.
        worldOffset = Transform.Position - Transform.Parent!.Position;
        defaultScale = Transform.LocalScale;
        var renderers = new List<Renderer>();
        GetAll(Scope.Children, renderers);
        foreach (var renderer in renderers)
            (renderer.SortingLayerId, renderer.Order) = (SortingLayerID.UI, Order);
    }

    void Face(bool isLeft)
    {
        Transform.LocalScale = isLeft ? defaultScale with { Z = -defaultScale.Z } : defaultScale;
        Transform.LocalAngles = isLeft ? AboutY : Vector3.Zero;
    }
}
