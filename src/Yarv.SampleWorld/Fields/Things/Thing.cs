using System;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>A kind of thing that does something in the fields: its number, and how its template is built.</summary>
sealed class Thing
{
    readonly Func<BaseEvent> build;
    readonly Action<PlacementSaveData>? usual;

    Thing(int number, Type type, Func<BaseEvent> build, Action<PlacementSaveData>? usual) =>
        (Number, Type, this.build, this.usual) = (number, type, build, usual);

    /// <summary>From 10001 up, each kind its own.</summary>
    public int Number { get; }

    /// <summary>The component that does the work. The room knows it by name.</summary>
    public Type Type { get; }

    public string Name => $"obj_{Number:D8}";

    /// <param name="dress">Gives a template its pictures, colliders and settings.</param>
    /// <param name="usual">Fills one that is placed without anything of its own.</param>
    public static Thing Of<T>(int number, Action<T> dress, Action<PlacementSaveData>? usual = null) where T : BaseEvent, new()
    {
        return new(number, typeof(T), Build, usual);

        BaseEvent Build()
        {
            var template = SceneObject.Template($"obj_{number:D8}").Add<T>();
            if (template is BaseObject thing)
                (thing.IsSync, thing.IsTargetable) = (true, false);     // attacks aim only at what says so
            dress(template);
            return template;
        }
    }

    /// <param name="usual">What one is told that is placed without anything of its own.</param>
    public static Thing Of<T>(int number, Action<T> dress, BaseEventParams usual) where T : BaseEvent, new() =>
        Of(number, dress, data => data.Write(usual));

    public BaseEvent Build() => build();

    /// <summary>One that stands in a field. Only those that are shared have their state kept by the room and can be found by others.</summary>
    /// <param name="fill">Writes what it is told, and may turn or move it.</param>
    public PlacedThing Placed(Action<PlacementSaveData>? fill = null) => new(this) { Fill = fill ?? usual };

    /// <inheritdoc cref="Placed(Action{PlacementSaveData})"/>
    public PlacedThing Placed(BaseEventParams told) => Placed(data => data.Write(told));
}
