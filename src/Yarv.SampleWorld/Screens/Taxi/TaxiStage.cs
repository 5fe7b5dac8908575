/*
 * Builds what the ride map shows in space: the stage with camera, sea and clouds, a relief
 * template for each province, and the curtain for a change of province. Build and Curtain hang
 * their objects under a panel, while Province returns a template that TaxiContent registers. Stage
 * and reliefs are put on the TaxiMap layer, the only one in the stage camera's mask; the curtain
 * is on the UI layer. The map's own shaders don't test depth, so the order numbers decide what
 * covers what: sea -1, relief 0, clouds 1, sky 2.
 */
using System.Linq;
using System.Numerics;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>What the taxi's map consists of: a stage with sea and clouds, and a relief for each province.</summary>
static class TaxiStage
{
    /// <summary>The sea goes on beyond all that the camera can see.</summary>
    const float SeaSide = 24;

    /// <summary>A round of drifting clouds.</summary>
    static readonly Vector2 CloudTile = new(4.6f, 0.9f);

    /// <param name="panel">It makes a copy of the stage for each visit.</param>
    public static TaxiMapDisplay Build(Component panel)
    {
        var stage = new SceneObject("map", panel.Transform).Add<TaxiMapDisplay>();
        stage.CameraTarget = new SceneObject("target", stage.Transform).Transform;
        stage.MapRoot = new SceneObject("province", stage.Transform);
        stage.DisplayCamera = AddCamera(stage);
        stage.SeaMeshRenderer = Add(stage, "sea", Mesh.Quad("sea", Rect.Around(default, new Vector2(SeaSide))), Sea(), -1);

        var clouds = Clouds();
        // Each entry holds y, z and speed. The two upper strips drift one way and the two lower
        // ones the other; all four share one material.
        foreach (var (y, height, speed) in new[] { (2.9f, -0.3f, 0.025f), (2.3f, -0.5f, 0.02f), (-2.5f, -0.4f, -0.025f), (-3.2f, -0.6f, -0.02f) })
        {
            var layer = Add(stage, "clouds", CloudStrip(), clouds, 1);
            layer.Transform.LocalPosition = new Vector3(0, y, height);
            var drift = layer.Add<Dravik.SM_UVScroller>();
            (drift.SpeedX, drift.SpeedY) = (speed, 0);
        }

        // At volume 1 the shader shows puffs at the ring's outer edge, where the vertices are
        // opaque. At the inner edge their alpha of 0 raises the volume to 2, and no puff is left.
        // Scaled by 7, the clear opening reaches 4.2 from the centre.
        var sky = Add(stage, "sky", SkyFrame(), TaxiShaders.Cloud(Puffs(), 1), 2);
        (sky.Transform.LocalPosition, sky.Transform.LocalScale) = (new Vector3(0, -3.05f, -4.1f), new Vector3(7, 7, 1));
        // Has to follow the last child, since it reaches those that exist by now.
        stage.Object.SetLayer(LayerID.TaxiMap, children: true);
        stage.Object.Active = false;
        return stage;
    }

    /// <summary>
    /// The mesh has two materials: one with the province's own picture, one with the card pictures
    /// gathered in a sprite book.
    /// </summary>
    public static SceneObject Province(WorldBuilder world, ReliefPlan plan)
    {
        var template = SceneObject.Template($"map_{plan.Province:D6}");
        var map = template.Add<TaxiMap>();
        var sprites = new SpriteBook(world.Cache) { Unit = ReliefPlan.Unit };
        foreach (var card in plan.Cards)
            _ = sprites[card.Picture];
        // Asking for each picture put it into the book. The pages are closed before the mesh is
        // built, because the mesh needs the final places of the sprites.
        sprites.ClosePages();
        map.MeshRenderer = Add(map, "relief", ReliefMesh.Build(plan, name => sprites[name]), new Material(TaxiShaders.Relief) { Name = "relief" }, 0);
        map.MeshRenderer.SharedMaterial.Set(Shaders.MainTexture, SpriteBook.Single($"taximap/{plan.Province}").Texture);
        var cards = new Material(TaxiShaders.Relief) { Name = "cards" };
        // Makes the shader read _CardTex instead of _MainTex.
        cards.Switch("CARDS", true);
        // Only the first page is used, so all card pictures of a plan must fit on it.
        cards.Set(Shader.Id("_CardTex"), sprites.Textures[0]);
        // Materials go by index to the parts of the mesh, so their order matters.
        map.MeshRenderer.SharedMaterials = [map.MeshRenderer.SharedMaterial, cards];

        map.Points = [.. plan.Fields.Select(field =>
        {
            // Throws if no zone has this field as its MapFieldId, so each field in a plan needs
            // one.
            var zone = Fields.Zones.First(zone => zone.MapFieldId == field.Field);
            var point = new SceneObject(zone.Name, map.Transform).Add<TaxiMapPathPoint>();
            (point.PositionId, point.Transform.LocalPosition) = (zone.PosId, new Vector3(ReliefPlan.ToMap(field.Place.X, field.Place.Y), 0));
            // Gives only the label's position, and null means no label; the words come from the
            // zone.
            if (field.Name is { } name)
            {
                var region = new SceneObject("region", map.Transform).Add<TaxiMapRegionLabel>();
                (region.RegionName, region.Transform.LocalPosition) = (zone.Name, new Vector3(ReliefPlan.ToMap(name.X, name.Y), 0));
            }

            return point;
        })];
        template.SetLayer(LayerID.TaxiMap, children: true);
        return template;
    }

