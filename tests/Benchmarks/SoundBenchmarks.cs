/*
 * Times the mixing of one short stereo block with 32 looping voices. Play packs a recording into a
 * temporary sound bank, loads it and starts the voices; Mix32Voices then mixes into the same
 * buffer at each call.
 */
using System.IO;
using System.Runtime.CompilerServices;
using System.Threading;
using BenchmarkDotNet.Attributes;
using Engine;

/// <summary>10 ms of 32 voices, half of them changed in pitch. It has to stay below 0.3 ms and allocate nothing.</summary>
[MemoryDiagnoser]
public class SoundBenchmarks
{
    readonly float[] stereo = new float[480 * 2];

    [GlobalSetup]
    public void Play()
    {
        var path = Path.GetTempFileName();
        // The loop keeps the voices sounding however many blocks are mixed.
        var tone = new SoundCue { Name = "tone", LoopStart = 4800, LoopEnd = 19200, Variants = [File.ReadAllBytes(Recording())] };
        using (var file = File.Create(path))
            SoundBankFile.Write(file, [tone]);

        var bank = SoundBank.Open("benchmark", path);
        // Loading goes on after Open returns, so the file may be deleted only when it has ended.
        SpinWait.SpinUntil(() => !bank.Loading);
        File.Delete(path);

        var emitter = new SceneObject("Voices").Add<SoundEmitter>();
        emitter.Cue = "tone";
        for (var i = 0; i < 32; i++)
        {
            // Even voices get 0, odd ones ten times their number: 10, 30, up to 310.
            emitter.Pitch = i % 2 * i * 10;
            emitter.Play();
        }
    }

    [Benchmark]
    public void Mix32Voices() => Sound.Mix(stereo);

    /// <summary>
    /// The compiler fills in the path of this source file, so the recording is found whatever the
    /// working directory is.
    /// </summary>
    static string Recording([CallerFilePath] string file = "") =>
        Path.Combine(Path.GetDirectoryName(file)!, "../Engine.Tests/Sound/tone.ogg");
}
