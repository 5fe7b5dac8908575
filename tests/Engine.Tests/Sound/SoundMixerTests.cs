/*
 * Plays the generated tone on a SoundMixer of its own in each test and measures the samples that
 * come out. Hear is the clock: a sound only moves on while samples are taken, and each call goes
 * on where the last one ended. The expected levels are Tone.Left and Tone.Right times the gain
 * under test.
 */
using System;
using System.Linq;

public class SoundMixerTests
{
    readonly SoundMixer mixer = new();

    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 0)]
    [InlineData(true, 60_000)]      // begins after many rounds
    public void A_loop_goes_on_without_a_seam(bool streamed, int start)
    {
        // The loop of 19200 - 4800 = 14400 frames holds exactly 144 periods of the tone, so a
        // seamless jump back leaves one unbroken sine.
        var playback = mixer.Play(Tone.Cue(4800, 19200, streamed), new PlaySettings(Start: start));

        var heard = mixer.Hear(2);

        // The expected sine runs two frames behind the output, and the first 300 frames are not
        // compared. The remainder keeps the argument small, where a float sine is exact enough.
        for (var frame = 300; frame < 96000; frame++)
            Assert.Equal(Tone.Left * MathF.Sin(MathF.Tau * ((frame - 2) % Tone.Period) / Tone.Period), heard[frame * 2], 0.03f);
        Assert.True(playback.Playing);
        // Position is folded back into the loop, whose ends lie at 4800 / 48 = 100 ms and 19200 /
        // 48 = 400 ms.
        Assert.InRange(playback.Position, 100, 400);
    }

    [Fact]
    public void A_sound_ends_by_itself()
    {
        var playback = mixer.Play(Tone.Cue(), new PlaySettings(Start: 100));

        mixer.Hear(0.3);
        Assert.True(playback.Playing);
        Assert.Equal(400, playback.Position);

        mixer.Hear(0.2);
        Assert.False(playback.Playing);
        Assert.All(mixer.Hear(0.1), sample => Assert.Equal(0, sample));
    }

    [Fact]
    public void Loudness_is_the_product_of_cue_emitter_and_category()
    {
        mixer.Category("se").Volume = 0.5f;
        // The volumes give 0.8 × 0.5 × 0.5 = 0.2. A pan of 0.5 to the right halves the left side
        // and leaves the right as it is.
        mixer.Play(Tone.Cue(volume: 0.8f), new PlaySettings(0.5f, Pan: 0.5f));

        var heard = mixer.Hear(0.2);

        Assert.Equal(Tone.Left * 0.2f * 0.5f, heard.Level(0, 0.1, 0.2), 0.005f);
        Assert.Equal(Tone.Right * 0.2f, heard.Level(1, 0.1, 0.2), 0.005f);
    }

    [Fact]
    public void Fades_take_their_time()
    {
        var playback = mixer.Play(Tone.Cue(4800, 19200), new PlaySettings(FadeIn: 1000, FadeOut: 500));

        var heard = mixer.Hear(1);
        Assert.Equal(Tone.Left * 0.25f, heard.Level(0, 0.24, 0.26), 0.02f);
        Assert.Equal(Tone.Left * 0.75f, heard.Level(0, 0.74, 0.76), 0.02f);
        mixer.Hear(0.02);
        Assert.False(playback.Fading);

        // The fade-out is linear over 500 ms, so half the level is left after 250. The checks at
        // 490 and 510 ms lie just on either side of its end.
        playback.Stop();
        heard = mixer.Hear(0.49);
        Assert.Equal(Tone.Left * 0.5f, heard.Level(0, 0.24, 0.26), 0.02f);
        Assert.True(playback.Fading);

        mixer.Hear(0.02);
        Assert.False(playback.Playing);
    }

    [Theory]
    [InlineData(0, 480)]
    [InlineData(1200, 960)]
    [InlineData(-1200, 240)]
    [InlineData(700, 719)]
    public void Pitch_is_in_hundredths_of_a_semitone(float pitch, int frequency)
    {
        mixer.Play(Tone.Cue(4800, 19200), new PlaySettings(Pitch: pitch));

        var heard = mixer.Hear(1);

        // Counts the upward zero crossings of the left side, one per period, so a second of sound
        // gives the frequency. A pitch of 700 gives 480 × 2^(7/12), about 719.
        var rises = Enumerable.Range(1, 47999).Count(frame => heard[frame * 2 - 2] < 0 && heard[frame * 2] >= 0);
        Assert.InRange(rises, frequency - 2, frequency + 2);
    }

    [Fact]
    public void Music_makes_room_for_a_jingle_and_comes_back()
    {
        mixer.GiveWay("bgm", "jingle", 0.3f);
        mixer.Play(Tone.Cue(4800, 19200) with { Category = "bgm" }, new PlaySettings());
        Assert.Equal(Tone.Left, mixer.Hear(0.1).Level(0, 0, 0.1), 0.02f);

        // With volume 0 the jingle adds nothing to the measured level, and it shows that the music
        // gives way to a playing sound, not to a loud one.
        mixer.Play(Tone.Cue(volume: 0) with { Category = "jingle" }, new PlaySettings());
        Assert.Equal(Tone.Left * 0.3f, mixer.Hear(0.4).Level(0, 0.3, 0.4), 0.02f);
        Assert.Equal(Tone.Left, mixer.Hear(1.5).Level(0, 1.3, 1.5), 0.02f);
    }

    [Fact]
    public void Jingles_take_turns()
    {
        mixer.Category("jingle").TakesTurns = true;
        var first = mixer.Play(Tone.Cue() with { Category = "jingle" }, new PlaySettings());
        var other = mixer.Play(Tone.Cue(), new PlaySettings());
        mixer.Hear(0.1);

        // The first jingle is only 0.1 s into its half second here, so at 0.3 s it can only be
        // silent because the second one ended it.
        var second = mixer.Play(Tone.Cue() with { Category = "jingle" }, new PlaySettings());
        mixer.Hear(0.2);

        Assert.False(first.Playing);
        Assert.True(other.Playing && second.Playing);
    }

    [Fact]
    public void No_recording_sounds_twice_in_a_row_whatever_cue_asks_for_it()
    {
        var takes = Enumerable.Range(0, 3).Select(_ => new SoundData(Tone.Ogg, streamed: false)).ToList();
        var cues = new[] { Tone.Cue() with { Variants = takes }, Tone.Cue() with { Variants = takes } };
        var last = -1;
        for (var i = 0; i < 40; i++)
        {
            mixer.Play(cues[i % 2], new PlaySettings());
            // The take with the highest Turn is the one played last. Both cues share the takes, so
            // the memory of the last choice has to lie with the recording and not with the cue.
            var now = takes.FindIndex(take => take.Turn == takes.Max(other => other.Turn));
            Assert.NotEqual(last, now);
            last = now;
        }
    }

    [Fact]
    public void Many_loud_sounds_never_break_off()
    {
        for (var i = 0; i < 30; i++)
            mixer.Play(Tone.Cue(), new PlaySettings());

        // Thirty tones of 0.5 would add up to 15, so the mixer has to hold the sum below 1 while
        // staying close to it.
        Assert.InRange(mixer.Hear(0.2).Max(), 0.9f, 1);
    }
}
