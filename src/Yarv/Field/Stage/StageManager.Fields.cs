using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;
using Yarv.Proto.Game2room;

namespace Yarv;

// The fields: which stand, which of them is the player's, and which may go.
public sealed partial class StageManager
{
    const int NoField = -1;

    readonly FieldDataManager fieldDataManager = new();
    readonly StageBoundariesManager boundariesManager = new();
    readonly List<Field> fields = [];

    /// <summary>The enchant that lies on the player's characters for as long as they are where they are; 0 for none.</summary>
    int fieldEnchantId;

    /// <summary>The player is in a field.</summary>
    public static bool IsField { get; private set; }

    /// <summary>The player's; the last one while he is at school.</summary>
    public static Field? CurrentField { get; private set; }

    /// <summary>−1 before the first one.</summary>
    public static int CurrentFieldId { get; private set; } = NoField;

    /// <summary>All that stand.</summary>
    public IReadOnlyList<Field> Fields => fields;

    static List<MapGroup> Maps => BattleSceneManager.IsValid && BattleSceneManager.I.CurrentBattleData is { } data ? data.Maps : [];

    public static MapGroup? FindMapGroup(List<MapGroup> mapGroups, int fieldId) => mapGroups.Find(map => map.FieldId == fieldId);

    /// <summary>Builds a field of the map. The callback gets none when that is impossible, or when the field goes before it stands.</summary>
    /// <param name="isPreLoad">Slowly, beside the game, after all that were asked for so before.</param>
    public void CreateAsyncField(int fieldId, int objectid, bool isPreLoad, Action<Field?>? onComplete = null)
    {
        if (Maps.Find(map => map.FieldId == fieldId && map.PlacementId == objectid) is { } mapGroup)
            CreateAsyncField(mapGroup, isPreLoad, onComplete);
        else
            onComplete?.Invoke(null);
    }

    /// <inheritdoc cref="CreateAsyncField(int,int,bool,Action{Field})"/>
    public void CreateAsyncField(MapGroup mapGroup, bool isPreLoad, Action<Field?>? onComplete = null)
    {
        var entry = fieldDataManager.CreateField(mapGroup, isPreLoad);
        if (onComplete is null)
            return;
        entry.IsDestination = true;
        entry.Observe(onComplete);
    }

    /// <summary>Has a field of the map stand soon. Whoever gives a callback is on his way there, and the field waits for him.</summary>
    public void BackgroundLoadingField(int fieldId, Action<Field?>? onComplete = null)
    {
        if (FindMapGroup(Maps, fieldId) is { } mapGroup)
            CreateAsyncField(mapGroup, true, onComplete);
        else
            onComplete?.Invoke(null);
    }

    public bool IsFinishAllFieldLoad() => fieldDataManager.IsFinishAllFieldLoad();

    /// <summary>Makes a field the player's.</summary>
    public void SetField(Field field, int fieldId)
    {
        var wasRestRoom = CurrentField != null ? IsRestRoom(CurrentField) : (bool?)null;
        (CurrentField, CurrentFieldId, IsField) = (field, fieldId, true);
        field.CacheField.IsDestination = false;
        ChangeFieldEnchant(GetFieldEnchantId(fieldId));

        if (IsRestRoom(field) != wasRestRoom && LocalPlayer.Hud() is { } panel)
            if (IsRestRoom(field))
                panel.OnEnterRestRoom(false);
            else
                panel.OnExitRestRoom();
        UserManager.I.OnSetField(fieldId);
    }

    /// <summary>The player has come into another field that stands. Those that can't be reached from there soon go.</summary>
    public void ChangeField(int fieldId)
    {
        if (fields.Find(one => one.FieldId == fieldId) is not { } field)
            return;
        SetField(field, fieldId);
        Log.Info($"The player comes to {field.FieldName}");
        ChangeEnvironmentInRoomType(fieldId, false, false);
        CameraManager.I.OnSetupField(UserManager.I.MyUser, field);
        DeleteFieldsBut(FindReachable(field));
        SetBackGround(field);
        if (LocalPlayer.Hud() is { } panel)
            panel.SetFieldName(field.FieldName);
    }

