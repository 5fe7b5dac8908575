/*
 * Builds the template of an effect that covers the view with white wedges round a clear middle.
 * Draw paints them once into a texture; after that the shader does all the moving, by mirroring
 * the texture and by showing more or less of it.
 */
using System;
using Engine;
using SkiaSharp;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>Wedges of paper that point to the middle of the view. They jump from one side to the other, as drawn frame by frame.</summary>
static class SpeedLines
{
    const float Width = 288;
    const float Height = 512;
    const int Count = 64;

    /// <summary>The picture grows towards the middle with the amount.</summary>
    const string Vertex = """
        out vec2 texel;
        uniform float _Amount, _Time;
        void main()
        {
            vec2 side = 1.0 - 2.0 * mod(floor(_Time * vec2(14.0, 7.0)), 2.0);
            texel = 0.5 + position.xy * side * mix(0.2, 0.5, _Amount);
            gl_Position = vec4(position.xy, 0, 1);
        }
        """;

    const string Fragment = """
        in vec2 texel;
        out vec4 result;
        uniform sampler2D _MainTex;
        uniform vec4 _Color;
        void main()
        {
            result = texture(_MainTex, texel) * _Color;
        }
        """;

    public static IntensiveLine Build()
    {
        var lines = SceneObject.Template("intensiveline").Add<IntensiveLine>();
        lines.MeshObj = lines.Object;
        lines.Material = new Material(new Shader("SpeedLines", new ShaderPass(Vertex, Fragment) { DepthTest = false })) { Name = "speedlines" };
        lines.Material.Set(Shaders.MainTexture, SpriteBook.Single(Picture.Sized("speedlines", Width, Height, Draw) with { Scale = 1 }).Texture);
        return lines;
    }

    static void Draw(SKCanvas canvas)
    {
        for (var i = 0; i < Count; i++)
        {
            // The shift is at most 0.72 of a step, so wedges never change places. For i = 1 it is
            // 0.56, which puts the wedge at about 8.8 degrees.
            var (sin, cos) = MathF.SinCos((i + i * 37 % 10 * 0.08f) * MathF.Tau / Count);
            var (near, half) = (0.62f + i * 53 % 17 * 0.018f, 2 + i * 29 % 7 * 1.1f);
            var (x, y) = (Width / 2, Height / 2);
            // Twice as far out as the picture's edge, so the broad ends are cut off unseen.
            var (farX, farY) = (x + cos * Width, y + sin * Height);
            canvas.Fill(Polygon(x + cos * x * near, y + sin * y * near, farX - sin * half * 2, farY + cos * half * 2,
                farX + sin * half * 2, farY - cos * half * 2), SKColors.White);
        }
    }
}
