using System;

namespace Engine;

/// <summary>What all sounds share: the device and the faders.</summary>
public static class Sound
{
    internal static readonly SoundMixer Mixer = new();

    static readonly float[] Unheard = new float[SoundMixer.Rate / 10 * 2];

    /// <summary>Sends the sound to the machine's device; false when there is none, and the game is silent.</summary>
    public static bool Open()
    {
        Mixer.Patient = false;
        return SoundOutput.Open();
    }

    public static void Close()
    {
        SoundOutput.Close();
        Mixer.Patient = true;
    }

    /// <summary>Sets the fader of many cues: "bgm", "jingle", "environment", "se" or "voice".</summary>
    public static void SetCategory(string name, float volume) => Mixer.Category(name).Volume = volume;

    /// <summary>Turns a category down to a share of its volume while anything of another one sounds.</summary>
    public static void GiveWay(string name, string major, float level) => Mixer.GiveWay(name, major, level);

    /// <summary>From now on, whatever begins in a category ends what sounds there.</summary>
    public static void TakeTurns(string name) => Mixer.Category(name).TakesTurns = true;

    /// <summary>Fills <paramref name="stereo"/> with the next frames, at 48 kHz.</summary>
    public static void Mix(Span<float> stereo) => Mixer.Mix(stereo);

    /// <summary>Without a device sounds last as long as ever: the frame's time is mixed for nobody.</summary>
    internal static void CatchUp()
    {
        if (!SoundOutput.IsOpen)
            Mix(Unheard.AsSpan(0, Math.Min((int)(Clock.RealDelta * SoundMixer.Rate) * 2, Unheard.Length)));
    }
}
