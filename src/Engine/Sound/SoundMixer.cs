using System;
using System.Collections.Generic;
using System.Threading;

namespace Engine;

/// <summary>Adds up all playbacks. Whoever needs sound asks for it: the sound device, or a test.</summary>
sealed class SoundMixer
{
    public const int Rate = 48000;

    /// <summary>Gains move in straight lines over this many frames.</summary>
    const int Block = 480;

    /// <summary>Above this level the sum is bent, so that many loud sounds together never break off at 1.</summary>
    const float Knee = 0.8f;

    /// <summary>Milliseconds in which a cue makes room for the next one of a category that takes turns.</summary>
    const int Turn = 150;

    readonly Lock gate = new();
    readonly List<Playback> playbacks = [];
    readonly Dictionary<string, SoundCategory> categories = [];
    readonly List<SoundCategory> yielding = [];
    readonly float[] source = new float[(Block * Playback.MaxStep + 4) * 2];
    long turn;

    /// <summary>Wait for streams that aren't decoded yet. A sound device can't.</summary>
    public bool Patient { get; set; } = true;

    public SoundCategory Category(string name)
    {
        if (!categories.TryGetValue(name, out var category))
            categories[name] = category = new SoundCategory();

        return category;
    }

    public Playback Play(BankCue cue, PlaySettings settings)
    {
        if (cue.Variants.Count == 0)
            return Playback.None;

        var data = Pick(cue.Variants);
        var playback = new Playback(cue, Category(cue.Category), data, settings, Patient);
        lock (gate)
        {
            if (playback.Category!.TakesTurns)
                foreach (var other in playbacks)
                    if (other.Category == playback.Category)
                        other.Stop(Turn);
            playbacks.Add(playback);
        }

        return playback;
    }

    public void GiveWay(string name, string major, float level)
    {
        var category = Category(name);
        lock (gate)
        {
            category.GiveWay(Category(major), level);
            if (!yielding.Contains(category))
                yielding.Add(category);
        }
    }

    /// <summary>Fills <paramref name="stereo"/> with the next frames.</summary>
    public void Mix(Span<float> stereo)
    {
        stereo.Clear();
        lock (gate)
            for (var rest = stereo; rest.Length > 0;)
            {
                var block = rest[..Math.Min(Block * 2, rest.Length)];
                rest = rest[block.Length..];
                foreach (var category in yielding)
                    category.Move(Sounds(category.Major!), block.Length / 2f / Rate);
                for (var i = playbacks.Count - 1; i >= 0; i--)
                    if (!playbacks[i].Mix(block, source))
                        playbacks.RemoveAt(i);
            }

        foreach (ref var sample in stereo)
            if (Math.Abs(sample) > Knee)
                sample = MathF.CopySign(Knee + (1 - Knee) * MathF.Tanh((Math.Abs(sample) - Knee) / (1 - Knee)), sample);
    }

    /// <summary>Any but the one that was played last, also if that was for another cue.</summary>
    SoundData Pick(IReadOnlyList<SoundData> variants)
    {
        var last = 0;
        for (var i = 1; i < variants.Count; i++)
            if (variants[i].Turn > variants[last].Turn)
                last = i;

        var place = variants.Count > 1 ? (last + 1 + System.Random.Shared.Next(variants.Count - 1)) % variants.Count : 0;
        variants[place].Turn = ++turn;
        return variants[place];
    }

    bool Sounds(SoundCategory category)
    {
        foreach (var playback in playbacks)
            if (playback.Category == category)
                return true;

        return false;
    }
}
