using System.Collections.Generic;
using System.Numerics;
using Engine;
using Yarv.Proto.Game2room;

namespace Yarv;

/// <summary>
/// A placed object as the data of a field or the room tell it. What a parameter means is known by its place alone: see
/// <see cref="BaseEventParams"/>.
/// </summary>
public sealed class PlacementSaveData
{
    /// <summary>Names the template too.</summary>
    [Stored] public string Name = "";

    [Stored] public PlacementType EventType;

    /// <summary>The class.</summary>
    [Stored] public string TypeName = "";

    [Stored] public Vector3 Position;
    [Stored] public Quaternion Rotation = Quaternion.Identity;
    [Stored] public Vector3 Scale = Vector3.One;

    /// <summary>Names the object in the whole room; −1 for one that isn't shared.</summary>
    [Stored] public long SyncId = BaseEvent.InvalidSyncId;

    /// <summary>Scripts find the object by it; −1 for none.</summary>
    [Stored] public int EventId = -1;

    [Stored] public int LandmarkId;
    [Stored] public List<int> IntParams = [];
    [Stored] public List<float> FloatParams = [];
    [Stored] public List<string> StringParams = [];
    [Stored] public List<bool> BooleanParams = [];
    [Stored] public List<Vector2> Vector2Params = [];
    [Stored] public int VersionId;

    public bool IsSync => SyncId != BaseEvent.InvalidSyncId;

    ParamLists Lists => new(IntParams, FloatParams, StringParams, BooleanParams, Vector2Params);

    public T Read<T>() where T : BaseEventParams, new() => Lists.Read<T>();

    public void Write(BaseEventParams told) => Lists.Write(told);

    public void AddIntParam(int param) => IntParams.Add(param);

    public void AddFloatParam(float param) => FloatParams.Add(param);

    public void AddStringParam(string param) => StringParams.Add(param);

    public void AddBoolParam(bool param) => BooleanParams.Add(param);

    public void AddVector2Param(Vector2 param) => Vector2Params.Add(param);

    /// <summary>The default answers for records that are older than the parameter.</summary>
    public int GetIntParam(int index, int defaultValue = 0) => Get(IntParams, index, defaultValue);

    /// <inheritdoc cref="GetIntParam"/>
    public float GetFloatParam(int index, float defaultValue = 0) => Get(FloatParams, index, defaultValue);

    /// <inheritdoc cref="GetIntParam"/>
    public string GetStringParam(int index, string defaultValue = "") => Get(StringParams, index, defaultValue);

    /// <inheritdoc cref="GetIntParam"/>
    public bool GetBoolParam(int index, bool defaultValue = false) => Get(BooleanParams, index, defaultValue);

    /// <inheritdoc cref="GetIntParam"/>
    public Vector2 GetVector2Param(int index, Vector2 defaultValue = default) => Get(Vector2Params, index, defaultValue);

    /// <summary>The name, or that of the decoration which stands in its place at present.</summary>
    public string GetReplaceName() =>
        PlacementObjectManager.IsValid ? PlacementObjectManager.I.PlacementNameReplace(Name) : Name;

    /// <summary>Takes over what the room says. False, and nothing is changed, when the object has no full placement.</summary>
    public bool FormatSaveDataFromFieldObjectEvent(FieldObjectEvent obj)
    {
        if (obj.Pos is not [var x, var y, var z, ..] || obj.Rot is not [var i, var j, var k, var w, ..]
            || obj.Scale is not [var width, var height, var depth, ..])
            return false;

        Name = obj.Name;
        EventType = (PlacementType)obj.EventType;
        TypeName = obj.TypeName;
        SyncId = obj.SyncId;
        EventId = obj.EventId;
        LandmarkId = obj.LandmarkId;
        VersionId = obj.VersionId;
        Position = new Vector3(x, y, z);
        Rotation = new Quaternion(i, j, k, w);
        Scale = new Vector3(width, height, depth);
        IntParams = obj.IntParams ?? [];
        FloatParams = obj.FloatParams ?? [];
        StringParams = obj.StringParams ?? [];
        BooleanParams = [];
        foreach (bool flag in obj.BoolParams)
            BooleanParams.Add(flag);
        Vector2Params = obj.Vector2Params.ConvertAll(static v => new Vector2(v.X, v.Y));
        return true;
    }

    static T Get<T>(List<T> values, int index, T defaultValue) => index >= 0 && index < values.Count ? values[index] : defaultValue;
}
