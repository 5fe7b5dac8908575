using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using Engine;
using static Yarv.SampleWorld.Synth;

namespace Yarv.SampleWorld;

/// <summary>What pupils say: a babble without words, each at a pitch of his own.</summary>
static class Voices
{
    const int TakesOfTalk = 6, TakesOfShouts = 8;

    /// <summary>They talk a lot.</summary>
    const float Quiet = 0.75f;

    /// <summary>Somebody takes the first pupil's place; the other pupils' lines follow.</summary>
    const int FirstSuccessor = 64;

    /// <summary>The lines that play asks for.</summary>
    static readonly IReadOnlyList<int> Lines =
    [
        5, .. Enumerable.Range(12, 4), .. Enumerable.Range(20, 19), 45, .. Enumerable.Range(53, 83), 147, .. Enumerable.Range(149, 15), 168, 169, .. Enumerable.Range(177, 36),
        215, .. Enumerable.Range(218, 3), 223, 225, 255,
    ];

    /// <summary>Small banks for screens that show people without their voices: cut-ins, decks, capsules.</summary>
    static readonly (int Sheet, int[] Lines)[] OfScreens = [(5, [255]), (11, [157, 158, 159]), (14, [147])];

    /// <summary>Levels of a vowel's harmonics.</summary>
    static readonly float[][] Vowels =
    [
        [0.7f, 1, 0.9f, 0.5f, 0.15f, 0.1f], [0.9f, 0.35f, 0.1f, 0.08f, 0.3f, 0.25f], [1, 0.8f, 0.25f, 0.08f, 0.05f],
        [0.8f, 0.9f, 0.4f, 0.15f, 0.25f, 0.1f], [1, 0.4f, 0.1f, 0.05f],
    ];

    /// <summary>In hertz, by the pupil's number: ひなた, そうた, つむぎ, りく.</summary>
    static readonly float[] Pitches = [420, 300, 370, 240];

    /// <summary>Shouts of somebody who fights, jumps, rolls or catches a coin.</summary>
    static readonly HashSet<int> Shouts = [.. Enumerable.Range(83, 13), 110, 114, 119, 120];

    /// <summary>Somebody has been hit, loses the balance or falls.</summary>
    static readonly HashSet<int> Cries = [.. Enumerable.Range(77, 6), 104, 105, 109, 124, 125];

    public static VoiceDataList List => new()
    {
        PlayableCharacterList =
            [.. Pupils.All.Select(pupil => new PlayableCharacterData { VoiceId = pupil.Id, ChangeInId = FirstSuccessor + pupil.Id - 1 })],
        Voices = [.. MonsterVoices.Lines],
    };

    public static bool Has(int line) => Lines.Contains(line);

    /// <summary>Writes a bank for each pupil and each family of monsters, and the list that says what lies in it.</summary>
    /// <param name="write">Gets the bank's file and what it holds.</param>
    public static void Build(string folder, float level, Action<string, IEnumerable<SoundCue>> write)
    {
        foreach (var pupil in Pupils.All)
        {
            var lines = Speak(pupil.Id, level).ToList();
            Write(VoiceName.GetGeneralCueSheet(pupil.Id), lines);
            foreach (var (sheet, asked) in OfScreens)
                Write(VoiceName.GetGeneralCueSheet(pupil.Id, sheet), lines.Where(line => asked.Contains(int.Parse(line.Name[^4..]))));
        }

        foreach (var voice in MonsterVoices.All)
            Write(VoiceName.GetGeneralCueSheet(voice), MonsterVoices.Speak(voice, level));

        write(Path.Combine(folder, "sound/voice/tips"), Pupils.All.Select(pupil => new SoundCue
        {
            Name = VoiceName.GetTipsVoice(pupil.BaseCharacter),
            Category = "voice",
            Volume = Quiet,
            Variants = [Record(Babble(Pitches[pupil.Id - 1], 8, pupil.Id, 1), level)],
        }));

        void Write(string sheet, IEnumerable<SoundCue> lines)
        {
            var file = Path.Combine(folder, Path.ChangeExtension(AssetPath.Sound.GetCueSheetFileName(SoundType.Voice, sheet), null));
            var cues = lines.ToList();
            write(file, cues);
            var binder = new SoundBinder();
            binder.AddCueSheetFile(sheet, cues.Select(cue => cue.Name));
            binder.WriteFile(file + ".binder");
        }
    }

    static IEnumerable<SoundCue> Speak(int id, float level)
    {
        var pitch = Pitches[id - 1];
        var talk = Takes(TakesOfTalk, take => Babble(pitch, 3 + take % 3, take, 1.03f));
        var shouts = Takes(TakesOfShouts, take => Babble(pitch * (1.18f + 0.05f * (take * 3 % 4)), 1 + take % 2, take, 1.2f));
        var cries = Takes(TakesOfTalk, take => Babble(pitch * 1.35f, 1 + take % 2, take + 2, 0.8f));
        foreach (var line in Lines)
            yield return new SoundCue
            {
                Name = VoiceName.GetGeneralVoice(id, line),
                Category = "voice",
                Volume = Quiet,
                Variants = Shouts.Contains(line) ? shouts : Cries.Contains(line) ? cries : talk,
            };

        ReadOnlyMemory<byte>[] Takes(int count, Func<int, float[]> make) => [.. Enumerable.Range(0, count).Select(take => Record(make(take), level))];
    }

    public static ReadOnlyMemory<byte> Record(float[] samples, float level) => VorbisFile.Encode(new Recording(samples).Levelled(level));

    /// <param name="step">From one syllable to the next, the pitch changes by this factor.</param>
    static float[] Babble(float pitch, int syllables, int take, float step)
    {
        const float Gap = 0.11f;
        float[] all = [];
        for (var i = 0; i < syllables; i++)
        {
            var note = pitch * MathF.Pow(step, i) * (1 + 0.06f * ((i * 3 + take) % 3 - 1));
            all = Mixed(all, After(i * Gap, Held(note, 0.06f, Vowels[(i * 2 + take) % Vowels.Length], 0.015f, 0.06f, breath: 0.05f)));
        }

        return all;
    }
}
