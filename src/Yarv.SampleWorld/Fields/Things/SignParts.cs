using System;
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>What signs are put together from.</summary>
static class SignParts
{
    /// <summary>The most that one can stand away from a sign, so that neighbours don't answer together.</summary>
    public const float Reach = 3.2f;

    /// <summary>Of the area in which one stands before it.</summary>
    public const float Height = 4;

    /// <summary>Up to here a tap is for the pupil before the sign, not for the sign.</summary>
    const float Head = 3;

    /// <summary>Up to here somebody beside the sign may say something, in two lines. The sign's button opens above it.</summary>
    const float Speech = 5.6f;

    static readonly Sprite Glow = ThingParts.SpriteOf("sign/glow");

    /// <summary>A stand with its light behind it and its medal above.</summary>
    public static void Dress(this LightingPlacementObjectBase sign, string picture, string medal)
    {
        sign.TouchArea(new Vector2(2 * Reach, Height), new Vector2(0, Height / 2));
        var height = PictureBook.Get(picture).Height / GroundDrawing.Tile;
        Light(sign, height);
        sign.DrawRect = new Rect(-Reach, 0, 2 * Reach, MathF.Max(height, Speech) + 3);
        sign.Picture(picture);
        sign.LogoAnimator = Logo(sign, medal, height);
    }

    static void Light(LightingPlacementObjectBase sign, float height)
    {
        var glow = new SceneObject("light", sign.Transform).Add<SpriteRenderer>();
        glow.Transform.LocalPosition = new Vector3(0, height / 2, 0.1f);
        (glow.Sprite, glow.SharedMaterial) = (Glow, GlowShader.Material);
        sign.LightMeshRenderer = glow;
        sign.LightIlluminanceColor = new Color32(128, 104, 48, 128);
        sign.LightButtonSize = new Vector2(190, 170);
        sign.LightButtonOffset = new Vector2(0, (Head - height / 2) * GroundDrawing.Tile + sign.LightButtonSize.Y / 2);
    }

    static Animator Logo(LightingPlacementObjectBase sign, string medal, float height)
    {
        var logo = new SceneObject("logo", sign.Transform).Add<Animator>();
        var button = MathF.Max(height, Speech);
        logo.Transform.LocalPosition = new Vector3(0, button + 0.5f, 0);
        logo.Table = MakeLogoMotions((height - button) / sign.LogoScale);
        logo.Shown = logo.Part("medal", medal);
        return logo;
    }

    /// <summary>The medal hangs small over its stand, and makes room for the button when that opens.</summary>
    /// <param name="rest">Where the medal hangs, from the button's place.</param>
    static ClipTable MakeLogoMotions(float rest)
    {
        const float small = 0.62f, lift = 1.25f;
        var graph = new StateGraph("sign").Switch("isOpen");
        graph.State("out").To("in").When("isOpen");
        var open = graph.State("in");
        open.To("out").Unless("isOpen");
        open.To("stay").After(1);
        graph.State("stay").To("out").Unless("isOpen");

        var table = new ClipTable(graph);
        table["out"] = Pose(new Clip("out", 0.25f), Clip.Smooth((0, lift), (0.25f, rest)), Clip.Smooth((0, 1), (0.25f, small)));
        table["in"] = Pose(
            new Clip("in", 0.4f), Clip.Smooth((0, rest), (0.25f, lift + 0.2f), (0.4f, lift)), Clip.Smooth((0, small), (0.25f, 1.12f), (0.4f, 1)));
        table["stay"] = Pose(
            new Clip("stay", 1.6f, loops: true), Clip.Smooth((0, lift), (0.8f, lift + 0.08f), (1.6f, lift)), Clip.Smooth((0, 1), (1.6f, 1)));
        return table;

        static Clip Pose(Clip clip, Curve height, Curve size) => clip.Move("medal", y: height).Scale("medal", size, size);
    }

    /// <summary>Words in ink.</summary>
    public static WorldLabel Lettering(this PlacementObject sign, string name, Vector2 place, float size)
    {
        var label = new SceneObject(name, sign.Transform).Add<WorldLabel>();
        label.Transform.LocalPosition = new Vector3(place, -0.01f);
        (label.Size, label.Colour, label.Weight, label.Markup) = (size, Palette.Ink.ToColor(), 0.05f, false);
        return label;
    }
}
