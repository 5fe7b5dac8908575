using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;
using Yarv.Network;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

// What is where: fields by place, zones, and what stands in the fields.
public sealed partial class StageManager
{
    /// <summary>Side of the blocks by which places are named, like those of a street map.</summary>
    const int BlockSize = 20;

    readonly List<PlacementObject> targetablePlacementObjects = new(30);
    int targetableVersion = -1;
    (int X, int Y) shownBlock = (-1, -1);

    /// <summary>What attacks may aim at.</summary>
    public List<PlacementObject> TargetablePlacementObjects
    {
        get
        {
            if (targetableVersion == PlacementObjectManager.I.Version)
                return targetablePlacementObjects;
            targetableVersion = PlacementObjectManager.I.Version;
            targetablePlacementObjects.Clear();
            foreach (var placed in PlacementObjectManager.I.GetAllEvents().PlacementObjects)
                if (placed.IsTargetable)
                    targetablePlacementObjects.Add(placed);
            return targetablePlacementObjects;
        }
    }

    /// <summary>The ways from the schoolyard into the school. They come and go by themselves.</summary>
    public List<LightingSchoolMoveObject> SchoolMoveObjects { get; } = new(5);

    /// <summary>Of the player's field.</summary>
    public Rect CurrentFieldRect => IsField && CurrentField != null ? CurrentField.GetRect() : default;

    public bool IsRestRoom() => IsRestRoom(CurrentField);

    public static bool IsRestRoom(Field? field) => field != null && field!.Data.FieldType == FieldTypes.RestRoom;

    public bool ContainsFields(Vector2 pos) => GetFieldData(pos) != null;

    /// <summary>The field at a place; none outside.</summary>
    public Field? GetFieldData(Vector2 pos)
    {
        foreach (var field in fields)
            if (field.Contains(pos))
                return field;
        return null;
    }

    /// <summary>−1 outside.</summary>
    public int GetFieldId(Vector2 pos) => GetFieldData(pos) is { } field ? field.FieldId : NoField;

    /// <summary>Chips hide the sky there.</summary>
    public bool IsShieldingByField(Vector2 pos)
    {
        foreach (var field in fields)
            if (field.Contains(pos) && field.IsExistChipData(pos - field.Data.FieldOffset))
                return true;
        return false;
    }

    /// <param name="fieldId">0 for the player's field.</param>
    public MasterZone? GetMasterZoneData(int fieldId)
    {
        if (!BattleSceneManager.IsValid)
            return null;
        var id = fieldId == 0 ? BattleSceneManager.I.CurrentFieldId : fieldId;
        var map = FindMapGroup(Maps, id) ?? FindMapGroup(BattleSceneManager.I.PrevMaps ?? [], id);
        return FindZone(map);
    }

    public MasterZone? GetCurrentMasterZoneData() => GetMasterZoneData(0);

    /// <summary>The kind of place that the backdrop shows.</summary>
    public int CurrentBGID => BackGroundManager.CurrentBGObject.LocationId;

    /// <summary>What lies on all of the player's characters in his field; 0 for nothing.</summary>
    public int GetCurrentFieldEnchantId() => fieldEnchantId;

    /// <summary>All of a kind that stand in the fields.</summary>
    public T[] GetPlacementObjects<T>() where T : PlacementObject =>
        [.. PlacementObjectManager.I.GetAllEvents().PlacementObjects.OfType<T>()];

    /// <summary>Where somebody who got lost comes back: the start of the field, or else anything that stands in reach.</summary>
    public Vector2 GetRecoveryPosition()
    {
        if (PlacementObjectManager.I.GetAllEvents().PlayerStarts.Find(start => start.FieldId == CurrentFieldId) is { } start)
            return start.CalcStartPosition().AsVector2();
        return FindPlace<LightingEventSignageObject>() ?? FindPlace<FastTravelObject>() ?? FindPlace<PlacementObject>() ?? Vector2.Zero;
    }

    /// <summary>Tells the player in which block of the field he is, from A-1 on.</summary>
    /// <param name="isForce">Also when it is still the same.</param>
    public void UpdateFieldPositionName(bool isForce)
    {
        if (CurrentField == null || LocalPlayer.MainChara() is not { } character)
            return;
        var place = character.GetPosition2D() - CurrentField.Data.FieldOffset;
        var block = (X: (int)place.X / BlockSize, Y: (int)place.Y / BlockSize);
        if (block == shownBlock && !isForce)
            return;
        shownBlock = block;
        if (LocalPlayer.Hud() is { } panel)
            panel.SetFieldPositonName($"{(char)('A' + block.X)}-{block.Y + 1}");
    }

    static Vector2? FindPlace<T>() where T : PlacementObject
    {
        foreach (var placed in PlacementObjectManager.I.GetAllEvents().PlacementObjects)
            if (placed is T)
                return placed.GetPosition2D();
        return null;
    }

    static MasterZone? FindZone(MapGroup? map) => map is null ? null : MasterDataManager.I.MasterZones.Get(map.ZoneId);

    static int GetFieldEnchantId(int fieldId) => I.GetMasterZoneData(fieldId)?.EnchantId ?? 0;
}
