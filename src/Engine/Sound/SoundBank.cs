using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Threading.Tasks;

namespace Engine;

/// <summary>A file of sounds. It opens on a worker, and stays open until it is closed or the world is loaded anew.</summary>
public sealed class SoundBank
{
    static readonly List<SoundBank> Banks = [];

    volatile Dictionary<string, BankCue>? cues;

    static SoundBank() => World.OnReload(Banks.Clear);

    SoundBank(string name) => Name = name;

    public string Name { get; }

    public bool Loading => cues == null;

    /// <summary>The file was missing or damaged: the bank has no cues.</summary>
    public bool Failed { get; private set; }

    public static SoundBank Open(string name, string file)
    {
        var bank = new SoundBank(name);
        Banks.Add(bank);
        Task.Run(() => bank.Load(file));
        return bank;
    }

    /// <summary>Takes the bank out of the search through all banks. What sounds goes on.</summary>
    public void Close() => Banks.Remove(this);

    internal BankCue? Find(string cue) => cues?.GetValueOrDefault(cue);

    /// <summary>Looks through all open banks, the oldest first.</summary>
    internal static BankCue? FindAnywhere(string cue)
    {
        foreach (var bank in Banks)
            if (bank.Find(cue) is { } found)
                return found;

        return null;
    }

    void Load(string file)
    {
        try
        {
            // Cues that share a recording share what it is decoded to.
            var recordings = new Dictionary<(ReadOnlyMemory<byte>, bool), SoundData>();
            cues = SoundBankFile.Read(File.ReadAllBytes(file)).ToDictionary(cue => cue.Name, cue => new BankCue(
                cue.Category, cue.Volume, cue.LoopStart, cue.LoopEnd, [.. cue.Variants.Select(ogg => Find(recordings, ogg, cue.Streamed))]));
        }
        catch (Exception e)
        {
            Log.Error($"The sound bank {Name} doesn't open: {e.Message}");
            Failed = true;
            cues = [];
        }
    }

    static SoundData Find(Dictionary<(ReadOnlyMemory<byte>, bool), SoundData> recordings, ReadOnlyMemory<byte> ogg, bool streamed)
    {
        if (!recordings.TryGetValue((ogg, streamed), out var found))
            recordings[(ogg, streamed)] = found = new SoundData(ogg, streamed);

        return found;
    }
}
