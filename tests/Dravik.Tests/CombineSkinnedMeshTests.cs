/*
 * Checks that skinned bodies joined into one mesh look as they did apart. Body makes small
 * renderers with one shared bone and one of their own, and Corners works out where the bones put
 * the vertices of a submesh, so bodies and result can be compared by position. The scene objects
 * live in the global world, which Dispose clears after each test.
 */
using System;
using System.Linq;
using System.Numerics;
using Dravik;

public sealed class CombineSkinnedMeshTests : IDisposable
{
    readonly Material red = new(Shaders.Flat);
    readonly Material blue = new(Shaders.Flat);
    readonly Transform shared = new SceneObject("shared").Transform;

    public void Dispose() => World.Clear();

    [Fact]
    public void Materials_and_bones_stand_once_and_every_vertex_stays_where_it_was()
    {
        var left = Body(new Vector3(-3, 0, 0), red, blue);
        var right = Body(new Vector3(3, 1, 0), blue);
        var output = new SceneObject("output");
        // Away from the origin, so that a result that depended on the output's own place would
        // show.
        output.Transform.Position = new Vector3(0, 5, 0);

        Assert.True(EngineUtility.CombineSkinnedMesh([left, right], output));

        var combined = output.Get<SkinnedRenderer>()!;
        Assert.Equal([red, blue], combined.SharedMaterials);
        Assert.Equal([shared, left.Bones[1], right.Bones[1]], combined.Bones);
        // Red has one triangle of left; blue has one of each body, so six indices.
        Assert.Equal([3, 6], combined.Mesh!.Indices.Select(i => i.Length));
        Assert.Equal(Corners(left), Corners(combined, 0));
        Assert.Equal([.. Corners(left, 1), .. Corners(right)], Corners(combined, 1));

        right.Bones[1].Position += Vector3.UnitX;
        // The first three corners are left's. The rest must follow right's bone, which shows that
        // the result uses the bones themselves.
        Assert.Equal(Corners(right), Corners(combined, 1).Skip(3));
        // The bounds are those from before the move: right's corners were (3, 1, 0), (3, 2, 0) and
        // (4, 1, 0). The moved corner at (5, 1, 0) does not widen them.
        Assert.Equal(new Vector3(4, 2, 0), combined.Bounds.Max);
    }

    [Fact]
    public void Nothing_gives_an_empty_mesh()
    {
        var output = new SceneObject("output");
        Assert.True(EngineUtility.CombineSkinnedMesh([], output));
        Assert.Empty(output.Get<SkinnedRenderer>()!.Mesh!.Indices);
    }

    /// <summary>A triangle for each material; its first corner follows the shared bone, the others one of its own.</summary>
    SkinnedRenderer Body(Vector3 place, params Material[] materials)
    {
        var body = new SceneObject("body").Add<SkinnedRenderer>();
        body.Transform.Position = place;
        body.Bones = [shared, new SceneObject("own", body.Transform).Transform];
        body.SharedMaterials = materials;
        body.Mesh = new Mesh("body")
        {
            Vertices = [Vector3.Zero, Vector3.UnitY, Vector3.UnitX],
            Weights = [new BoneWeight(0), new BoneWeight(1), new BoneWeight(1)],
            BindPoses = [Matrix4x4.CreateTranslation(place), Matrix4x4.Identity],
            Indices = [.. materials.Select((_, i) => i == 0 ? new[] { 0, 1, 2 } : [1, 2, 0])],
        };
        body.Mesh.Apply();
        return body;
    }

    static Vector3[] Corners(SkinnedRenderer body, int subMesh = 0) =>
    [
        .. body.Mesh!.Indices[subMesh].Select(i =>
        {
            var bone = body.Mesh.Weights[i].A;
            // With row vectors the bind pose acts first. The shared bone stays at the origin, so
            // its bind pose carries the place; the own bone is a child of the body and needs only
            // the identity.
            return Vector3.Transform(body.Mesh.Vertices[i], body.Mesh.BindPoses[bone] * body.Bones[bone].Matrix);
        }),
    ];
}
