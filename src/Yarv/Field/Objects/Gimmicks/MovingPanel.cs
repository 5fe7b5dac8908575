using System;
using System.Linq;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>A floor that travels by a timetable. All players see it at the same place, and nobody has to tell them.</summary>
public sealed class MovingPanel : MovingFloor
{
    [Stored] public MoveType Type;

    /// <summary>From the object's place.</summary>
    Vector2[] points = [];

    /// <summary>In milliseconds: the rest at each point, and the way from there to the next.</summary>
    (long Stay, long Travel)[] times = [];

    Vector2 origin;
    long cycle;
    long offset;

    public enum MoveType
    {
        /// <summary>To the last point and back the same way.</summary>
        PingPong = 0,

        /// <summary>From the last point on to the first.</summary>
        Round = 1,
    }

    protected override ReadOnlySpan<Vector2> Way => points;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        var told = data.Read<MovingPanelParams>();
        origin = GetPosition2D();
        offset = SharedClock.ToMilliseconds(told.Lead);
        points = [.. told.Way.Select(stop => stop.Place - data.Position.AsVector2())];
        times = [.. told.Way.Select((stop, i) => (SharedClock.ToMilliseconds(stop.Rest), GetTravelTime(i, told.Speed)))];
        cycle = 0;
        foreach (var (stay, travel) in times)
            cycle += stay + travel;
        if (Type == MoveType.PingPong)
            cycle *= 2;
        if (!(told.Speed > 0))
            cycle = 0;
    }

    protected override Vector2 GetNextPlace(Vector2 place) =>
        SharedClock.TryGetPhase(offset, cycle, out var phase) ? origin + GetPlace(phase) : place;

    long GetTravelTime(int from, float speed)
    {
        var isLast = from == points.Length - 1;
        return isLast && Type == MoveType.PingPong
            ? 0
            : SharedClock.ToMilliseconds(Vector2.Distance(points[from], points[isLast ? 0 : from + 1]) / speed);
    }

    Vector2 GetPlace(double phase)
    {
        if (Type == MoveType.PingPong)
            phase = System.Math.Min(phase, cycle - phase);
        for (var i = 0; i < points.Length; i++)
        {
            phase -= times[i].Stay;
            if (phase < 0)
                return points[i];
            if (phase < times[i].Travel)
                return Vector2.Lerp(points[i], points[i == points.Length - 1 ? 0 : i + 1], (float)(phase / times[i].Travel));
            phase -= times[i].Travel;
        }

        return points[^1];
    }
}
