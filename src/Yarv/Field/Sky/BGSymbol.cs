/*
 * Shows the sign of one province at a time and keeps it in the middle of the camera's view. Setup
 * frees the last sprite and loads the next; OnCameraLateUpdate moves the object along with the
 * camera, and OnDestroyed gives the sprite back.
 */
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>The sign of a province in the middle of its sky.</summary>
public sealed class BGSymbol : CameraFollowBehaviour
{
    /// <summary>
    /// Twice the distance of SkyPlane, so that the sign stands before the sky and not in it.
    /// </summary>
    const float Distance = 0.02f;

    [Stored] public SpriteRenderer EdgeSprite;
    [Stored] public SpriteRenderer SymbolSprite;

    readonly AssetHolder<Sprite> symbol = new();
    int shown;

    /// <param name="id">0 for a province without a sign.</param>
    public void Setup(int id)
    {
        if (id == shown && symbol.HasAsset)
            return;
        shown = id;
        symbol.Release();
        // The edge shows at once, the symbol only when its sprite has arrived; otherwise the old
        // picture would stand there during the load.
        SymbolSprite.Enabled = false;
        EdgeSprite.Enabled = id != 0;
        if (id != 0)
            symbol.Load(AssetPath.BGSymbol.Of(id), sprite =>
            {
                SymbolSprite.Sprite = sprite;
                SymbolSprite.Enabled = true;
            });
    }

    protected override void OnCameraLateUpdate(CameraManager cameraManager)
    {
        if (ParentCamera == null)
            return;
        Transform.Position = ParentCamera!.ViewportToWorld(new Vector3(0.5f, 0.5f, ParentCamera.Far - Distance));
        Transform.Rotation = Rotations.Look(ParentCamera.Transform.Forward, ParentCamera.Transform.Up);
    }

    protected override void OnDestroyed()
    {
        symbol.Release();
        base.OnDestroyed();
    }
}
