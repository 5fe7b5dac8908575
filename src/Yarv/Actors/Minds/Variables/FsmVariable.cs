using System;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>
/// A value that the nodes of a graph share: whoever holds the same variable as the graph reads and writes the graph's. What stands in
/// no graph is private to its action.
/// </summary>
public abstract class FsmVariable
{
    /// <summary>By which the room and the game's screens find it.</summary>
    [Stored] public string Name = "";

    /// <summary>All graphs share it, if <see cref="GlobalVariables"/> has one of that name and kind.</summary>
    [Stored] public bool IsShared;

    /// <summary>Raised with each write, also when the value stays the same.</summary>
    public event Action<FsmVariable>? OnVariableChange;

    /// <summary>A new variable for values of that kind; null when there is none.</summary>
    public static FsmVariable? For(object? value) => value switch
    {
        string => new FsmString(),
        bool => new FsmBool(),
        int => new FsmInt(),
        long => new FsmLong(),
        float => new FsmFloat(),
        Vector2 => new FsmVector2(),
        Vector3 => new FsmVector3(),
        Color => new FsmColor(),
        Character => new FsmCharacter(),
        SceneObject => new FsmSceneObject(),
        EngineObject => new FsmObject(),
        object[] => new FsmArray(),
        _ => null,
    };

    public abstract bool Accepts(object? value);

    /// <summary>Throws on a value of another kind.</summary>
    public abstract void SetValue(object? value);

    /// <summary>Takes over what another one holds.</summary>
    public abstract void SetValue(FsmVariable source);

    public abstract object? GetValue();

    /// <summary>Back to nothing.</summary>
    public abstract void Init();

    protected void Tell() => OnVariableChange?.Invoke(this);
}
