using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>A large picture at the far end of the view, of which the camera sees another part wherever it is in the field.</summary>
[Needs(typeof(SpriteRenderer))]
public sealed class BGSprite : CameraFollowBehaviour
{
    /// <summary>Before the camera's far end.</summary>
    const float Gap = 0.3f;

    /// <summary>Of the picture's size, in world units.</summary>
    const float Share = 0.25f;

    Vector2 scrollSize;

    public SpriteRenderer MySprite { get; private set; } = null!;

    public void Setup(float fieldWidth, float fieldHeight, Camera targetCamera)
    {
        scrollSize = new Vector2(fieldWidth, fieldHeight);
        SetParentCamera(targetCamera);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        MySprite = Get<SpriteRenderer>()!;
        MySprite.Colour = Color.White.Faded(0.5f);
    }

    protected override void OnCameraLateUpdate(CameraManager cameraManager)
    {
        if (ParentCamera == null || MySprite.Sprite == null)
            return;
        var (place, forward) = (ParentCamera!.Transform.Position, ParentCamera.Transform.Forward);
        var half = new Vector2(ParentCamera.Aspect, 1) * ParentCamera.Size;
        var size = MySprite.Sprite.Area.Size * Share;
        var scroll = (place.AsVector2() - half) / (scrollSize - half) * size;
        Transform.Position = place + forward * (ParentCamera.Far - Gap) + new Vector3(size / 2 - scroll, 0);
        Transform.Rotation = ParentCamera.Transform.Rotation;
    }
}
