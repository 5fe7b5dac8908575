using System.Collections.Generic;
using Dravik;
using Yarv.MMO.Room.API;

namespace Yarv;

/// <summary>
/// Knows the graph variables of every shared object that a graph steers. Three of them travel through the room: the target, a counter and a
/// flag. The variables are those of the running graphs, no copies.
/// </summary>
public sealed class VistrelDataManager : SingletonComponent<VistrelDataManager>
{
    public const string TargetSyncID = "TargetSyncID";
    public const string ActionInt = "ActionInt";
    public const string ActionFlg = "ActionFlg";

    readonly Dictionary<long, FsmVariable[]> variables = new(30);

    /// <summary>Whether a variable of a graph is to be known here.</summary>
    public static bool CheckVistrelParams(FsmVariable? variable) =>
        variable is FsmBool or { Name: TargetSyncID or ActionInt or ActionFlg };

    public bool IsManaged(long syncId) => variables.ContainsKey(syncId);

    /// <summary>Takes the place of what the object had before.</summary>
    public void AddObjectVariable(long syncID, FsmVariable[] valList) => variables[syncID] = valList;

    /// <summary>Null for an unknown object or name.</summary>
    public FsmVariable? GetVistrelVariableData(long syncID, string variableName)
    {
        foreach (var variable in variables.GetValueOrDefault(syncID, []))
            if (variable.Name == variableName)
                return variable;
        return null;
    }

    /// <summary>0 for none.</summary>
    public long GetTargetSyncID(long syncID) => Get<FsmLong>(syncID, TargetSyncID)?.Value ?? 0;

    public void SetTargetSyncID(long syncID, long setID) => Set<FsmLong, long>(syncID, TargetSyncID, setID);

    public int GetActionInt(long syncID) => Get<FsmInt>(syncID, ActionInt)?.Value ?? 0;

    public bool GetActionFlg(long syncID) => Get<FsmBool>(syncID, ActionFlg)?.Value ?? false;

    /// <summary>Takes over what the client tells that runs the enemy.</summary>
    public void SetVistrelParam(StatusNpc.Parameter? param)
    {
        if (param is null)
            return;
        SetTargetSyncID(param.SyncId, param.VistrelTargetSyncId);
        Set<FsmInt, int>(param.SyncId, ActionInt, param.VistrelActCheckNum);
        Set<FsmBool, bool>(param.SyncId, ActionFlg, param.VistrelActFlg);
    }

    T? Get<T>(long syncID, string name) where T : FsmVariable => GetVistrelVariableData(syncID, name) as T;

    void Set<TVariable, T>(long syncID, string name, T value) where TVariable : FsmVariable<T>
    {
        if (Get<TVariable>(syncID, name) is { } variable)
            variable.Value = value;
    }
}
