/*
 * Builds the mesh of a cube from six turned copies of one side. Each side is three squares, one
 * above the other: an ink edge, a coloured card and an icon. Fold gathers corners, texture
 * coordinates and colours in shared lists but keeps two lists of triangles, so that card and icons
 * can have different materials.
 */
using System.Collections.Generic;
using System.Numerics;
using Yarv.SampleWorld;

namespace Viewer;

/// <summary>A box folded out of coloured card, with an icon on each side.</summary>
static class PaperBox
{
    const float Edge = 0.04f;

    /// <summary>What lies on a face stands this far above what is under it.</summary>
    const float Lift = 0.004f;

    /// <summary>
    /// Angles are in degrees about x, y and z, and turn the side that faces -z to its place on the
    /// box.
    /// </summary>
    static readonly (string Icon, Tone Tone, Vector3 Angles)[] Faces =
    [
        ("star", Palette.Yuzu, new(0, 0, 0)), ("heart", Palette.Coral, new(0, 90, 0)), ("onigiri", Palette.Leaf, new(0, 180, 0)),
        ("bulb", Palette.Teal, new(0, 270, 0)), ("gem", Palette.Violet, new(90, 0, 0)), ("coin", Palette.Sky, new(270, 0, 0)),
    ];

    /// <summary>Card and icons have a sub-mesh each, and a side is 1 long.</summary>
    public static void Fold(Kit kit, MeshRenderer into)
    {
        List<Vector3> corners = [];
        List<Vector2> uv = [];
        List<Color32> colours = [];
        List<int> card = [];
        List<int> icons = [];
        foreach (var (icon, tone, angles) in Faces)
        {
            var turn = Quaternion.CreateFromYawPitchRoll(
                float.DegreesToRadians(angles.Y), float.DegreesToRadians(angles.X), float.DegreesToRadians(angles.Z));
            Add(card, turn, 0.5f, 0, new Rect(0, 0, 1, 1), Palette.Ink.ToColor());
            Add(card, turn, 0.5f - Edge, Lift, new Rect(0, 0, 1, 1), tone.ToColor());
            // Edge, card and icon lie at 0, 0.004 and 0.008 above the side. At equal heights they
            // would flicker through each other.
            Add(icons, turn, 0.3f, 2 * Lift, kit.Sprites[$"icon/{icon}"].Uv, Color.White);
        }

        into.Mesh = new Mesh("paper box")
        {
            Vertices = [.. corners], Uv = [.. uv], Colours = [.. colours], Indices = [[.. card], [.. icons]],
        };
        into.Mesh.Apply();
        var pictures = new Material(Shaders.Flat);
        // The texture of the first icon serves all six, so the icons must share one sheet. The
        // materials follow the order of the mesh's index lists: card, then icons.
        pictures.Set(Shaders.MainTexture, kit.Sprites[$"icon/{Faces[0].Icon}"].Texture);
        into.SharedMaterials = [Shaders.SolidMaterial, pictures];

        void Add(List<int> triangles, Quaternion turn, float half, float lift, Rect area, Color colour)
        {
            // The triangles come before their corners, because corners.Count is then the index of
            // the first new one. The second square gets 4, 5, 6 and 4, 6, 7.
            foreach (var corner in (int[])[0, 1, 2, 0, 2, 3])
                triangles.Add(corners.Count + corner);
            foreach (var (x, y) in ((int, int)[])[(0, 0), (0, 1), (1, 1), (1, 0)])
            {
                corners.Add(Vector3.Transform(new Vector3((2 * x - 1) * half, (2 * y - 1) * half, -0.5f - lift), turn));
                uv.Add(area.Min + area.Size * new Vector2(x, y));
                colours.Add((Color32)colour);
            }
        }
    }
}
