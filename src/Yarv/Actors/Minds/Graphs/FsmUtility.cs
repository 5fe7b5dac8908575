using System;
using System.Linq;
using System.Numerics;
using Dravik;
using Engine;
using Vistrel;

namespace Yarv;

/// <summary>Gives graphs to objects.</summary>
public static class FsmUtility
{
    /// <summary>Lets the object run a copy of the graph.</summary>
    public static VistrelBehaviour AddBehaviour(SceneObject target, StateMachine graph)
    {
        var runner = target.Add<VistrelBehaviour>();
        runner.Setup(graph);
        runner.Enable();
        return runner;
    }

    /// <summary>The object's graph with that number; null when there is none.</summary>
    public static StateMachine? GetGraph(SceneObject? target, int group)
    {
        if (target == null)
            return null;
        using var runners = TemporaryListPool<VistrelBehaviour>.Get;
        target.GetAll(Scope.Self, runners.List);
        foreach (var runner in runners.List)
            if (runner.Group == group && runner.Prepare())
                return runner.StateMachine;
        return null;
    }

    /// <summary>The nearest of all objects in the world that have that name; null when there is none.</summary>
    public static SceneObject? FindClosestByName(SceneObject target, string name) => FindClosest(target, other => other.Name == name);

    /// <inheritdoc cref="FindClosestByName"/>
    public static SceneObject? FindClosestByTag(SceneObject target, string tag) => FindClosest(target, other => other.Tag == tag);

    /// <summary>Loads a line of what events say.</summary>
    /// <param name="messagePath">File and number, with a colon between.</param>
    /// <param name="onFinishLoad">Gets an empty text if the file or the line is missing.</param>
    public static void LoadMessage(string messagePath, Action<string> onFinishLoad)
    {
        var parts = messagePath.ToLowerInvariant().Split(':');
        var (file, line) = (parts[0], parts.Length > 1 ? parts[1] : "");
        AssetManager.LoadAsync<TextAsset>(new("talk/vistreltalk/" + file.Replace(".txt", ""), file), loaded =>
        {
            var text = FindLine(loaded.Asset.Text, line);
            loaded.Release();
            onFinishLoad(text);
        }, _ => onFinishLoad(""));
    }

    public static bool CompareFloat(float first, float second, FloatComparer comparer) => comparer switch
    {
        FloatComparer.Less => first < second,
        FloatComparer.Greater => first > second,
        FloatComparer.Equal => Dravik.Math.FloatEqual(first, second),
        FloatComparer.NotEqual => !Dravik.Math.FloatEqual(first, second),
        FloatComparer.LessOrEqual => first <= second,
        FloatComparer.GreaterOrEqual => first >= second,
        _ => false,
    };

    static SceneObject? FindClosest(SceneObject target, Func<SceneObject, bool> isMeant)
    {
        using var all = TemporaryListPool<Transform>.Get;
        World.FindAll(all.List);
        var place = target.Transform.Position;
        return all.List.Select(static other => other.Object).Where(other => other != target && isMeant(other))
            .MinBy(other => Vector3.DistanceSquared(other.Transform.Position, place));
    }

    /// <summary>Each line has a number and a text, with a comma between.</summary>
    static string FindLine(string file, string number)
    {
        foreach (var line in file.EnumerateLines())
            if (line.IndexOf(',') is > 0 and var comma && int.TryParse(line[..comma], out var id) && int.TryParse(number, out var wanted) && id == wanted)
                return line[(comma + 1)..].ToString();
        return "";
    }
}
