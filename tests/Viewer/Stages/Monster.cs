/*
 * Moves a monster by routines, the current one being kept in doing. Patrol runs until TryHit stops
 * it and starts Stagger or, at no strength left, Fall; both push the monster back and finally
 * start Patrol again. Enabled monsters stand in the shared list All, where an attacker finds them.
 */
using System.Collections;
using System.Collections.Generic;
using System.Numerics;

namespace Viewer;

/// <summary>Walks up and down, is thrown back by hits, and after the third one goes up in paper; then another comes.</summary>
[UpdateOrder(-300)]
sealed class Monster : Actor
{
    const int Strength = 3;
    const float Pace = 1.2f;

    int strength = Strength;
    Routine? doing;
    float home;

    public static List<Monster> All { get; } = [];

    /// <summary>Way to both sides of where it began.</summary>
    public float Territory { get; set; } = 3;

    public bool TryHit(int direction)
    {
        // Zero lasts from the last hit until Fall restores the strength, so a falling or vanished
        // monster takes no hits.
        if (strength == 0)
            return false;
        strength--;
        doing?.Stop();
        // The blow goes in this direction, so the opposite one faces the attacker.
        Facing = -direction;
        Effects.Play(strength == 0 ? "1046" : "3", Place + new Vector2(-direction * 0.2f, 1));
        Flash(0.07);
        doing = Run(strength == 0 ? Fall(direction) : Stagger(direction));
        return true;
    }

    protected override void OnFirstFrame()
    {
        home = Place.X;
        doing = Run(Patrol());
    }

    protected override void OnEnabled() => All.Add(this);

    protected override void OnDisabled() => All.Remove(this);

    IEnumerator Patrol()
    {
        Walker.Speed = Pace;
        while (true)
        {
            Show("Walk", 0.15f);
            Walker.Direction = Facing;
            // Multiplying by Facing makes one test serve both sides: with home 10 and Facing -1,
            // place 6.9 gives -3.1 * -1 = 3.1, which is beyond 3.
            yield return Wait.Until(() => (Place.X - home) * Facing > Territory);
            Walker.Direction = 0;
            Show("Idle", 0.2f);
            yield return Wait.Seconds(0.9);
            Facing = -Facing;
            yield return Wait.Seconds(0.25);
        }
    }

    IEnumerator Stagger(int direction)
    {
        Show("Damaged", 0.02f, again: true);
        yield return Run(Push(direction));
        yield return Wait.Seconds(0.5);
        doing = Run(Patrol());
    }

    IEnumerator Fall(int direction)
    {
        Show("Dead", 0.02f);
        yield return Run(Push(direction));
        yield return Wait.Seconds(0.95);
        Effects.Play("42", Place);
        Body.Enabled = false;
        yield return Wait.Seconds(2.5);
        Get<Body2D>()!.Position = new Vector2(home, Place.Y + 0.5f);
        Effects.Play("10", new Vector2(home, Place.Y + 0.5f));
        (Body.Enabled, strength) = (true, Strength);
        Stretch(8);
        doing = Run(Patrol());
    }

    /// <summary>
    /// Fast, then slow: 14 * 0.06 + 3 * 0.1 is about 1.1 units if the speed is taken up at once.
    /// Patrol sets its own speed afterwards.
    /// </summary>
    IEnumerator Push(int direction)
    {
        (Walker.Direction, Walker.Speed) = (direction, 14);
        yield return Wait.Seconds(0.06);
        Walker.Speed = 3;
        yield return Wait.Seconds(0.1);
        Walker.Direction = 0;
    }
}
