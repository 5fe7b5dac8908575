using System;
using System.Collections.Generic;
using System.Numerics;

namespace Engine;

/// <summary>Draws into textures at once. Pixel rectangles count from the upper left with y down, source rectangles are uv.</summary>
public static class Draw
{
    static readonly Painter Painter = new();
    static readonly CanvasVertex[] Corners = new CanvasVertex[4];
    static readonly Material CopyMaterial = new(Shaders.Copy);
    static readonly Material TintMaterial = new(Shaders.Tint);
    static readonly List<(RenderTexture Texture, int Frame)> Temporaries = [];

    /// <summary>Takes the stage as it is now: after the world's camera the world, after the interface's camera both.</summary>
    public static void CopyStage(RenderTexture target) => GraphicsDevice.Current.Copy(Screen.Stage, target);

    /// <summary>Draws a whole picture over a whole target, with one pass of the material or with all of them.</summary>
    public static void Blit(Texture source, RenderTexture target, Material? material = null, int? pass = null)
    {
        Quad(new Rect(0, 0, 1, 1), new Rect(0, 0, 1, 1), Color32.White);
        Run(target, material ?? CopyMaterial, source, Matrix4x4.CreateOrthographicOffCenterLeftHanded(0, 1, 0, 1, -1, 1), pass);
    }

    /// <summary>Draws part of a picture into part of a target; a tint of 0.5 leaves colours unchanged.</summary>
    public static void Texture(RenderTexture target, Rect pixels, Texture texture, Rect source, Material? material, Color tint)
    {
        Quad(new Rect(pixels.X, target.Height - pixels.Top, pixels.Width, pixels.Height), source, (Color32)tint);
        Run(target, material ?? TintMaterial, texture,
            Matrix4x4.CreateOrthographicOffCenterLeftHanded(0, target.Width, 0, target.Height, -1, 1));
    }

    public static void Erase(RenderTexture target, params ReadOnlySpan<Rect> pixels)
    {
        foreach (var area in pixels)
            GraphicsDevice.Current.Erase(target, area with { Y = target.Height - area.Top });
    }

    public static void Read(RenderTexture target, Span<Color32> into) => GraphicsDevice.Current.Read(target, into);

    /// <summary>Draws a mesh with the cameras of this frame only.</summary>
    public static void Mesh(Mesh mesh, Matrix4x4 matrix, Material material, int layer) => PassingMeshes.Add(mesh, matrix, material, layer);

    /// <summary>A target to work on until the end of the frame.</summary>
    public static RenderTexture Temporary(int width, int height)
    {
        for (var i = 0; i < Temporaries.Count; i++)
        {
            var (texture, frame) = Temporaries[i];
            if (frame == Clock.Frame || texture.Width != width || texture.Height != height)
                continue;
            Temporaries[i] = (texture, Clock.Frame);
            return texture;
        }

        var made = RenderTexture.Create("Temporary", width, height);
        Temporaries.Add((made, Clock.Frame));
        return made;
    }

    /// <summary>Lets go of temporary targets that nobody has used for a second.</summary>
    internal static void EndFrame()
    {
        for (var i = Temporaries.Count - 1; i >= 0; i--)
        {
            if (Clock.Frame - Temporaries[i].Frame < 60)
                continue;
            Temporaries[i].Texture.FreeCopy();
            Temporaries.RemoveAt(i);
        }
    }

    static void Quad(Rect area, Rect uv, Color32 tint)
    {
        Corners[0] = new CanvasVertex(new Vector3(area.Min, 0), uv.Min, tint);
        Corners[1] = new CanvasVertex(new Vector3(area.X, area.Top, 0), new Vector2(uv.X, uv.Top), tint);
        Corners[2] = new CanvasVertex(new Vector3(area.Max, 0), uv.Max, tint);
        Corners[3] = new CanvasVertex(new Vector3(area.Right, area.Y, 0), new Vector2(uv.Right, uv.Y), tint);
    }

    static void Run(RenderTexture target, Material material, Texture texture, Matrix4x4 matrix, int? pass = null)
    {
        Painter.Clear();
        Painter.State = new DrawState { IsCanvas = true, OnlyPass = pass };
        Painter.Quads(material, texture, null, Corners);
        GraphicsDevice.Current.Draw(new RenderPass(target, matrix, ClearMode.Nothing, default), Painter.Vertices, Painter.Commands);
    }
}
