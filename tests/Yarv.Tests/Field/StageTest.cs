/*
 * Sets up a StageManager on hand-made bundles, so that derived tests can create fields and look at
 * their chips. The constructor creates the managers, stores the assets of the stage itself and
 * waits until the stage is ready. A test then calls StoreField to describe a field and Build to
 * have the stage create it, in that order, because Build stores nothing. Map and StoreField must
 * agree on placement 1, and the cells that StoreField fills refer to the chip data of category 10
 * from StoreStage.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dravik;
using Yarv.Network;
using Yarv.Networking;
using Yarv.Proto.Game2room;

namespace Yarv.Tests;

/// <summary>
/// A stage for fields of 20 × 10 cells in a row, with a floor on which one stands at a height of 2, and a start above it. Only field 1 has
/// somebody who walks: the test, which moves the player's rectangle.
/// </summary>
public abstract class StageTest : ServiceTest
{
    protected const int Width = 20;

    /// <summary>
    /// Field initializers run before the base constructor, so the bundles exist before ServiceTest
    /// does its own setup.
    /// </summary>
    readonly ShippedBundles shipped = new();

    protected StageTest()
    {
        Credentials.Use(new Credential("https://localhost", "https://localhost", "https://localhost") { CertificatePins = [] });
        AssetManager.InitializeAssetManager();
        MasterDataManager.CreateObject();
        TimeManager.CreateObject();
        PlacementObjectManager.CreateObject();
        Stage = StageManager.CreateObject();
        // The assets must be stored before Initialize runs, and the constructor returns only once
        // IsInitialized is true.
        StoreStage();
        Stage.Run(Stage.Initialize());
        Until(() => Stage.IsInitialized);
    }

    protected StageManager Stage { get; }

    /// <summary>Chips that are seen.</summary>
    protected int ShownChips
    {
        get
        {
            List<MapChip> chips = [];
            Stage.GetAll(Scope.Children, chips);
            // A chip can exist with its renderer switched off, so the length of the list alone
            // would not do.
            return chips.Count(chip => chip.MySpriteRenderer.Enabled);
        }
    }

    public override void Dispose()
    {
        base.Dispose();
        shipped.Dispose();
        GC.SuppressFinalize(this);
    }

    protected static MapGroup Map(int fieldId) => new() { FieldId = fieldId, PlacementId = 1, FieldObjects = [] };

    protected static void StoreField(int fieldId, Action<FieldData>? change = null, params PlacementSaveData[] placed)
    {
        var cells = new ChipData[Width * 10];
        // Row 0 is the bottom and gets chip 2, which has no collider points. Row 1 gets chip 1,
        // whose edge lies 0.5 above its centre, so the floor is at height 2. The other eight rows
        // keep the default cell.
        cells.AsSpan(0, Width).Fill(new ChipData(10, 2));
        cells.AsSpan(Width, Width).Fill(new ChipData(10, 1));
        // Fields are laid side by side: field 1 starts at x = 0, field 3 at (3 - 1) * 20 = 40.
        var data = new FieldData
        {
            Width = Width, Height = 10, FieldOffset = new Vector2((fieldId - 1) * Width, 0), ChipCategories = [10], IsBottomExtension = false,
            Layers = [new() { Width = Width, Height = 10, GridChips = cells, SortingLayerId = SortingLayerID.MiddleStage }],
        };
        // The change comes before the bundle is added, so a test can alter every default above.
        change?.Invoke(data);
        ShippedBundles.Add(AssetPath.FieldData.Of(fieldId), data);
        ShippedBundles.Add(
            AssetPath.NewFieldObjectData.Of(fieldId, 1),
            new FieldObjectData { ObjectData = [new() { Type = FieldLayerData.LayerType.Posture, LayerName = "Objects", Events = placed }] });
        ShippedBundles.Add(
            AssetPath.FieldData.MiniMap.Of(fieldId),
            new Texture("map", 2, 1));
    }

    protected static SceneObject Template<T>(string name) where T : Component, new()
    {
        var template = SceneObject.Template(name);
        template.Add<T>();
        return template;
    }

    protected Field Build(int fieldId)
    {
        Field? built = null;
        // The field arrives through the callback, so frames have to pass until it has been called.
        Stage.CreateAsyncField(Map(fieldId), false, field => built = field);
        Until(() => built != null);
        return built!;
    }

    static void StoreStage()
    {
        ShippedBundles.Add(AssetPath.TemplateAt("stage/mapchip"), Template<MapChip>("mapchip"));
        foreach (var name in (string[])["mapchipopaque", "mapchiptransparent", "loadingfieldborder"])
            ShippedBundles.Add(new("stage/materials/" + name, name + ".mat"), new Material(Shaders.Flat) { Name = name });
        ShippedBundles.Add("stage/fieldthumbnailview", new BundleWriter());

        var picture = new Texture("chip", 1, 1);
        var sprite = new Sprite(picture);
        var chips = new BundleWriter();
        chips.Add("chip.png", picture);
        chips.Add("chip", sprite);
        chips.Add("chip_0010000001.asset", new MapChipData
        {
            Name = "chip_0010000001", Sprite = sprite, IsOpaque = true, Layer = LayerID.Stage, MaxHeight = 0.5f,
            EdgeColliderPoints = [new(-0.5f, 0.5f), new(0.5f, 0.5f)],
        });
        chips.Add("chip_0010000002.asset", new MapChipData { Name = "chip_0010000002", Sprite = sprite });
        ShippedBundles.Add("mapchip/data/0010", chips);
        ShippedBundles.Add(AssetPath.TemplateAt("stage/event/playerstart"), Template<PlayerStart>("playerstart"));
    }
}
