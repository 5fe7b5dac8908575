/*
 * Turns the field plans into the assets of the world. AddTo is the way in: for each plan it adds
 * the grids of chips, the placed things, the backdrop, the maps and the chips themselves, and then
 * what belongs to whole provinces. Grids and chip assets meet only through the numbers that Chip
 * works out, so both must go on using it. Location and Look together name a field's backdrop and
 * chips.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;
using Yarv.Proto.Game2room;

namespace Yarv.SampleWorld;

/// <summary>The fields with their ground, what is placed in them, and their maps.</summary>
public static class FieldContent
{
    /// <summary>The room knows the layer by this name, too.</summary>
    internal const string Things = "Objects";

    /// <summary>The layer of chips that hides caves.</summary>
    internal const string Cover = "Cover";

    /// <summary>So many rows below a dungeon its events look: they lift the party over a talk, whose front comes later and goes sooner.</summary>
    const int EventDepth = 7;

    /// <summary>What a room tells about fields.</summary>
    public static List<MapGroup> MapsOf(params IEnumerable<int> fieldIds) =>
        [.. from id in fieldIds select Fields.Map(Fields.All.First(field => field.Id == id))];

    public static void AddTo(WorldBuilder world)
    {
        // Comes first, as it throws on a bad plan before anything is added. It also makes sure
        // that no two fields share Location and Look, under which one would claim the other's
        // asset names.
        FieldChecks.Refuse(FieldPlans.All);
        StageContent.AddTo(world);
        foreach (var plan in FieldPlans.All)
        {
            AddField(world, plan);
            AddBackdrop(world, plan);
            AddMaps(world, plan);
            AddChips(world, plan.Field);
        }

        foreach (var province in Provinces.Rows)
            AddProvince(world, province.Id);
        // Stands outside the loops because it goes through the plans of all provinces and dungeons
        // itself.
        NavigationContent.AddTo(world);
    }

    static void AddField(WorldBuilder world, FieldPlan plan)
    {
        var field = plan.Field;
        // HiddenDepth is EventDepth in a dungeon, and elsewhere the Depth of the deeper neighbour,
        // where a missing one counts as 0: beside fields of depth 3 and 5 it is 5. The field's own
        // Depth goes into BottomExtendLength instead.
        world.Add(AssetPath.FieldData.Of(field.Id), new FieldData
        {
            Width = field.Width,
            Height = field.Height,
            FieldOffset = new Vector2(field.X, 0),
            FieldType = field.Type,
            MaxBossCameraSize = 15,
            IsBottomExtension = plan.Depth > 0,
            BottomExtendLength = plan.Depth,
            HiddenDepth = field.IsDungeon ? EventDepth : Math.Max(plan.Left?.Depth ?? 0, plan.Right?.Depth ?? 0),
            ChipCategories = [field.Location],
            BackGround = new BackGroundData { LocationId = field.Location, BackGroundId = field.Look },
            Layers = [.. Layers()],
        });

        // Floors hang so low that they would hide the faces of those below.
        IEnumerable<FieldLayerData> Layers()
        {
            // Ground and floors read the same cells, but each answers null for what belongs to the
            // other, so no chip lies in both layers.
            yield return Grid("Ground", SortingLayerID.MiddleStage, (x, y) => plan.KindAt(x, y) is { IsFloor: false } kind ? kind : null);
            if (plan.Letters.Contains('='))
                yield return Grid("Floors", SortingLayerID.BackStage, (x, y) => plan.KindAt(x, y) is { IsFloor: true } kind ? kind : null);
            // CoverAt gives ground as if the cave weren't there, while the layers above keep the
            // cave open.
            if (plan.Letters.Contains('%'))
                yield return Grid(Cover, SortingLayer.Id("FrontStage"), plan.CoverAt);
        }

        FieldLayerData Grid(string name, int sortingLayer, Func<int, int, ChipKind?> kindAt) => new()
        {
            LayerName = name, Width = field.Width, Height = field.Height, GridChips = Chips(field, kindAt), SortingLayerId = sortingLayer,
        };

        var names = AssetPath.NewFieldObjectData;
        world.Add(names.Of(field.Id, 1), new FieldObjectData
        {
            ObjectData =
            [
                new()
                {
                    Type = FieldLayerData.LayerType.Posture, LayerName = Things, SortingLayerId = SortingLayerID.BackPlacementObject,
                    Events = Placement.Of(plan),
                },
            ],
        });
    }

    static void AddBackdrop(WorldBuilder world, FieldPlan plan)
    {
        var (names, field) = (AssetPath.FieldData.BackGround, plan.Field);
        // The asset goes by Location and Look, but the scenery is built under the field's id.
        world.Add(
            names.Of(field.Location, field.Look),
            SceneryContent.Build(world.Cache, $"bg_{field.Id}", plan.Scenery).Object);
    }

    /// <summary>Row by row, the lowest first.</summary>
    static ChipData[] Chips(Fields.Field field, Func<int, int, ChipKind?> kindAt)
    {
        // A cell's index is y * width + x: in a field 50 wide, index 103 is column 3 of row 2.
        // KindAt counts rows upwards, which puts the lowest first. Cells of air keep the default
        // ChipData.
        var (width, height) = (field.Width, field.Height);
        var cells = new ChipData[width * height];
        for (var i = 0; i < cells.Length; i++)
        {
            var (x, y) = (i % width, i / width);
            // Odd and even cells alternate like a chessboard: column 3 of row 2 adds up to 5 and
            // is odd. Chip ignores this for kinds without an odd picture.
            if (kindAt(x, y) is { } kind)
                cells[i] = Chip(field, kind, (x + y) % 2 == 1);
        }

        return cells;
    }

    /// <summary>Each look of a location has a hundred numbers for its chips.</summary>
    static ChipData Chip(Fields.Field field, ChipKind kind, bool isOdd) =>
        new(field.Location, (field.Look - 1) * 100 + kind.Number + (isOdd && kind.HasOdd ? ChipKind.All.Count : 0));

    static void AddMaps(WorldBuilder world, FieldPlan plan)
    {
        var (map, view) = (AssetPath.FieldData.MiniMap, AssetPath.FieldData.ExploreMap);
        var id = plan.Field.Id;
        world.Add(map.Of(id), FieldMapPictures.Map(plan));
        world.Add(view.Of(id), FieldMapPictures.Sketch(plan));
    }

    /// <summary>
    /// Adds a chip for each kind, whether or not the plan uses it, and a second one where the kind
    /// has an odd picture.
    /// </summary>
    static void AddChips(WorldBuilder world, Fields.Field field)
    {
        var sprites = new SpriteBook(world.Cache) { Unit = GroundDrawing.Tile };
        foreach (var kind in ChipKind.All)
        {
            Add(false, "");
            if (kind.HasOdd)
                Add(true, "_odd");

            // The number must be the one that the grids hold. With Look 3, kind 5 is 205, and its
            // odd twin is 205 plus ChipKind.All.Count. Kind numbers and that count together must
            // stay below 100, or they run into the next Look. IsFloor decides the layer and the
            // passing from below, and it overrules IsCeiling.
            void Add(bool isOdd, string ending) => world.Add(
                AssetPath.MapChip.Of(field.Location, Chip(field, kind, isOdd).ToString()),
                new MapChipData
                {
                    Sprite = sprites[$"chip/{field.Paper.Name}_{kind.Picture}{ending}"],
                    IsOpaque = kind.IsOpaque,
                    Layer = kind.IsFloor ? LayerID.StagePassGround : LayerID.Stage,
                    EdgeColliderPoints = kind.Points,
                    IsCeilingHit = kind.IsCeiling && !kind.IsFloor,
                    IsPassGround = kind.IsFloor,
                    IsSlope = kind.IsSlope,
                    GrassID = kind.IsTurf && field.Paper.HasGrass ? 1 : 0,
                    GrassRate = 30,
                    MaxHeight = kind.Points.Length > 0 ? 0.5f : 0,
                });
        }

        // Only after the loop, when the last sprite has been asked for.
        sprites.ClosePages();
    }

    /// <summary>
    /// Lays the fields side by side by their X, all from height 0. Dungeons are left out, and a
    /// province without other fields still gets its asset, with an empty list.
    /// </summary>
    static void AddProvince(WorldBuilder world, int province)
    {
        var maps = AssetPath.ProvinceMiniMapData;
        world.Add(maps.Of(province), new ProvinceMiniMapData
        {
            FieldMiniMapDatas =
            [
                .. from plan in FieldPlans.All
                   where plan.Field.Province == province && !plan.Field.IsDungeon
                   let place = new Rect(plan.Field.X, 0, plan.Field.Width, plan.Field.Height)
                   select new FieldMiniMapData { FieldId = plan.Field.Id, FieldRect = place },
            ],
        });
        TravelContent.AddTo(world, province);
    }
}
