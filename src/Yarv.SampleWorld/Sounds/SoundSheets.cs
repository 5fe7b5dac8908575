using System.Collections.Concurrent;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Threading.Tasks;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>Plays and packs all sounds of the sample world. The files are the same each time.</summary>
public static class SoundSheets
{
    /// <summary>Decibels below full level, for music and effects alike.</summary>
    const float Level = -20;

    /// <summary>Music goes on all the time, and what happens has to stand out from it.</summary>
    const float UnderEffects = 0.5f;

    /// <summary>The phone turns all music down to this share, also that of its own pages. That one makes up for it.</summary>
    const float InPhone = 0.3f;

    /// <summary>Writes the banks below <paramref name="folder"/>, by the names under which the game loads them.</summary>
    public static void Build(string folder)
    {
        // The longest tunes come first: one thread packs each.
        var tunes = Music.Tunes.OrderByDescending(tune => tune.Value.Seconds).Select(tune => tune.Key);
        var sheets = tunes.Select(name => (MusicFile(name), Round(name)))
            .Prepend(("sound/jingle/jingle", Jingles.Tunes.Keys.AsParallel().AsOrdered().Select(Jingle)))
            .Prepend(($"sound/environmentsound/{PlaceSounds.Bank}/{PlaceSounds.Bank}".ToLowerInvariant(), PlaceSounds.Cues(Level)))
            .Prepend(("sound/se/se", Effects(SoundEffects.All)))
            .Concat(Surroundings.Banks(Level));
        Parallel.ForEach(
            Partitioner.Create(sheets, EnumerablePartitionerOptions.NoBuffering),
            sheet => Write(Path.Combine(folder, sheet.Item1), sheet.Item2));
        Voices.Build(folder, Level, Write);

        // The game also loads a file of stream data for each music. Ours lie in the bank.
        foreach (var name in Music.Tunes.Keys)
            File.WriteAllBytes(Path.Combine(folder, MusicFile(name) + ".str"), [0]);
    }

    /// <summary>Writes the two banks that ship inside the program: the buttons' sounds and the title music.</summary>
    /// <param name="built">The folder of <see cref="Build"/>, which has played the music.</param>
    public static void BuildPresets(string folder, string built)
    {
        Write(Path.Combine(folder, "Sound/SE/PresetSE"), Effects(SoundEffects.Buttons));
        Directory.CreateDirectory(Path.Combine(folder, "Sound/BGM"));
        File.Copy(Path.Combine(built, MusicFile(Music.Title) + ".bank"), Path.Combine(folder, "Sound/BGM/PresetBGM.bank"));
    }

    static string MusicFile(string name) => $"sound/bgm/{name.ToLowerInvariant()}";

    static void Write(string path, IEnumerable<SoundCue> cues)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        using var file = File.Create(path + ".bank");
        SoundBankFile.Write(file, [.. cues]);
    }

    static IEnumerable<SoundCue> Round(string name)
    {
        var (recording, loopStart, loopEnd) = Mixdown.PlayRound(Music.Tunes[name]);
        yield return new SoundCue
        {
            Name = name,
            Category = "bgm",
            Volume = name == Music.Abilities ? UnderEffects / InPhone : UnderEffects,
            LoopStart = loopStart,
            LoopEnd = loopEnd,
            Streamed = true,
            Variants = [VorbisFile.Encode(recording.Levelled(Level))],
        };
    }

    static SoundCue Jingle(string name) => new()
    {
        Name = name,
        Category = "jingle",
        Streamed = true,
        Variants = [VorbisFile.Encode(Mixdown.Play(Jingles.Tunes[name]).Levelled(Level))],
    };

    static IEnumerable<SoundCue> Effects(IEnumerable<Effect> effects) =>
        effects.AsParallel().AsOrdered().SelectMany(effect =>
        {
            var takes = Enumerable.Range(0, effect.Takes)
                .Select(take => (System.ReadOnlyMemory<byte>)VorbisFile.Encode(new Recording(effect.Make(take)).Levelled(Level)))
                .ToArray();
            return effect.Cues.Split(' ').Select(name => new SoundCue { Name = name, Volume = effect.Volume, Variants = takes });
        });
}
