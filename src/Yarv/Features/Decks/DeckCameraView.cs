using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>A picture on a screen that shows what a camera sees somewhere in the world.</summary>
public sealed class DeckCameraView : BehaviourBase
{
    const int Depth = 16;

    [Stored] public Camera DeckCamera;
    [Stored] public RawImage TargetRawImage;

    /// <summary>Where the camera stands in the world, far from the field unless told otherwise.</summary>
    [Stored] public Vector3 CameraGlobalPos = new(0, 100, 0);

    RenderTexture? renderTexture;

    protected override void OnFirstFrame()
    {
        var size = Object.MakeRect().Size;
        GraphicsManager.I.CreateRenderTexture("DeckCameraView", (int)size.X, (int)size.Y, Depth, out renderTexture);
        TargetRawImage.Texture = DeckCamera.Target = renderTexture;
        DeckCamera.Transform.Position = CameraGlobalPos;
    }

    protected override void OnDestroyed()
    {
        if (GraphicsManager.IsValid)
            GraphicsManager.I.ReleaseRenderTexture(renderTexture);
        base.OnDestroyed();
    }
}
