using System;
using System.Linq;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>
/// A floor that travels between points and rests at each, as long as it is switched on. Each player has it for himself: only its state is
/// shared.
/// </summary>
public sealed class MovePanel : MovingFloor
{
    /// <summary>Speeds are recorded as the way of a frame, of which there are so many a second.</summary>
    const float FramesPerSecond = 40;

    /// <summary>Begins on the way back, or round the other way.</summary>
    [Stored] public bool IsFlip;

    /// <summary>From the object's place.</summary>
    Vector2[] points = [];

    /// <summary>In seconds, for each point.</summary>
    float[] stopTimes = [];

    FloorMoveType moveType;
    Vector2 origin;
    float speed;
    float wait;
    int current;
    int target;
    bool isBack;

    protected override ReadOnlySpan<Vector2> Way => points;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        origin = GetPosition2D();
        var told = data.Read<MovePanelParams>();
        moveType = told.Way.Count < 2 ? FloorMoveType.Stop : told.Type;
        speed = told.Speed * FramesPerSecond;
        points = [.. told.Way.Select(point => point - told.Way[0])];
        stopTimes = [.. told.Way.Select((_, i) => i < told.Rests.Count && told.Rests[i] >= 0 ? told.Rests[i] : told.Rest)];

        (current, target, wait, isBack) = (0, 0, 0, IsFlip);
        ChooseTarget();
    }

    /// <summary>A switch turns the panel on and off.</summary>
    public override void SwitchCallAction(bool switchTask) => MyState = MyState switch
    {
        PlacementObjectState.Wait => PlacementObjectState.Active,
        PlacementObjectState.Active => PlacementObjectState.Wait,
        var other => other,
    };

    protected override Vector2 GetNextPlace(Vector2 place)
    {
        if (MyState != PlacementObjectState.Active || moveType == FloorMoveType.Stop)
            return place;
        if (wait > 0)
        {
            wait -= (float)Clock.Delta;
            return place;
        }

        var goal = origin + points[target];
        var way = goal - place;
        var step = speed * (float)Clock.Delta;
        if (way.LengthSquared() > step * step)
            return place + Vector2.Normalize(way) * step;

        // The rest at a point is as long as the one that the panel comes from says.
        wait = stopTimes[current];
        current = target;
        ChooseTarget();
        return goal;
    }

    void ChooseTarget()
    {
        var last = points.Length - 1;
        switch (moveType)
        {
            case FloorMoveType.Line:
                isBack = isBack ? current > 0 : current == last;
                target = current + (isBack ? -1 : 1);
                break;
            case FloorMoveType.Loop:
                target = isBack ? current == 0 ? last : current - 1 : current == last ? 0 : current + 1;
                break;
            case FloorMoveType.Random:
                target = (current + Engine.Random.Int(1, points.Length)) % points.Length;
                break;
        }
    }
}