    /// <summary>Closes over the map while the province changes.</summary>
    public static TaxiAreaChangeCloud Curtain(Component panel)
    {
        // At volume 2 no puff shows on opaque vertices, so the curtain starts open. Lowering the
        // volume closes it, and at 0 it covers everything.
        var cloud = new SceneObject("curtain", panel.Transform).Add<TaxiAreaChangeCloud>();
        cloud.MeshRenderer = cloud.Add<MeshRenderer>();
        (cloud.MeshRenderer.Mesh, cloud.MeshRenderer.SharedMaterial) = (Mesh.Quad("curtain", new Rect(-1, -1, 2, 2)), TaxiShaders.Cloud(Puffs(), 2));
        (cloud.MeshRenderer.SortingLayerId, cloud.MeshRenderer.Order) = (SortingLayerID.UI, 50);
        cloud.Object.Layer = LayerID.UI;
        cloud.Object.Active = false;
        return cloud;
    }

    /// <summary>
    /// The background is the same blue as the shader's deep water, so no edge shows where the sea
    /// ends.
    /// </summary>
    static Camera AddCamera(Component stage)
    {
        var camera = new SceneObject("camera", stage.Transform).Add<Camera>();
        (camera.FieldOfView, camera.Near, camera.Far) = (60, 0.1f, 60);
        (camera.Mask, camera.Depth, camera.Clear, camera.Background) = (1 << LayerID.TaxiMap, 5, ClearMode.Colour, Palette.Rgb(0x7CCBE6).ToColor());
        return camera;
    }

    static MeshRenderer Add(Component parent, string name, Mesh mesh, Material material, int order)
    {
        var renderer = new SceneObject(name, parent.Transform).Add<MeshRenderer>();
        (renderer.Mesh, renderer.SharedMaterial, renderer.Order) = (mesh, material, order);
        return renderer;
    }

    /// <summary>
    /// Sets only the waves; the depth picture that the shader also reads differs by province.
    /// </summary>
    static Material Sea()
    {
        var sea = new Material(TaxiShaders.Sea) { Name = "sea" };
        sea.Set(Shaders.MainTexture, Repeated("taximap/waves"));
        return sea;
    }

    static Material Clouds()
    {
        var clouds = new Material(Shaders.Flat) { Name = "clouds" };
        clouds.Set(Shaders.MainTexture, Repeated("taximap/clouds"));
        return clouds;
    }

    static Texture Puffs() => Repeated("taximap/puffs");

    /// <summary>
    /// Sea, clouds and puffs use texture coordinates beyond 1, so the picture must repeat and needs
    /// a texture to itself.
    /// </summary>
    static Texture Repeated(string picture)
    {
        var texture = SpriteBook.Single(picture).Texture;
        texture.Repeats = true;
        return texture;
    }

    static Mesh CloudStrip()
    {
        // U is stretched to 24 / 4.6, about 5.2 rounds of clouds along the strip, while V stays at
        // a single one. Apply must come after the change.
        var mesh = Mesh.Quad("cloud strip", Rect.Around(default, new Vector2(SeaSide, CloudTile.Y)));
        for (var i = 0; i < mesh.Uv.Length; i++)
            mesh.Uv[i].X *= SeaSide / CloudTile.X;
        mesh.Apply();
        return mesh;
    }

    /// <summary>A square ring that is clear at its inner edge.</summary>
    static Mesh SkyFrame()
    {
        // Each corner gives an outer and an inner vertex, so even indices are outer and odd ones
        // inner. Two triangles fill each of the four sides, and the middle stays empty. The corner
        // (-1, 1) gets the texture place (0, 0), its inner partner (0.2, 0.2).
        const float inner = 0.6f;
        Vector2[] corners = [new(-1, 1), new(1, 1), new(-1, -1), new(1, -1)];
        var mesh = new Mesh("sky frame")
        {
            Vertices = [.. corners.SelectMany(static corner => new[] { new Vector3(corner, 0), new Vector3(corner * inner, 0) })],
            Uv = [.. corners.SelectMany(static corner => new[] { corner, corner * inner }).Select(static corner => new Vector2(1 + corner.X, 1 - corner.Y) / 2)],
            Colours = [.. corners.SelectMany(static _ => new[] { Color32.White, new Color32(255, 255, 255, 0) })],
            Indices = [[0, 2, 1, 1, 2, 3, 3, 2, 6, 7, 3, 6, 4, 7, 6, 4, 5, 7, 4, 0, 5, 0, 1, 5]],
        };
        mesh.Apply();
        return mesh;
    }
}
