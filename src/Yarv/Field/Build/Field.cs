using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.Proto.Game2room;

namespace Yarv;

/// <summary>
/// One field as it stands in the stage: its ground, which always carries, and its chips and objects, which live only near the player. A cell
/// measures one unit and counts from the lower left corner.
/// </summary>
[UpdateOrder(UpdateOrders.Field)]
public sealed partial class Field : SpaceBase
{
    /// <summary>How many cells the edges go on beyond the field.</summary>
    const int ExtensionValue = 9;

    /// <summary>Lets objects of the field lie over its chips.</summary>
    const float MapChipRootZOffset = 0.001f;

    readonly Dictionary<Collider2D, ChipInfo> edgeToChips = new(400);
    readonly List<AssetRef> keptAssets = [];
    bool isMainSetUp;

    /// <summary>None until they have come.</summary>
    public FieldData Data { get; private set; } = null!;

    public CacheField CacheField { get; private set; } = null!;

    public int FieldId => CacheField.FieldId;

    /// <summary>The layers of the field's own placed objects.</summary>
    public FieldLayerData[] ObjectData => CacheField.FieldObjectDataAsset.Asset!.ObjectData;

    /// <summary>For the player.</summary>
    public string FieldName { get; set; } = "";

    /// <summary>The layers of placed objects.</summary>
    public List<FieldLayerPosture> Postures { get; } = [];

    /// <summary>The layers of chips, back to front.</summary>
    public List<MapChipRootObject> MapChipRootObjects { get; } = [];

    /// <summary>All chips that block.</summary>
    public IReadOnlyCollection<ChipInfo> ChipInfos => edgeToChips.Values;

    public int ExtensionLeft { get; private set; }

    public int ExtensionRight { get; private set; }

    public int ExtensionBottom { get; private set; }

    public int ExtensionTop { get; private set; }

    /// <summary>How many rows of chips lie below the field, seen from here or from beside.</summary>
    public int RowsBelow => System.Math.Max(ExtensionBottom, Data.HiddenDepth);

    public override float BaseLeft => Data.Left;

    public override float BaseRight => Data.Right;

    public override float BaseBottom => Data.Bottom;

    public override float BaseTop => Data.Top;

    public override float Left => BaseLeft - ExtensionLeft;

    public override float Right => BaseRight + ExtensionRight;

    public override float Bottom => BaseBottom - ExtensionBottom;

    public override float Top => BaseTop + ExtensionTop;

    public override float CameraSize => Data.CameraSize + CameraManager.I.CalculateCameraOffset();

    public override float MinBossCameraSize => Data.MinBossCameraSize;

    public override float MaxBossCameraSize => Data.MaxBossCameraSize;

    public override string GetName() => FieldName;

    public Rect GetRect() => new(BaseLeft, BaseBottom, BaseWidth, BaseHeight);

    /// <summary>The left and lower edge belong to the field, so that of two neighbours only one has a point.</summary>
    public bool Contains(Vector2 point) => GetRect().Contains(point);

    /// <summary>Null for any other collider.</summary>
    public ChipInfo? GetChipInfo(Collider2D? collider) => collider != null ? edgeToChips.GetValueOrDefault(collider) : null;

    /// <summary>Takes over references, which the field gives back when it goes.</summary>
    public void KeepEnemyAssets(List<AssetRef> assets) => keptAssets.AddRange(assets);

    /// <inheritdoc cref="KeepEnemyAssets"/>
    public T Keep<T>(AssetRef<T> asset) where T : EngineObject
    {
        keptAssets.Add(asset);
        return asset.Asset;
    }

    /// <param name="isPreLoad">The player is elsewhere: nothing is urgent, and no frame may take long.</param>
    internal void SetupCacheField(CacheField cacheField, bool isPreLoad)
    {
        CacheField = cacheField;
        isMainSetUp = !isPreLoad;
    }

    /// <summary>Steps that make the ground.</summary>
    internal IEnumerator FieldDataSetup(FieldData fieldData)
    {
        Data = fieldData;
        Transform.LocalPosition = new Vector3(Data.FieldOffset, 0);
        ExtensionLeft = Data.IsLeftExtension ? ExtensionValue : 0;
        ExtensionRight = Data.IsRightExtension ? ExtensionValue : 0;
        ExtensionTop = Data.IsTopExtension ? ExtensionValue : 0;
        ExtensionBottom = !Data.IsBottomExtension ? 0 : Data.BottomExtendLength != 0 ? Data.BottomExtendLength : ExtensionValue;

        var chips = StageManager.I.MapChipManager;
        foreach (var locationId in Data.ChipCategories)
            chips.AddLocationId(locationId);
        yield return chips.RequestLoadMapChips(Data.Layers.SelectMany(layer => layer.GridChips));
        foreach (var layer in Data.Layers)
            if (layer.Type == FieldLayerData.LayerType.Grid)
            {
                var depth = MapChipRootZOffset + LayerToZValue.LayerIDToZValue(layer.SortingLayerId);
                MapChipRootObjects.Add(new MapChipRootObject(this, layer, Transform.LocalPosition + new Vector3(0, 0, depth)));
            }

        yield return FieldColliderSetUp();
    }

