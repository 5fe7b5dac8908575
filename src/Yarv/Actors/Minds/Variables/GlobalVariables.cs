using System.Collections.Generic;
using Engine;

namespace Yarv;

/// <summary>
/// Variables that all graphs share until the game returns to its title. A graph gets at one by a variable of its own with the same name and
/// <see cref="FsmVariable.IsShared"/>.
/// </summary>
public sealed class GlobalVariables : DataAsset
{
    /// <summary>Where the built-in ones lie.</summary>
    public const string ResourceName = "GlobalVariables";

    static List<FsmVariable>? loaded;

    [Stored] public List<FsmVariable> Variables = [];

    static GlobalVariables() => World.OnReload(static () => loaded = null);

    /// <summary>Null for an unknown name.</summary>
    public static FsmVariable? GetVariable(string name)
    {
        foreach (var variable in loaded ??= Load())
            if (variable.Name == name)
                return variable;
        return null;
    }

    /// <summary>False if there is none of that name for such a value. None is ever added.</summary>
    public static bool SetVariable(string name, object? value)
    {
        if (GetVariable(name) is not { } variable || !variable.Accepts(value))
            return false;
        variable.SetValue(value);
        return true;
    }

    /// <summary>The object has gone to its pool: nothing holds it any more.</summary>
    public static void Forget(EngineObject gone)
    {
        foreach (var variable in loaded ?? [])
            if (variable is FsmObject held && held.Value == gone || variable is FsmSceneObject other && other.Value == gone)
                variable.Init();
    }

    /// <summary>What stands for the graph's own variables in its running copy.</summary>
    internal static List<(object Original, object Replacement)> FindSharedBy(IReadOnlyList<FsmVariable> variables)
    {
        List<(object, object)> found = [];
        foreach (var variable in variables)
            if (variable.IsShared && GetVariable(variable.Name) is { } shared && shared.GetType() == variable.GetType())
                found.Add((variable, shared));
        return found;
    }

    /// <summary>Copies, as the asset itself keeps what it begins with.</summary>
    static List<FsmVariable> Load()
    {
        var asset = Resources.Load<GlobalVariables>(ResourceName);
        return asset == null ? [] : asset.Variables.ConvertAll(static variable => StoredType.Copy(variable));
    }
}
