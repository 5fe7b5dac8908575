using System.Numerics;

/// <summary>A canvas before its camera, without a window.</summary>
public abstract class CanvasTest : EngineTest
{
    protected CanvasTest()
    {
        GraphicsDevice.Current = Device;
        SortingLayer.Define(["Default"], ["UI", "Front"], ["Default"], "");
        var camera = new SceneObject("camera").Add<Camera>();
        camera.Orthographic = true;
        camera.Size = 1;
        camera.Transform.Position = new Vector3(0, 0, -10);
        Canvas = new SceneObject("canvas").Add<Canvas>();
        Canvas.Camera = camera;
        Canvas.SortingLayerId = SortingLayer.Id("UI");
    }

    protected RecordingDevice Device { get; } = new();

    protected Canvas Canvas { get; }

    /// <summary>Adds a graphic at a distance from the canvas's upper left, y down.</summary>
    protected T Add<T>(string name, Rect area, Transform? parent = null) where T : Graphic, new()
    {
        var graphic = new SceneObject(name, parent ?? Canvas.Transform).Add<T>();
        var rect = graphic.RectTransform;
        rect.AnchorMin = rect.AnchorMax = rect.Pivot = new Vector2(0, 1);
        rect.AnchoredPosition = new Vector2(area.X, -area.Y);
        rect.SizeDelta = area.Size;
        return graphic;
    }

    /// <summary>A picture whose texture is named as it is.</summary>
    protected Image Picture(string name, Rect area, Transform? parent = null)
    {
        var image = Add<Image>(name, area, parent);
        image.Sprite = new Sprite(new Texture(name, 10, 10));
        return image;
    }
}
