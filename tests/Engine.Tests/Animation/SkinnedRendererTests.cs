/*
 * Checks what a SkinnedRenderer shares with its copies, the bone matrices it hands to a Painter,
 * and its bounds. The tests start from Body, a triangle that hangs on one bone, and then change
 * the renderer or the bone.
 */
using System.Numerics;

public class SkinnedRendererTests : EngineTest
{
    [Fact]
    public void Copies_share_the_mesh_and_have_their_own_triangles_and_colours()
    {
        var original = Body();
        var copy = EngineObject.Instantiate(original);
        Assert.Same(original.Mesh, copy.Mesh);
        copy.Indices[0] = 5;
        copy.Colours[1] = Color32.White;
        copy.Upload();
        // The renderer lists the triangles of both sub-meshes in one row, while the mesh keeps
        // them apart.
        Assert.Equal([0, 1, 2, 2, 1, 0], original.Indices);
        Assert.Equal([0, 1, 2], original.Mesh!.Indices[0]);
        Assert.Equal(default, original.Colours[1]);
    }

    [Fact]
    public void Bones_carry_vertices_to_where_the_bones_are()
    {
        var body = Body();
        // The vertex (0, 2, 0) lies 1 above the bone at (0, 1). Turned by 90 degrees that offset
        // becomes (-1, 0), and from (4, 0) it leads to (3, 0).
        body.Bones[0].Position = new Vector3(4, 0, 0);
        body.Bones[0].LocalAngles = new Vector3(0, 0, 90);
        var painter = new Painter();
        body.Draw(painter, 0);
        var bones = painter.Commands[0].Skin!.Bones;
        var vertex = new Vector4(body.Mesh!.Vertices[1], 1);
        // Each of the three vectors yields one coordinate, and the 1 in the vertex's fourth place
        // adds the shift.
        var placed = new Vector3(Vector4.Dot(vertex, bones[0]), Vector4.Dot(vertex, bones[1]), Vector4.Dot(vertex, bones[2]));
        Assert.True(Vector3.Distance(new Vector3(3, 0, 0), placed) < 1e-5f);
    }

    [Fact]
    public void Bounds_hold_for_a_hidden_body_and_can_be_widened()
    {
        var body = Body();
        body.Object.Active = false;
        body.Transform.Position = new Vector3(10, 0, 0);
        Assert.Equal(new Vector3(11, 2, 0), body.Bounds.Max);
        // The second argument is the upper corner and not a size: 10 + 3 gives 13.
        body.LocalBounds = new Bounds(-Vector3.One, new Vector3(3));
        Assert.Equal(new Vector3(13, 3, 3), body.Bounds.Max);
    }

    /// <summary>One triangle in two sub-meshes, on a bone that stands at (0, 1) while the mesh is made.</summary>
    static SkinnedRenderer Body()
    {
        var body = new SceneObject("body").Add<SkinnedRenderer>();
        var bone = new SceneObject("bone", body.Transform).Transform;
        bone.LocalPosition = Vector3.UnitY;
        // Taken before a test moves the bone, as the pose must undo the place the bone had when
        // the mesh was made.
        Matrix4x4.Invert(bone.Matrix, out var pose);
        body.Bones = [bone];
        body.Mesh = new Mesh("body")
        {
            Vertices = [Vector3.Zero, new Vector3(0, 2, 0), new Vector3(1, 0, 0)],
            Weights = [new BoneWeight(0), new BoneWeight(0), new BoneWeight(0)],
            BindPoses = [pose],
            Indices = [[0, 1, 2], [2, 1, 0]],
        };
        body.Mesh.Apply();
        return body;
    }
}
