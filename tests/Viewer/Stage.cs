using System.Numerics;
using Yarv;
using Yarv.SampleWorld;

namespace Viewer;

/// <summary>A camera with a canvas before it, as the game has them, and the kit.</summary>
sealed class Stage
{
    public Stage()
    {
        SortingLayerID.Setup();
        var eye = new SceneObject("Camera") { Tag = "MainCamera" };
        eye.Transform.Position = new Vector3(0, 0, -10);
        Camera = eye.Add<Camera>();
        (Camera.Orthographic, Camera.Size) = (true, 1);
        Canvas = new SceneObject("Canvas").Add<Canvas>();
        (Canvas.Camera, Canvas.SortingLayerId) = (Camera, SortingLayer.Id("UI"));
    }

    public Kit Kit { get; } = new();

    public Camera Camera { get; }

    public Canvas Canvas { get; }

    /// <summary>Makes a place behind all panels.</summary>
    public Canvas MakeBackground()
    {
        var canvas = Kit.Make<Canvas>(Canvas, "behind", Place.Fill());
        (canvas.OwnOrder, canvas.SortingLayerId, canvas.Order) = (true, Canvas.SortingLayerId, -1);
        return canvas;
    }

    /// <summary>Puts a copy of a template on the canvas.</summary>
    public T Show<T>(T template) where T : Component => EngineObject.Instantiate(template, Canvas.Transform);
}
