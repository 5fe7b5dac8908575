/*
 * Turns Keys into movement, poses and blows. In each frame OnFrame finds the newly pressed keys,
 * then climbs if a rope is held, otherwise tries to grip one, and calls Move only if that fails.
 * Move chooses between striking, jumping and running, and leaves the look to Pose unless a strike
 * is under way. Strike runs beside it as a routine and answers through mayBreakOff: while that is
 * false, neither a new blow nor a jump may replace it.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Yarv;

namespace Viewer;

/// <summary>Runs, jumps, climbs and cuts as its keys say.</summary>
[UpdateOrder(-300)]
sealed class Player : Actor
{
    const float ClimbSpeed = 2.8f;

    /// <summary>Seconds of running after which it goes faster and raises dust.</summary>
    const float WarmUp = 1;

    /// <summary>Seconds for which a jump that was asked for too early still counts.</summary>
    const double Patience = 0.12;

    /// <summary>Where the hands hold on, above the feet.</summary>
    const float Grip = 2;

    readonly List<SpringBone> hair = [];
    Rope? rope;
    Keys before;
    double ranSince;
    double nextDust;
    double mayGripAgain;
    double jumpUntil;
    Routine? strike;
    bool mayBreakOff;

    public Keys Keys { get; set; }

    public Rope? Rope { get; set; }

    public SceneObject Weapon { get; set; } = null!;

    /// <summary>What the weapon leaves in the air.</summary>
    public SpriteRenderer Slash { get; set; } = null!;

    public bool Grounded => Walker.Grounded;

    bool Running => Walker.Grounded && Walker.Direction != 0;

    /// <summary>Side that the keys ask for, or 0.</summary>
    int Asked => (Keys.HasFlag(Keys.Right) ? 1 : 0) - (Keys.HasFlag(Keys.Left) ? 1 : 0);

    protected override void OnFirstFrame()
    {
        var bone = Body.Find("j_back_hair1")!.Transform;
        // Needs two more links below the first bone: each spring takes the first child as its end,
        // and the next round goes on from that child.
        foreach (var (stiffness, limit) in new[] { (0.008f, 60f), (0.004f, 20f) })
        {
            var spring = bone.Add<SpringBone>();
            (spring.Child, spring.StiffnessForce, spring.DragForce, spring.LimitDegree) = (bone.Child(0), stiffness, 0.05f, limit);
            hair.Add(spring);
            bone = bone.Child(0);
        }

        Instantiate(Weapon, Body.Find("Weapon_R")!.Transform).Get<MeshRenderer>()!.Order = Body.Order;
        Slash.Transform.SetParent(Body.Transform, false);
        (Slash.Order, Slash.Enabled) = (Body.Order + 1, false);
    }

    protected override void OnFrame()
    {
        // Keeps only keys that were up in the last frame: Left before and Left with Up now gives 5
        // & ~1 = 4, which is Up. Holding a key therefore asks for one jump or blow only.
        var pressed = Keys & ~before;
        before = Keys;
        if (rope is not null)
            Climb(rope);
        else if (!TryGrip())
            Move(pressed);
    }

    protected override void OnLateFrame()
    {
        base.OnLateFrame();
        if (Running)
            return;
        var seconds = (float)Clock.Delta;
        // The force points against the movement, so the hair trails behind.
        foreach (var bone in hair)
            bone.UpdateSpring(seconds * seconds, -Walker.Velocity, 1);
    }

    protected override void OnLanded(float speed)
    {
        if (speed > 8)
            Effects.Play("11", Place);
    }

    void Move(Keys pressed)
    {
        var busy = strike is { Ended: false };
        if (pressed.HasFlag(Keys.Strike) && (!busy || mayBreakOff))
        {
            EndStrike();
            Facing = Asked != 0 ? Asked : Facing;
            strike = Run(Strike());
            busy = true;
        }

        if (pressed.HasFlag(Keys.Up))
            jumpUntil = Clock.Time + Patience;
        // Up pressed at 2.00 s still jumps on landing at 2.10 s, as the wish lasts until 2.12. The
        // jump clears it, so that it cannot count twice.
        if (Clock.Time < jumpUntil && Walker.Grounded && (!busy || mayBreakOff))
        {
            EndStrike();
            (busy, jumpUntil) = (false, 0);
            Walker.Jump();
            Stretch(4);
            Effects.Play("11", Place);
        }

        // Once the cut is through, a direction key ends the rest of the strike, and running starts
        // in this same frame.
        if (busy && mayBreakOff && Asked != 0 && Walker.Grounded)
        {
            EndStrike();
            busy = false;
        }

        // A strike on the ground stands still, while one in the air can still be steered.
        Walker.Direction = busy && Walker.Grounded ? 0 : Asked;
        if (busy)
            return;
        Facing = Asked != 0 ? Asked : Facing;
        Pose();
    }

    void Pose()
    {
        Animator.Speed = 1;
        if (!Walker.Grounded)
        {
            Show(Walker.Velocity.Y > 0 ? "JumpRise" : "JumpFall", Walker.Velocity.Y > 0 ? 0.05f : 0.16f);
            return;
        }

        if (Walker.Direction == 0)
        {
            // Moves along while standing, so the warm-up counts from the last frame at rest. A
            // jump does not reset it.
            ranSince = Clock.Time;
            Walker.Speed = 5;
            Show("Idle", 0.12f);
            return;
        }

        var warm = Clock.Time - ranSince > WarmUp;
        Walker.Speed = warm ? 6 : 5;
        Animator.Speed = warm ? 1.3f : 1.1f;
        Show("Run", 0.07f);
        if (!warm || Clock.Time < nextDust)
            return;
        nextDust = Clock.Time + 0.25;
        Effects.Play("2", Place - new Vector2(Facing * 0.4f, 0));
    }

    /// <summary>Lifts the weapon, cuts from 0.1 to 0.2 s, and can be broken off from then on.</summary>
    IEnumerator Strike()
    {
        (mayBreakOff, Animator.Speed) = (false, 1);
        Show("Cut", 0.04f, again: true);
        yield return Wait.Seconds(0.07);
        // Not waited for, so the trail is drawn while the blow goes on. Hit follows 0.12 s after
        // the start, and 0.2 s after it the strike may be broken off.
        Run(Cut());
        yield return Wait.Seconds(0.05);
        Hit();
        yield return Wait.Seconds(0.08);
        mayBreakOff = true;
        yield return Wait.Seconds(0.3);
    }

    IEnumerator Cut()
    {
        const float length = 0.22f;
        Slash.Enabled = true;
        for (var time = 0f; time < length; time += (float)Clock.Delta)
        {
            var left = 1 - time / length;
            // Cubing makes the swing fast first and slow at its end: 78 degrees at the start,
            // about -1 at half time, -12 at the end.
            Slash.Transform.LocalRotation = Rotations.AboutZ(90 * left * left * left - 12);
            Slash.Colour = Color.White with { A = MathF.Min(1, left * 2) };
            yield return null;
        }

        Slash.Enabled = false;
    }

    void EndStrike() => strike?.Stop();

    void Hit()
    {
        foreach (var monster in Monster.All)
        {
            var way = monster.Place - Place;
            // Times Facing, the distance counts forwards: from 0.6 behind to 2.6 ahead. TryHit
            // stands last because it takes strength, which must happen only within reach.
            if (way.X * Facing is > -0.6f and < 2.6f && MathF.Abs(way.Y) < 1.5f && monster.TryHit(Facing))
                Effects.HoldBreath(this);
        }
    }

    bool TryGrip()
    {
        // The hands decide, not the feet: with Top at 6 and a length of 5 they must be between 1
        // and 5.7. Up need only be held, so a jump with the key down catches the rope in passing.
        var reach = Place.Y + Grip;
        if (Rope is null || !Keys.HasFlag(Keys.Up) || Clock.Time < mayGripAgain
            || reach < Rope.Low || reach > Rope.Top - 0.3f || MathF.Abs(Place.X - Rope.At(reach).X) > 0.35f)
            return false;
        EndStrike();
        rope = Rope;
        rope.Push(Walker.Velocity.X * 4);
        Show("Climb", 0.08f);
        return true;
    }

    void Climb(Rope on)
    {
        var way = Keys.HasFlag(Keys.Up) ? 1 : Keys.HasFlag(Keys.Down) ? -1 : 0;
        // Up plays the climb forwards, Down backwards, and neither halts it.
        Animator.Speed = way;
        var seconds = (float)Clock.TickLength;
        var hands = Place.Y + Grip + way * ClimbSpeed * seconds;
        // Sideways it closes 40 percent of the gap to the rope per tick: 0.1 units at a tick of
        // 0.02 s gives 2 units a second.
        Walker.Led = new Vector2((on.At(hands).X - Place.X) / seconds * 0.4f, way * ClimbSpeed);
        // The upper end throws the player up, the lower one lets go without a push, and a side key
        // jumps off only while not climbing.
        if (hands > on.Top - 0.1f)
            LetGo(Walker.JumpSpeed * 0.85f);
        else if (hands < on.Low)
            LetGo(0);
        else if (Asked != 0 && way == 0)
            LetGo(12);
    }

    /// <summary>
    /// The half second without grip matters because Up may still be held, which would catch the
    /// same rope again at once.
    /// </summary>
    void LetGo(float speed)
    {
        (rope, Walker.Led, mayGripAgain, Animator.Speed) = (null, null, Clock.Time + 0.5, 1);
        Walker.Jump(speed);
    }
}
