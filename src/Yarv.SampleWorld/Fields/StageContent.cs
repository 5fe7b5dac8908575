/*
 * Fills the world with what fields have in common. AddTo registers the map chip, its materials,
 * the thumbnail and the event points itself, then lets the sky, signs, weather, decorations,
 * things and vehicles add theirs, and ends with the cameras. Nearly everything passes through Add,
 * which stores a template in a bundle under its own name; SkyContent uses it too. The two
 * materials at the top are shared, so a change to one shows on everything that wears it.
 */
using System.Numerics;
using Engine;
using SkiaSharp;

namespace Yarv.SampleWorld;

/// <summary>What all fields share: the sky, the cameras, and the templates that fields are made of.</summary>
static class StageContent
{
    /// <summary>For all that stands in the fields.</summary>
    public static Material ClearMaterial { get; } = new(StageShaders.Clear) { Name = "stage" };

    /// <summary>For those of them that can be acted on now.</summary>
    public static Material OutlineMaterial { get; } = new(StageShaders.Outlined) { Name = "outline" };

    public static void AddTo(WorldBuilder world)
    {
        var chip = Template<MapChip>("mapchip");
        Add(world, "stage/mapchip", chip);
        AddMaterial(world, StageShaders.Solid, "mapchipopaque");
        AddMaterial(world, StageShaders.Clear, "mapchiptransparent");
        AddMaterial(world, StageShaders.FarClear, "loadingfieldborder");
        Add(world, "stage/fieldthumbnailview", Thumbnail());

        AddEvent<PlayerStart>(world);
        AddEvent<SpawnPoint>(world);
        AddEvent<SpawnGroup>(world);
        AddEvent<EnemyTerritory>(world);
        AddEvent<NPCPoint>(world);
        AddEvent<BackReadAreaRange>(world);

        SkyContent.AddTo(world);
        ProvinceSigns.AddTo(world);
        WeatherContent.AddTo(world);
        DecorationContent.AddTo(world);
        ThingCast.AddTo(world);
        Vehicles.AddTo(world);
        AddCameras(world);
    }

    static void AddCameras(WorldBuilder world)
    {
        // Both go into one bundle, where only their template names keep them apart.
        foreach (var effect in (CaptureEffectBehaviour[])[Template<CaptureMotionBlur>("capturemotionblur"), Template<CaptureFeedbackBlur>("capturefeedbackblur")])
        {
            effect.Mat = Shaders.FlatMaterial;
            Add(world, "cameraeffect", effect);
        }

        foreach (var effect in (Component[])[SpeedLines.Build(), Screentone.Build()])
        {
            effect.Object.Layer = LayerID.Overlay;      // seen also when the stage isn't
            Add(world, "cameraeffect", effect);
        }

        var camera = Template<CharacterCamera>("maincamera");
        camera.Transform.LocalPosition = new Vector3(0, 0, -18);
        (camera.LerpPower, camera.LimitImmidateBoundary, camera.TrackOwner.OwnerOffset) = (0, false, new Vector2(0, 4));
        // An orthographic view may begin behind its camera, hence a near plane of -1.
        var view = camera.Get<Camera>()!;
        (view.Orthographic, view.Size, view.Near, view.Far) = (true, CameraManager.DefaultCameraSize, -1, 100);
        // Shifts come before the or, so this clears just the bits of two layers and leaves all
        // others visible.
        view.Mask = ~(1 << LayerID.UI | 1 << LayerID.TaxiMap);
        world.Add(AssetPath.Camera.Of("MainCamera"), camera.Object);
    }

    static FieldThumbnailView Thumbnail()
    {
        const float BeforeClouds = -11;
        var view = Template<FieldThumbnailView>("fieldthumbnailview");
        view.MySpriteRenderer = Below<SpriteRenderer>(view, "picture");
        view.BorderMeshRenderer = Below<MeshRenderer>(view, "border");
        view.PlaneMeshRenderer = Below<MeshRenderer>(view, "clouds");
        view.LoadingSymbol = Below<SpriteRenderer>(view, "sign");
        // Sign and picture share a sorting layer, so the sign's order decides that it comes out on
        // top.
        view.MySpriteRenderer.SortingLayerId = view.LoadingSymbol.SortingLayerId = SortingLayerID.Overlay;
        view.LoadingSymbol.Order = 3;
        view.LoadingSymbol.Transform.LocalPosition = new Vector3(0, 0, BeforeClouds);
        view.LoadingSymbol.Sprite = SpriteBook.Single(
            new Picture("pinwheel", new(-40, -40, 40, 40), PropPictures.DrawSails) { Scale = 1.5f }, GroundDrawing.Tile);

        // Painted once and captured by the local function below, so both materials show the same
        // texture. It must exist before that function is called.
        var clouds = SpriteBook.Single(Picture.Sized("clouds", 1024, 384, DrawClouds) with { Scale = 0.5f }).Texture;
        (view.PlaneOpaque, view.PlaneTransparent) = (Clouds(StageShaders.FarSolid), Clouds(StageShaders.FarClear));
        return view;

        // The shader's name becomes part of the material's, which tells the opaque and the blended
        // one apart.
        Material Clouds(Shader shader)
        {
            var material = new Material(shader) { Name = "clouds" + shader.Name };
            material.Set(Shaders.MainTexture, clouds);
            return material;
        }
    }

    static void DrawClouds(SKCanvas canvas)
    {
        // Covers the whole picture first, because the opaque material doesn't blend and needs a
        // colour everywhere.
        canvas.Fill(0, 0, 1024, 384, Palette.Rgb(0xD3ECF7));
        // Steps of 173 that wrap at 1060 scatter the clouds without chance: number 6 is at x 1028,
        // number 7 at 141. Each lies 6.6 lower than the last and is painted over it, down to
        // 389.4, just past the lower edge.
        for (var i = 0; i < 60; i++)
            Backdrop.Cloud(canvas, i * 173 % 1060 - 10, i * 6.6f, 0.7f + i % 3 * 0.15f, SKColors.White, Palette.Rgb(0xD3ECF7), i * 6.6f);
    }

    /// <summary>
    /// Bundle and template are named after the type, so renaming a class moves its asset:
    /// PlayerStart becomes "playerstart.prefab".
    /// </summary>
    static void AddEvent<T>(WorldBuilder world) where T : Component, new() =>
        Add(world, AssetPath.StageEvent.GetAssetBundleName(typeof(T).Name), Template<T>(typeof(T).Name.ToLowerInvariant()));

    static void AddMaterial(WorldBuilder world, Shader shader, string name) =>
        world.Add(new("stage/materials/" + name, name + ".mat"), new Material(shader) { Name = name });

    /// <summary>
    /// The file takes the template's name, so a name may occur only once in a bundle.
    /// </summary>
    public static void Add(WorldBuilder world, string bundle, Component template) =>
        world.Add(new(bundle, template.Name + ".prefab"), template.Object);

    static T Template<T>(string name) where T : Component, new() => SceneObject.Template(name).Add<T>();

    static T Below<T>(Component parent, string name) where T : Component, new() => new SceneObject(name, parent.Transform).Add<T>();
}
