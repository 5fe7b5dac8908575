using System;
using System.Linq;
using System.Numerics;
using Engine;
using SkiaSharp;

namespace Yarv.SampleWorld;

/// <summary>
/// A weapon to hang on a hand: at the bone Weapon_R or Weapon_L, gloves at Weapon_R_Glove and Weapon_L_Glove. With the order of its bearer
/// it lies before the body and behind the hand that holds it; in the far hand of a person seen from the side it needs a lower one.
/// </summary>
public static class WeaponBody
{
    /// <summary>Behind the cover of hands, see <see cref="FigureShader.Human"/>.</summary>
    const float Depth = 0.01f;

    const float Size = 0.9f;

    /// <param name="type">One of <see cref="WeaponCutouts.Types"/>.</param>
    public static SceneObject Build(string type, bool isMaster = false)
    {
        var art = WeaponCutouts.Get(type, isMaster);
        if (type != "glove")
            return Build(type, art);

        // The game looks for the second of a pair by the end of its name.
        var pair = SceneObject.Template(type);
        var (mesh, material) = Draw(type, art);
        foreach (var name in (string[])["glove_R", "glove_L"])
            Show(new SceneObject(name, pair.Transform), mesh, material);
        return pair;
    }

    /// <param name="art">The hand holds its origin, and it points up.</param>
    internal static SceneObject Build(string name, Cutout art)
    {
        var template = SceneObject.Template(name);
        var (mesh, material) = Draw(name, art);
        Show(template, mesh, material);
        return template;
    }

    /// <summary>A pair for the back: the game hangs it on Wing_R, and the second one on Wing_L. One is turned, to be seen past the other.</summary>
    internal static SceneObject BuildWings(string name, Cutout art)
    {
        var pair = SceneObject.Template(name);
        foreach (var (wing, turn) in ((string, float)[])[("Wing_R", -34), ("Wing_L", -8)])
        {
            var (mesh, material) = Draw(wing, art, 1, FigureShader.Figure, turn);
            Show(new SceneObject(wing, pair.Transform), mesh, material);
        }

        return pair;
    }

    /// <summary>In pieces, so that it can bend.</summary>
    internal static SceneObject BuildRod(Cutout art)
    {
        const int pieces = 12;
        var template = SceneObject.Template("rod");
        var (mesh, material) = Draw("rod", art, pieces, FigureShader.Rod);
        Show(template, mesh, material);
        return template;
    }

    static (Mesh, Material) Draw(string name, Cutout art) => Draw(name, art, 1, FigureShader.Figure);

    /// <param name="pieces">Of the picture, along the weapon.</param>
    /// <param name="turn">In degrees; hands hold things across.</param>
    static (Mesh, Material) Draw(string name, Cutout art, int pieces, Shader shader, float turn = 90)
    {
        BodyPart[] piece = [new(name, art.Through(PathExtensions.Placed(0, 0, Size, turn)))];
        var plan = SheetPlan.Of(piece);
        var area = plan.Area(name);
        SKPoint[] corners = [.. Enumerable.Range(0, pieces + 1).SelectMany(i =>
        {
            var x = float.Lerp(area.Left, area.Right, (float)i / pieces);
            return (SKPoint[])[new(x, area.Bottom), new(x, area.Top)];
        })];
        var mesh = new Mesh(name)
        {
            Vertices = Array.ConvertAll(corners, c => FigureBuilder.Place(c) + new Vector3(0, 0, Depth)),
            Uv = Array.ConvertAll(corners, c => plan.Uv(name, c)),
            Colours = new Color32[corners.Length],
            Indices = [[.. Enumerable.Range(0, pieces).SelectMany(static i => (int[])[2 * i, 2 * i + 1, 2 * i + 3, 2 * i, 2 * i + 3, 2 * i + 2])]],
        };
        mesh.Apply();
        return (mesh, FigureShader.Material(shader, name, plan.Size, FigureSheet.Paint(name, plan, piece)));
    }

    static void Show(SceneObject part, Mesh mesh, Material material)
    {
        var renderer = part.Add<MeshRenderer>();
        (renderer.Mesh, renderer.SharedMaterial) = (mesh, material);
    }
}