    /// <summary>Steps that place the objects.</summary>
    /// <param name="fieldObjects">What the room adds, by the names of the layers.</param>
    internal IEnumerator FieldObjectDataSetup(FieldObjectData fieldObjectData, List<FieldObject> fieldObjects)
    {
        List<FieldObject> left = [.. fieldObjects];
        foreach (var layer in fieldObjectData.ObjectData)
        {
            if (layer.Type != FieldLayerData.LayerType.Posture)
                continue;
            var fieldObject = left.Find(other => other.LayerName == layer.LayerName);
            if (fieldObject is not null)
                left.Remove(fieldObject);
            var records = FieldLayerPosture.GetRecords(layer, fieldObject);
            if (records.Count == 0)
                continue;
            EnemyDownload.Start(records);

            var root = new SceneObject("Layer_" + layer.LayerName, Transform) { Active = false };
            root.Transform.LocalPosition = new Vector3(0, 0, LayerToZValue.LayerIDToZValue(layer.SortingLayerId));
            var posture = root.Add<FieldLayerPosture>();
            posture.SetData(layer, FieldId);
            Postures.Add(posture);
            yield return PlacementObjectManager.I.PopEvents(posture, records, FieldId);
        }

        RegisterCulling();
    }

    /// <summary>The last step of all objects, now that they can find each other. From here on they live.</summary>
    internal void FieldObjectLateSetup()
    {
        foreach (var posture in Postures)
            posture.Events.LatedSetupData();
        foreach (var posture in Postures)
            posture.Object.Active = true;
    }

    /// <summary>Asks the server who stands in the field and what its boards offer.</summary>
    internal void RequestPlacementObjectState()
    {
        List<int> npcIds = [];
        List<int> questBoardIds = [];
        foreach (var posture in Postures)
        {
            foreach (var point in posture.Events.NPCPoints)
                npcIds.Add(point.NpcId);
            foreach (var placed in posture.Events.PlacementObjects)
                if (placed is LightingQuestSignageObject board)
                    questBoardIds.Add(board.BoardId);
        }

        PlacementObjectManager.I.RequestPlacementObjectUpdate(npcIds, questBoardIds);
    }

    public override void Cleanup()
    {
        IsSetupComplete = false;
        culledObjects.Clear();
        foreach (var root in MapChipRootObjects)
            root.Cleanup();
        MapChipRootObjects.Clear();
        foreach (var asset in keptAssets)
            asset.Release();
        keptAssets.Clear();
        CleanupGrass();
        if (Data != null)
            foreach (var locationId in Data.ChipCategories)
                StageManager.I.MapChipManager.RemoveLocationId(locationId);
    }

    protected override void OnFrame()
    {
        if (!IsSetupComplete || LocalPlayer.User() is not { HasMainChara: true } user)
            return;
        if (user.MainChara.Object.Active && user.ValidateRectInt != user.ValidateRectIntOld)
            OnChangeValidateRect(user.ValidateRectInt);
    }

    /// <summary>One collider for each chip that blocks. They are never joined, since each tells what it belongs to.</summary>
    IEnumerator FieldColliderSetUp()
    {
        var ground = CreateColliderRoot("ColliderStageRoot", LayerID.Stage);
        var passGround = CreateColliderRoot("ColliderStagePassGroundRoot", LayerID.StagePassGround);
        foreach (var root in MapChipRootObjects)
            for (var x = 0; x < Data.Width; x++)
            {
                if (!isMainSetUp)
                    yield return LightYield.Instance;
                for (var y = 0; y < Data.Height; y++)
                    SetUpChip(root, x, y, ground, passGround);
            }
    }

    SceneObject CreateColliderRoot(string name, int layer) => new(name, Transform) { Layer = layer };

    void SetUpChip(MapChipRootObject root, int x, int y, SceneObject ground, SceneObject passGround)
    {
        var chip = StageManager.I.MapChipManager.GetMapChipAsset(root.GetChipData(x, y));
        if (chip == null || chip.EdgeColliderPoints.Length == 0 || chip.Layer is not (LayerID.Stage or LayerID.StagePassGround))
            return;
        var middle = new Vector2(x + 0.5f, y + 0.5f);
        var collider = (chip.Layer == LayerID.Stage ? ground : passGround).Add<PolylineCollider2D>();
        collider.Points = System.Array.ConvertAll(chip.EdgeColliderPoints, point => point + middle);
        edgeToChips.Add(collider, new ChipInfo(root, x, y, collider, chip));
        PopGrass(chip, middle + Data.FieldOffset);
    }
}
