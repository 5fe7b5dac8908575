/*
 * Sets up a canvas before an orthographic camera and lets tests put rectangles on it and fingers
 * over it. Make and Box place things below a parent, and OnStage turns the same kind of
 * coordinates into stage positions for the input. Press, Move and Release each pass on one input
 * and then run a frame, so its effect can be checked as soon as they return.
 */
using System.Numerics;

namespace Yarv.Tests;

/// <summary>A canvas of 576 × 1024 before its camera, and fingers on it. Places count from the upper left.</summary>
public abstract class TouchScreenTest : EngineTest
{
    protected TouchScreenTest()
    {
        var camera = new SceneObject("camera").Add<Camera>();
        (camera.Orthographic, camera.Size) = (true, 1);
        camera.Transform.Position = new Vector3(0, 0, -10);
        Canvas = new SceneObject("canvas").Add<Canvas>();
        Canvas.Camera = camera;
        Frame();
    }

    protected Canvas Canvas { get; }

    protected static T Make<T>(Component parent, float x = 0, float y = 0, float width = 0, float height = 0) where T : Component, new() =>
        Box(parent, x, y, width, height).Add<T>();

    protected static RectTransform Box(Component parent, float x = 0, float y = 0, float width = 0, float height = 0)
    {
        var rect = new SceneObject("box", parent.Transform).MakeRect();
        // Anchors and pivot all lie in the upper left corner, so x and y are the distance between
        // the parent's corner and the box's own. The y is negated below because anchored positions
        // grow upwards.
        rect.AnchorMin = rect.AnchorMax = rect.Pivot = new Vector2(0, 1);
        (rect.AnchoredPosition, rect.SizeDelta) = (new Vector2(x, -y), new Vector2(width, height));
        return rect;
    }

    protected static void Press(float x, float y, int finger = 0)
    {
        Input.Press(finger, OnStage(x, y));
        Frame();
    }

    protected static void Move(float x, float y, int finger = 0)
    {
        Input.Move(finger, OnStage(x, y));
        Frame();
    }

    protected static void Release(float x, float y, int finger = 0)
    {
        Input.Release(finger, OnStage(x, y));
        Frame();
    }

    protected static void Tap(float x, float y, int finger = 0)
    {
        Press(x, y, finger);
        Release(x, y, finger);
    }

    /// <summary>
    /// Turns y round within the height of 1024 before scaling: (200, 500) becomes (200, 524) times
    /// the scale.
    /// </summary>
    protected static Vector2 OnStage(float x, float y) => new Vector2(x, 1024 - y) * Canvas.StageScale;
}
