using System;
using System.Numerics;
using Engine;

Log.Written += (message, trace, kind) => Console.WriteLine($"{kind}: {message} {trace}");
using var window = new GameWindow("Viewer");
var cameraObject = new SceneObject("Camera") { Tag = "MainCamera" };
cameraObject.Transform.Position = new Vector3(0, 0, -10);
var camera = cameraObject.Add<Camera>();
camera.Orthographic = true;
camera.Background = Color.Hex("F8EDD6");
var texture = new Texture("checks", 2, 2, [new(255, 0, 0), new(0, 255, 0), new(0, 0, 255), new(255, 255, 255)]) { Smooth = false };
var sprite = new Sprite(texture, 1);
for (var i = 0; i < 5; i++)
{
    var o = new SceneObject("s" + i);
    o.Transform.Position = new Vector3(i - 2, i - 2, 0);
    o.Add<SpriteRenderer>().Sprite = sprite;
    o.Transform.LocalAngles = new Vector3(0, 0, i * 10);
    o.Transform.LocalScale = new Vector3(0.5f);
}
var m = new SceneObject("mesh").Add<MeshRenderer>();
m.Mesh = Mesh.Quad("quad", new Rect(-1, -1, 2, 2));
m.SharedMaterial = new Material(Shaders.Solid) { Colour = Color.Hex("1B9C96") };
m.Transform.LocalPosition = new Vector3(0, 2.5f, 1);
m.Transform.LocalAngles = new Vector3(0, 40, 0);
for (var i = 0; i < 30; i++) { Clock.Advance(0.016); window.Frame(); }
Picture.SaveStage(args[0]);
