/*
 * Checks small components by putting them on a scene object, running frames and reading what they
 * wrote to transforms, cameras or materials. A frame lasts 0.02 seconds, from which the expected
 * values follow. The fan needs no frame, as its setters act at once.
 */
using System;
using System.Numerics;
using Dravik;

public class SceneTests : EngineTest
{
    readonly SceneObject body = new("body");

    [Fact]
    public void A_billboard_looks_back_at_the_camera()
    {
        // The billboard is handed no camera, so a tagged one has to be in the scene before the
        // frame runs.
        var camera = new SceneObject("camera") { Tag = "MainCamera" }.Add<Camera>();
        camera.Transform.Angles = new Vector3(20, 30, 0);
        body.Add<CameraFacingBillboard>();
        Frame();
        Assert.Equal(-camera.Transform.Forward, body.Transform.Forward, Near);
        Assert.Equal(camera.Transform.Up, body.Transform.Up, Near);
    }

    [Fact]
    public void A_rotator_turns_about_its_own_axis()
    {
        body.Add<AxisRotator>().Angle = 90;
        // Fifty frames make one second, so an Angle of 90 gives a quarter turn. The right axis
        // goes from X to Y, which means a turn about Z.
        Frames(50);
        Assert.Equal(Vector3.UnitY, body.Transform.Right, Near);
    }

    [Fact]
    public void A_scroller_moves_only_its_own_copy()
    {
        var id = Shader.Id("_MainTex_ST");
        var renderer = body.Add<MeshRenderer>();
        var shared = new Material(renderer.SharedMaterial);
        shared.Set(id, new Vector4(1, 1, 0, 0));
        renderer.SharedMaterial = shared;
        body.Add<SM_UVScroller>().SpeedX = 25;
        // A speed of 25 adds 0.5 a frame: 0.5, then 1, then 1.5 which becomes 0.5, then 1 again.
        // Exactly 1 is therefore still in range.
        Frames(4);
        var place = renderer.SharedMaterial.Values.Vector(id);
        Assert.Equal((1, 0.04f), (place.Z, MathF.Round(place.W, 3)));      // 1.5 was brought back into range
        Assert.Equal(Vector4.Zero with { X = 1, Y = 1 }, shared.Values.Vector(id));
    }

    [Fact]
    public void A_clip_leads_the_camera_by_scale()
    {
        var camera = new SceneObject("camera", body.Transform).Add<Camera>();
        body.Add<MayaCameraConverter>();
        // X becomes the near plane, Y the far plane and Z the field of view of the camera below.
        body.Transform.LocalScale = new Vector3(0.5f, 80, 45);
        Frame();
        Assert.Equal((0.5f, 80, 45), (camera.Near, camera.Far, camera.FieldOfView));
    }

    [Fact]
    public void A_fan_has_radius_angle_and_colour()
    {
        var fan = body.Add<Fan>();
        (fan.Scaler, fan.Sprite) = (new SceneObject("scaler"), body.Add<MeshRenderer>());
        fan.SetRadius(3);
        fan.SetDegree(45);
        fan.SetColor(Color.Black);
        Assert.Equal((new Vector3(3), 45, Color.Black),
            (fan.Scaler.Transform.LocalScale, fan.Sprite.Material.Values.Float(Shader.Id("_Degree")), fan.Sprite.Material.Colour));
    }

    /// <summary>
    /// Angles pass through rounded sines and cosines, so directions are compared by distance and
    /// not bit by bit.
    /// </summary>
    static bool Near(Vector3 a, Vector3 b) => Vector3.Distance(a, b) < 0.001f;
}
