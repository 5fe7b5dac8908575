using System;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>
/// A floor that moves and takes along who stands on it: sideways by a push, up and down because their feet keep to the ground. It moves
/// with the ticks, as they do, so that nobody trembles on it.
/// </summary>
public abstract class MovingFloor : InfluencingFloor
{
    /// <summary>How far below the surface feet still stand on it.</summary>
    const float StandingDepth = 0.1f;

    /// <summary>Not solid: the floor stops at nothing.</summary>
    [Stored] public Body2D Body;

    [Stored] public Collider2D Floor;

    /// <summary>Where the floor comes by, from where it was placed.</summary>
    protected abstract ReadOnlySpan<Vector2> Way { get; }

    /// <summary>The floor lives also while the player is only near a part of its way.</summary>
    public override RectInt CalcRect(Rect rect, bool isLocal)
    {
        var whole = rect;
        foreach (var point in Way)
            whole = Rect.Between(Vector2.Min(whole.Min, rect.Min + point), Vector2.Max(whole.Max, rect.Max + point));
        return base.CalcRect(whole, isLocal);
    }

    protected override void OnTick()
    {
        var from = Body.Position;
        var to = GetNextPlace(from);
        Body.MoveTo(to);
        if (TaskCharas!.TaskCharacters.Count > 0)
            TakeAlong((to.X - from.X) / (float)Clock.TickLength);
    }

    /// <summary>In the world, at the end of this tick.</summary>
    protected abstract Vector2 GetNextPlace(Vector2 place);

    void TakeAlong(float speed)
    {
        var surface = Floor.Bounds.Top - StandingDepth;
        foreach (var character in TaskCharas!.TaskCharacters)
            if (character == null)
                continue;
            else if (character.GetPosition2D().Y >= surface)
                character.CharacterGimmickValue.Give(this, new Vector2(speed, 0));
            else
                character.CharacterGimmickValue.TakeBack(this);
    }
}
