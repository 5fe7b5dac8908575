using Engine;

namespace Yarv;

/// <summary>An emitter at one place for one bank. All sounds of the same group there share it.</summary>
sealed class SoundSourceData(CueSheet? cueSheet, SoundEmitter emitter, Transform? target, int groupId)
{
    public CueSheet? CueSheet { get; set; } = cueSheet;

    /// <summary>When its place in the scene has gone it stays silent, and everything else on it does no harm.</summary>
    public SoundEmitter Emitter => emitter;

    public int GroupId => groupId;

    public int RefCount { get; set; }

    public bool IsLoading => CueSheet is { IsLoading: true };

    public bool Serves(string cueSheetName, Transform? place, int group) =>
        groupId == group && ReferenceEquals(target, place) && CueSheet is { Failed: false } sheet && sheet.Name == cueSheetName;

    /// <param name="startTime">In milliseconds.</param>
    /// <param name="volume">Of this sound alone.</param>
    public Playback? Play(string cueName, int startTime = 0, float volume = 1)
    {
        if (emitter == null || cueName.Length == 0 || CueSheet is not { Bank: { } bank, Failed: false })
            return null;
        (emitter.Bank, emitter.Cue, emitter.StartTime) = (bank, cueName, startTime);
        return emitter.Play(volume);
    }
}
