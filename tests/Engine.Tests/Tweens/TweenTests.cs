/*
 * Checks what tweens and sequences write in each frame, when their callbacks come, and how they
 * end, restart or die with their target. Tests set a tween up on box or on value, move time on
 * with Frame or Frames, 0.02 s a frame by default, and compare positions or the entries in notes.
 * The test framework makes a new instance for each case, so box stands at the origin with scale 1
 * and notes is empty at the start.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;

public class TweenTests : EngineTest
{
    readonly Transform box = new SceneObject("box").Transform;
    readonly List<string> notes = [];
    /// <summary>
    /// The number that the first test's tween reads as its start and writes back; elsewhere only a
    /// counter.
    /// </summary>
    float value;

    /// <summary>Frames of 0.02 s over a way of 10 in 0.1 s; what is written by each.</summary>
    [Theory]
    [InlineData("plain", "2 4 6 8 10")]
    [InlineData("delayed by 0.04", "- 0 2 4 6 8 10")]
    [InlineData("from 5", "6 7 8 9 10")]
    [InlineData("relative", "2 4 6 8 10")]
    [InlineData("twice", "2 4 6 8 10>0 2 4 6 8 10")]
    [InlineData("there and back", "2 4 6 8 10>10 8 6 4 2 0")]
    [InlineData("adding", "2 4 6 8 10>10 12 14 16 18 20")]
    [InlineData("kept and played back", "2 4 6 8 10 8 6 4 2 0")]
    [InlineData("sought to 0.08", "8>10")]
    public void A_tween_writes_every_frame_and_hits_its_end(string kind, string expected)
    {
        List<string> frames = [];
        List<string> written = [];
        // The setter stores the number and records it in one go. The options below change this
        // same tween, so what they return can be dropped.
        var tween = Tween.To(() => value, v => written.Add($"{value = v:0.##}"), 10f, 0.1).Ease(Ease.Linear);
        _ = kind switch
        {
            "delayed by 0.04" => tween.Delay(0.04),
            "from 5" => tween.From(5),
            "relative" => tween.Relative(),
            "twice" => tween.Loops(2),
            "there and back" => tween.Loops(2, Loop.BackAndForth),
            "adding" => tween.Loops(2, Loop.Add),
            "kept and played back" => tween.Keep().OnComplete(tween.PlayBackwards),
            _ => tween,
        };
        if (kind == "sought to 0.08")
            tween.Seek(0.08);

        while (tween.Playing)
        {
            Frame();
            // Several writes within one frame are joined by >. At a loop's turn the end is written
            // first and then the new start, hence 10>0. Seek writes 8 before the first frame, so
            // that frame shows 8>10.
            frames.Add(written.Count == 0 ? "-" : string.Join(">", written));
            written.Clear();
        }

        Frame();
        Assert.Empty(written);
        Assert.Equal(expected, string.Join(" ", frames));
    }

    /// <summary>
    /// a runs from 0 to 0.04, b from 0.02 to 0.1 after a delay, the bell rings at 0.05, c runs from 0.1 to 0.14; * is the sequence.
    /// </summary>
    [Theory]
    [InlineData("run", "start* starta startb enda bell endb startc endc end* killa killb killc kill*")]
    [InlineData("complete at once", "start* enda bell endb endc end* killa killb killc kill*")]
    [InlineData("complete with all callbacks", "start* starta startb enda bell endb startc endc end* killa killb killc kill*")]
    [InlineData("complete on the way", "start* starta | enda bell endb endc end* killa killb killc kill*")]
    [InlineData("kill on the way", "start* starta | killa killb killc kill*")]
    [InlineData("kill and complete on the way", "start* starta | enda bell endb endc end* killa killb killc kill*")]
    [InlineData("complete a step", "start* starta | startb endb enda bell startc endc end* killa killb killc kill*")]
    [InlineData("destroy a target", "start* starta | startb enda bell endb end* killa killb kill*")]
    [InlineData("destroy the sequence's target", "start* starta | ")]
    public void Callbacks_come_in_order(string act, string expected)
    {
        var target = new SceneObject("target").Transform;
        var a = Note("a", box.ScaleTo(2, 0.04));
        var b = Note("b", box.MoveTo(Vector3.One, 0.08).Delay(0.02));
        var c = Note("c", target.ScaleTo(2, 0.04));
        // Join lets b start together with a, and b's delay moves it to 0.02. Append waits for the
        // latest end so far, which is b's at 0.1, not a's at 0.04. The steps' kill callbacks come
        // only when the whole sequence dies.
        var sequence = Note("*", new TweenSequence()).Append(a).Join(b).Insert(0.05, () => notes.Add("bell")).Append(c);
        if (act is "complete at once" or "complete with all callbacks")
            sequence.Complete(allCallbacks: act != "complete at once");
        else
            Frame(0.01);

        // A sequence completed at once is already dead here and gets no mark.
        if (act != "run" && sequence.Alive)
            notes.Add("|");
        switch (act)
        {
            case "complete on the way":
                sequence.Complete();
                break;
            case "kill on the way":
            case "kill and complete on the way":
                sequence.Kill(act != "kill on the way");
                break;
            case "complete a step":
                // The second call finds b complete and adds no callbacks.
                b.Complete();
                b.Complete();
                break;
            case "destroy a target":
                // Only c loses its target: it drops out without any callback, and the sequence
                // still ends.
                EngineObject.Destroy(target);
                break;
            case "destroy the sequence's target":
                // On ties the whole sequence to the target, so all of it dies silently, without
                // even the kill callbacks.
                sequence.On(target);
                EngineObject.Destroy(target.Object);
                break;
        }

        Frames(10);
        Assert.Equal(expected.Trim(), string.Join(" ", notes));
        Assert.False(sequence.Waiting);
    }

    [Fact]
    public void Steps_start_where_the_one_before_ended()
    {
        // X reaches 4 at 0.05, and the relative step goes on from there to 6 at 0.15. After 0.1 s
        // it is halfway, at 5. The joined scaling starts with the interval, not after it, so at
        // 0.2 the scale is already 3.
        new TweenSequence()
            .Append(box.MoveTo(Axis.X, 4, 0.05).Ease(Ease.Linear))
            .Append(box.MoveTo(Axis.X, 2, 0.1).Relative().Ease(Ease.Linear))
            .Interval(0.1)
            .Join(box.ScaleTo(3, 0));
        Frame(0.1);
        Assert.Equal(5, box.Position.X, 4);
        Frame(0.1);
        Assert.Equal((6, 3), (box.Position.X, box.LocalScale.X));
    }

    [Fact]
    public void A_kept_sequence_restarts_from_its_first_values()
    {
        // Delay and steps take 0.1 s, so six frames pass the end. Keep leaves the finished
        // sequence alive, which Restart needs.
        var sequence = new TweenSequence().Append(box.MoveTo(Axis.Y, 2, 0.04)).Append(box.MoveTo(Axis.Y, 5, 0.04)).Delay(0.02).Keep();
        Frames(6);
        Assert.Equal((5, true, false), (box.Position.Y, sequence.Alive, sequence.Playing));
        box.Position = new Vector3(0, 9, 0);
        // Restart writes the first value at once, over the 9 set from outside, and then the delay
        // runs again: one frame later nothing has moved.
        sequence.Restart();
        Assert.Equal(0, box.Position.Y);
        Frame();
        Assert.Equal((0, 0), (box.Position.Y, sequence.Elapsed));
        Frames(4);
        Assert.Equal(5, box.Position.Y);
    }

    [Fact]
    public void A_sequence_can_swing_back_and_forth()
    {
        var sequence = new TweenSequence()
            .Append(box.MoveTo(Axis.X, 4, 0.04).Ease(Ease.Linear))
            .Append(box.MoveTo(Axis.X, 6, 0.04).Ease(Ease.Linear))
            .Loops(-1, Loop.BackAndForth);
        List<float> places = [];
        for (var i = 0; i < 9; i++)
        {
            Frame();
            places.Add(MathF.Round(box.Position.X, 3));
        }

        // On the way back the steps run in reverse order, each at its own speed: 1 a frame between
        // 6 and 4, then 2 a frame down to 0.
        Assert.Equal([2, 4, 5, 6, 5, 4, 2, 0, 2], places);
        // Completing the endless swing puts the box back to 0, although it is just moving away
        // from there.
        sequence.Complete();
        Assert.Equal(0, box.Position.X);
    }

    [Fact]
    public void Of_two_tweens_on_one_value_the_later_created_wins()
    {
        var first = box.ScaleTo(5, 0.1).Keep();
        box.ScaleTo(3, 0.1);
        Frame();
        // Restarting does not make the first tween the later one. After five frames the second has
        // reached 3 and its value stands, while the first is still on its way to 5.
        first.Restart();
        Frames(4);
        Assert.Equal(3, box.LocalScale.X);
    }

    [Fact]
    public void A_tween_outlives_deactivation_but_not_destruction()
    {
        var tween = Note("a", box.MoveTo(Vector3.One, 0.06));
        box.Object.Active = false;
        Frame();
        Assert.NotEqual(0, box.Position.X);
        EngineObject.Destroy(box.Object);
        Assert.False(tween.Alive);
        // Calls on a dead tween do nothing, so neither an end nor a kill is noted.
        tween.Complete();
        tween.Kill();
        Frames(4);
        Assert.Equal(["starta"], notes);
    }

    [Fact]
    public void Tweens_are_found_by_their_target()
    {
        box.MoveTo(Vector3.One, 1).OnComplete(() => notes.Add("moved"));
        // A bare call has no target until On gives it one; the third call has none and is left
        // alone.
        Tween.Call(1, () => notes.Add("called")).On(box);
        Tween.Call(1, () => notes.Add("other"));
        Tween.Complete(box);
        Assert.Equal(["moved", "called"], notes);
    }

    [Fact]
    public void Real_time_ignores_the_clocks_scale_and_a_routine_can_wait()
    {
        IEnumerator Steps()
        {
            yield return Tween.Call(0.04, () => notes.Add("called")).RealTime();
            notes.Add("went on");
        }

        // With the clock standing still, only RealTime lets the call come, after two frames.
        Clock.Scale = 0;
        box.Add<Probe>().Run(Steps());
        Frames(3);
        Clock.Scale = 1;
        Assert.Equal(["called", "went on"], notes);
    }

    [Fact]
    public void A_failing_setter_is_logged_and_the_end_still_comes()
    {
        Tween.To(() => 0, _ => throw new InvalidOperationException("no"), 1, 0.02).OnComplete(() => notes.Add("end"));
        Frame();
        Assert.Equal(["end"], notes);
        Assert.Single(Logged);
    }

    /// <summary>
    /// Each row gives the angle at half the time. From 10 to 350 the shortest way passes 0, the
    /// full one 180; ByLocal adds the angle, so 90 and half of 60 make 120. The rotations are
    /// compared, not the angles, because 0 and 360 are the same rotation.
    /// </summary>
    [Theory]
    [InlineData(350, 10, Turn.Shortest, 0)]
    [InlineData(10, 350, Turn.Shortest, 0)]
    [InlineData(10, 350, Turn.Full, 180)]
    [InlineData(0, 360, Turn.Full, 180)]
    [InlineData(90, 60, Turn.ByLocal, 120)]
    public void Turns_pass_their_middle(float from, float angle, Turn turn, float middle)
    {
        box.LocalAngles = new Vector3(0, 0, from);
        box.LocalTurnTo(new Vector3(0, 0, angle), 0.04, turn).Ease(Ease.Linear);
        Frame();
        Assert.Equal(0, Rotations.Angle(Rotations.AboutZ(middle), box.LocalRotation), 0.1f);
    }

    [Fact]
    public void Punches_and_shakes_swing_and_come_back()
    {
        box.LocalPosition = new Vector3(1, 2, 3);
        box.Punch(Placement.Position, new Vector3(1, 0, 0), 0.2, vibrations: 20);
        box.Shake(Placement.Scale, new Vector3(0.5f, 0, 0), 0.2, vibrations: 50);
        // The starting extremes lie outside what the box can reach, so the first frame replaces
        // them.
        var (least, most, size) = (9f, 0f, 0f);
        for (var i = 0; i < 10; i++)
        {
            Frame();
            (least, most) = (MathF.Min(least, box.LocalPosition.X), MathF.Max(most, box.LocalPosition.X));
            size = MathF.Max(size, MathF.Abs(box.LocalScale.X - 1));
        }

        // The swing fades: upwards it comes to at least 0.7 of its strength, downwards it stays
        // clear of the full 1.
        Assert.InRange(least, 0.1f, 0.6f);
        Assert.InRange(most, 1.7f, 2);
        Assert.InRange(size, 0.01f, 0.5f);
        Assert.Equal((new Vector3(1, 2, 3), Vector3.One), (box.LocalPosition, box.LocalScale));
    }

    [Fact]
    public void An_endless_punch_does_not_fade()
    {
        box.Punch(Placement.Position, new Vector3(1, 0, 0), double.PositiveInfinity, vibrations: 25);
        // After 20.02 s the box must still be at least half the punch away.
        Frames(1001);
        Assert.InRange(MathF.Abs(box.LocalPosition.X), 0.5f, 1);
    }

    [Fact]
    public void Jumps_and_paths_reach_their_end_over_their_way()
    {
        // Two jumps share the way of 4, so a quarter of the time leads to x = 1, at the top of the
        // first jump.
        var jump = box.Jump(new Vector3(4, 0, 0), 3, 2, 0.08).Ease(Ease.Linear);
        Frame();
        Assert.Equal(new Vector3(1, 3, 0), box.LocalPosition);
        Frames(3);
        Assert.Equal((new Vector3(4, 0, 0), false), (box.LocalPosition, jump.Alive));

        // The path starts where the jump ended, at (4, 0, 0). Halfway it passes its first point,
        // where the way leads straight up, hence 90 degrees about Z.
        box.Path([new Vector3(8, 4, 0), new Vector3(4, 8, 0)], 0.04, facing: Vector3.UnitZ).Ease(Ease.Linear);
        Frame();
        Assert.Equal(new Vector3(8, 4, 0), box.Position, (a, b) => Vector3.Distance(a, b) < 0.05f);
        Assert.Equal(90, box.Angles.Z, 1f);
        Frame();
        Assert.Equal(new Vector3(4, 8, 0), box.Position);
    }

    [Fact]
    public void Running_tweens_allocate_nothing()
    {
        box.MoveTo(Vector3.One, 100);
        box.Shake(Placement.Angles, Vector3.One, 100);
        new TweenSequence().Append(box.ScaleTo(2, 0.1)).Callback(() => value++).Loops(-1);
        // These frames play the sequence four times, so its first start, callback and loop are
        // over before the counting begins.
        Frames(20);
        Assert.Equal(0, AllocatedBy(100));
    }

    /// <summary>
    /// Notes start, end and kill under the given name. It gives back the tween's own type, so that
    /// a sequence can still be appended to.
    /// </summary>
    T Note<T>(string name, T tween) where T : Tween => tween
        .OnStart(() => notes.Add("start" + name))
        .OnComplete(() => notes.Add("end" + name))
        .OnKill(() => notes.Add("kill" + name));
}
