using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;
using SkiaSharp;

namespace Yarv.SampleWorld;

/// <summary>Hangs the pieces of a drawn figure on a skeleton, as one skinned mesh in the order of the pieces.</summary>
sealed class FigureBuilder
{
    /// <summary>Units of the drawing in one of the model; at a scale of 115 a figure stands on the canvas as it was drawn.</summary>
    public const float Unit = 115;

    /// <summary>Length over which one bone hands over to the next.</summary>
    const float Bend = 28;

    /// <summary>Largest cell of a piece that bends.</summary>
    const float Cell = 6;

    readonly FigureBone[] bones;
    readonly SceneObject template;
    readonly SheetPlan plan;
    readonly Transform[] transforms;
    readonly List<Vector3> vertices = [];
    readonly List<Vector2> uv = [];
    readonly List<BoneWeight> weights = [];
    readonly List<int> indices = [];
    readonly Dictionary<string, int[]> pieces = [];
    readonly List<FigurePart> parts = [];
    readonly List<int> subMeshes = [0];

    public FigureBuilder(string name, FigureBone[] bones, SheetPlan plan)
    {
        (this.bones, this.plan) = (bones, plan);
        template = SceneObject.Template(name);
        transforms = Array.ConvertAll(bones, AddBone);
    }

    /// <summary>Adds a piece that follows a chain of bones, each from its joint on.</summary>
    /// <param name="covers">It hides what the figure holds.</param>
    /// <param name="sheet">Where it is painted, if not on that of the figure.</param>
    public void Add(string piece, string[] chain, bool covers = false, SheetPlan? sheet = null)
    {
        sheet ??= plan;
        var area = sheet.Area(piece);
        int columns = chain.Length == 1 ? 1 : (int)MathF.Ceiling(area.Width / Cell);
        int rows = chain.Length == 1 ? 1 : (int)MathF.Ceiling(area.Height / Cell);
        var joints = Array.ConvertAll(chain, n => Array.FindIndex(bones, b => b.Name == n));
        int first = vertices.Count;
        for (int row = 0; row <= rows; row++)
            for (int column = 0; column <= columns; column++)
            {
                var point = new SKPoint(area.Left + area.Width * column / columns, area.Top + area.Height * row / rows);
                vertices.Add(Place(point));
                uv.Add(sheet.Uv(piece, point) + new Vector2(covers ? FigureShader.Covering : 0, 0));
                weights.Add(WeightsAt(point, joints));
            }

        var cells = new List<int>();
        for (int row = 0; row < rows; row++)
            for (int column = 0; column < columns; column++)
            {
                int corner = first + row * (columns + 1) + column, below = corner + columns + 1;
                cells.AddRange([corner, corner + 1, below, below, corner + 1, below + 1]);
            }

        pieces.Add(piece, [.. cells]);
    }

    /// <summary>Gives a name to pieces that show and hide together. Parts are drawn in the order in which they come here.</summary>
    public FigurePart AddPart(string name, params IEnumerable<string> pieceNames)
    {
        var part = new FigurePart(name, indices.Count, [.. pieceNames.SelectMany(piece => pieces[piece])]);
        indices.AddRange(part.Indices);
        parts.Add(part);
        return part;
    }

    /// <summary>All parts from here on have the next material.</summary>
    public void NextMaterial() => subMeshes.Add(indices.Count);

    public Figure Build(Material material, ClipTable? clips = null) => Build([material], clips);

    public Figure Build(Material[] materials, ClipTable? clips = null)
    {
        var mesh = new Mesh(template.Name)
        {
            Vertices = [.. vertices],
            Uv = [.. uv],
            Weights = [.. weights],
            Indices = [.. subMeshes.Zip([.. subMeshes.Skip(1), indices.Count], (start, end) => indices[start..end].ToArray())],
            BindPoses = Array.ConvertAll(bones, b => Matrix4x4.CreateTranslation(-Place(b.Place)) * Matrix4x4.CreateScale(b.Scale)),
        };
        mesh.Apply();
        var renderer = template.Add<SkinnedRenderer>();
        renderer.Mesh = mesh;
        renderer.Bones = transforms;
        renderer.LocalBounds = new Bounds(mesh.Bounds.Min - new Vector3(1), mesh.Bounds.Max + new Vector3(1));
        renderer.SharedMaterials = materials;
        template.Add<Animator>().Table = clips;
        return new Figure(template, parts);
    }

    public static Vector3 Place(SKPoint point) => new(point.X / Unit, -point.Y / Unit, 0);

    Transform AddBone(FigureBone bone)
    {
        var parent = bone.Above(bones) is { } above ? template.Find(above.Path)! : template;
        var made = new SceneObject(bone.Name, parent.Transform).Transform;
        made.LocalPosition = Place(bone.Offset(bones)) * (bone.Above(bones)?.Scale ?? 1);
        return made;
    }

    BoneWeight WeightsAt(SKPoint point, int[] joints)
    {
        if (joints.Length > 4)
            throw new ArgumentException("A piece can follow four bones at most.");
        Span<float> shares = stackalloc float[4];
        Span<byte> numbers = stackalloc byte[4];
        float passed = 1;
        for (int i = 0; i < joints.Length; i++)
        {
            numbers[i] = (byte)joints[i];
            float passedNext = i + 1 < joints.Length ? MathF.Min(passed, Passed(point, joints, i + 1)) : 0;
            shares[i] = passed - passedNext;
            passed = passedNext;
        }

        return new BoneWeight(numbers[0], numbers[1], numbers[2], numbers[3], new Vector4(shares));
    }

    /// <summary>From 0 before a joint to 1 beyond it, along the chain.</summary>
    float Passed(SKPoint point, int[] joints, int at)
    {
        var joint = bones[joints[at]].Place;
        var next = at + 1 < joints.Length ? bones[joints[at + 1]].Place : joint;
        var way = SKPoint.Normalize(next - bones[joints[at - 1]].Place);
        var offset = point - joint;
        float share = Math.Clamp((offset.X * way.X + offset.Y * way.Y) / Bend + 0.5f, 0, 1);
        return share * share * (3 - 2 * share);
    }
}
