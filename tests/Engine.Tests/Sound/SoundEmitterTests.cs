/*
 * Plays cues through an emitter and compares state, position and loudness without a sound device.
 * The bank opened here supplies "once" and "loop", which the emitter finds by name. Time passes
 * through Frames or through Hear on Sound.Mixer, which is shared by the tests, so Dispose closes
 * the bank and then runs the mixer on for a second.
 */
using System.Numerics;

public class SoundEmitterTests : EngineTest
{
    readonly SoundBank bank = SoundBankTests.Opened(
        new SoundCue { Name = "once", Variants = [Tone.Ogg] },
        new SoundCue { Name = "loop", LoopStart = 4800, LoopEnd = 19200, Streamed = true, Variants = [Tone.Ogg] });

    readonly SoundEmitter emitter = new SceneObject("Bell").Add<SoundEmitter>();

    public override void Dispose()
    {
        bank.Close();
        base.Dispose();
        Sound.Mixer.Hear(1);    // what still sounds would be heard in the next test
    }

    [Fact]
    public void Without_a_device_sounds_last_as_long_as_ever()
    {
        emitter.Cue = "once";
        emitter.StartTime = 100;
        emitter.Play();

        // The range fits frames of 20 ms: 100 + 10 × 20 = 300. Fifteen more would lead to 600,
        // past the end of the half-second tone.
        Frames(10);
        Assert.True(emitter.Playing);
        Assert.InRange(emitter.Position, 290, 310);

        Frames(15);
        Assert.False(emitter.Playing);
    }

    [Fact]
    public void A_new_loop_fades_in_while_the_old_one_fades_out()
    {
        (emitter.Fades, emitter.FadeIn, emitter.FadeOut, emitter.Cue) = (true, 200, 400, "loop");
        var old = emitter.Play();
        Frames(15);
        Assert.False(emitter.Fading);

        // This second Play starts the fade-out of the first. After 15 frames, about 300 ms, the
        // 200 ms fade-in is over but the 400 ms fade-out is not; ten more end it.
        var fresh = emitter.Play();
        Frames(15);
        Assert.Equal((true, true, true, false), (old.Playing, old.Fading, fresh.Playing, fresh.Fading));

        Frames(10);
        Assert.Equal((false, true), (old.Playing, fresh.Playing));
    }

    [Fact]
    public void When_an_emitter_goes_loops_stop_and_the_rest_plays_on()
    {
        emitter.Cue = "loop";
        var loop = emitter.Play();
        emitter.Cue = "once";
        var once = emitter.Play();

        EngineObject.Destroy(emitter.Object);
        Frame();
        Sound.Mixer.Hear(0.1);

        Assert.Equal((false, true), (loop.Playing, once.Playing));
    }

    [Theory]
    [InlineData(0, 0, 1, 1)]
    [InlineData(0, 18, 0.5f, 0.5f)]
    [InlineData(18, 0, 0.05f, 0.5f)]
    [InlineData(40, 0, 0, 0)]
    public void Spatial_sounds_come_from_their_place(float x, float y, float left, float right)
    {
        // From 18 in front of the emitters' plane, (0, 18) and (18, 0) are both about 25.5 away
        // and share a gain of 0.5. To the right, the left side drops to a tenth of that. At (40,
        // 0), about 43.9 away, nothing is heard.
        new SceneObject("Camera").Add<SoundListener>().Transform.Position = new Vector3(0, 0, -18);
        emitter.Transform.Position = new Vector3(x, y, 0);
        (emitter.Spatial, emitter.Cue) = (true, "loop");
        emitter.Play();

        var heard = Sound.Mixer.Hear(0.1);

        Assert.Equal(Tone.Left * left, heard.Level(0, 0.05, 0.1), 0.01f);
        Assert.Equal(Tone.Right * right, heard.Level(1, 0.05, 0.1), 0.01f);
    }

    [Fact]
    public void An_unknown_cue_is_silent_and_told()
    {
        emitter.Cue = "none";

        Assert.False(emitter.Play().Playing);
        Assert.Single(Logged);
    }
}
