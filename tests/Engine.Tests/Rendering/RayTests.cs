/*
 * Casts a ray from the middle of the screen along the z axis and checks which boxes it reports and
 * in what order. Only "near" and "far" qualify; each of the others has one reason to be left out,
 * such as its place, a flat side, being switched off, or holding the eye inside.
 */
using System;
using System.Linq;
using System.Numerics;

public class RayTests : EngineTest
{
    [Fact]
    public void A_ray_meets_boxes_nearest_first()
    {
        var camera = new SceneObject("camera").Add<Camera>();
        camera.Transform.Position = new Vector3(0, 0, -10);
        Box("far", new(0, 0, 5));
        Box("near", new(0, 0, 1)).Transform.LocalAngles = new Vector3(0, 0, 45);
        Box("aside", new(3, 0, 1));
        Box("flat", new(0, 0, 2)).Transform.LocalScale = new Vector3(1, 1, 0);
        Box("hidden", new(0, 0, 3)).Enabled = false;
        Box("around the eye", new(0, 0, -10));
        Box("other layer", new(0, 0, 4)).Object.Layer = 5;
        var hits = new BoxCollider3D[4];
        var ray = camera.Ray(new(Screen.Width / 2f, Screen.Height / 2f));
        Assert.Equal(2, BoxCollider3D.Raycast(ray, hits, ~(1 << 5)));
        Assert.Equal(["near", "far"], hits.Take(2).Select(h => h.Name));
        // With room for one hit the nearest must be kept, though "far" was created first. The
        // count is what was written, not what was met.
        Assert.Equal(1, BoxCollider3D.Raycast(ray, hits.AsSpan(0, 1)));
        Assert.Equal("near", hits[0].Name);
    }

    static BoxCollider3D Box(string name, Vector3 place)
    {
        var box = new SceneObject(name).Add<BoxCollider3D>();
        box.Transform.Position = place;
        return box;
    }
}