    public void SetBackGround(Field field) =>
        SetBackGround(field.FieldId, field.Data.BackGround.LocationId, field.Data.BackGround.BackGroundId, field.GetRect());

    /// <summary>For rooms that are no fields. Ids of −1 stand for no backdrop.</summary>
    public void SetBackGround(int fieldid, int locationId, int backgroundId, Rect fieldrect) =>
        BackGroundManager.NextBGObject = new BGObjectInformation(fieldid, locationId, backgroundId, fieldrect);

    /// <summary>What the camera may show around a place; everything where there is no field.</summary>
    /// <param name="cameraSize">Width and height of the view.</param>
    /// <param name="minY">Lowest place of the camera; it doesn't matter.</param>
    /// <param name="maxY">Highest place of the camera.</param>
    public void GetBoundariesRect(
        Vector2 pos, Vector2 cameraSize, float minY, float maxY, out float left, out float right, out float top, out float bottom)
    {
        (left, right, top, bottom) = (float.NegativeInfinity, float.PositiveInfinity, float.PositiveInfinity, float.NegativeInfinity);
        if (CurrentField == null || !IsField)
            return;
        var limits = boundariesManager.GetBoundariesRect(CurrentField!, pos, cameraSize, maxY);
        (left, right, top, bottom) = (limits.X, limits.Right, limits.Top, limits.Y);
    }

    /// <summary>For a field that is being built.</summary>
    internal void AddCameraBoundaryFieldData(int fieldId, FieldData data) => boundariesManager.Add(fieldId, data);

    internal void RemoveCameraBoundaryFieldData(int fieldId, bool isThumbnail) => boundariesManager.Remove(fieldId, isThumbnail);

    /// <summary>Takes in a field that stands now.</summary>
    internal void OnFieldBuilt(Field field)
    {
        fields.Add(field);
        foreach (var other in fields)
            foreach (var root in other.MapChipRootObjects)
                root.CheckExtentionChipFieldRect();
        boundariesManager.Add(field);
        field.ValidateFirstPositionChips();
        CreateErosionChips(field);
        field.FieldName = FindZone(field.CacheField.MapGroup)?.Name ?? "";
    }

    /// <summary>The field itself, those to which its edges lead, and those to which theirs lead.</summary>
    static HashSet<int> FindReachable(Field field)
    {
        HashSet<int> reachable = [field.FieldId];
        foreach (var neighbour in I.FindNeighbours(field))
        {
            reachable.Add(neighbour);
            if (I.fields.Find(one => one.FieldId == neighbour) is { } standing)
                reachable.UnionWith(I.FindNeighbours(standing));
        }

        return reachable;
    }

    IEnumerable<int> FindNeighbours(Field field) =>
        field.Postures.SelectMany(posture => posture.Events.BackReadAreaRanges).Select(area => area.TargetFieldId)
            .Where(id => FindMapGroup(Maps, id) is not null);

    void DeleteFieldsBut(HashSet<int> stayFields)
    {
        foreach (var fieldId in fieldDataManager.LoadFieldIds.ToArray())
            if (!stayFields.Contains(fieldId) && fieldDataManager.Find(fieldId) is { IsDestination: false })
                DeleteField(fieldId);
    }

    void DeleteField(int fieldId)
    {
        if (fields.RemoveAll(field => field.FieldId == fieldId) > 0)
            boundariesManager.Remove(fieldId, false);
        fieldDataManager.DeleteCacheFieldData(fieldId);
    }

    /// <summary>Characters that come from elsewhere lack the enchant, so it is also given when it hasn't changed.</summary>
    void ChangeFieldEnchant(int enchantId)
    {
        foreach (var character in UserManager.I.MyUser.Charas)
        {
            if (fieldEnchantId != enchantId && fieldEnchantId > 0)
                character.EnchantController?.Remove(fieldEnchantId);
            if (enchantId > 0)
                character.EnchantController?.AddFieldEnchant(enchantId);
        }

        fieldEnchantId = enchantId;
    }
}
