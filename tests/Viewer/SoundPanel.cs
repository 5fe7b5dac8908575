/*
 * Drives SoundManager from widgets that ServiceExhibits has laid out: the first frame connects
 * toggles and faders, and later frames show which music plays. Requests and Music share their
 * index, which is also the priority.
 */
using System.Linq;
using Yarv;

namespace Viewer;

/// <summary>Plays sounds and jingles, asks for music by priority, and sets the volumes without storing them.</summary>
sealed class SoundPanel : Component
{
    /// <summary>Seconds in which music goes and comes.</summary>
    const float Fade = 1;

    [Stored] public Toggle[] Requests = [];
    [Stored] public string[] Music = [];
    [Stored] public Label Playing = null!;
    [Stored] public Slider[] Faders = [];

    public void PlayJingle(string name)
    {
        var jingle = SoundManager.I.Load(SoundType.Jingle, name);
        jingle.Play();
        jingle.Release();
    }

    /// <summary>
    /// Goes back and forth: a volume of 1 or more fades to 0.2, a lower one back to 1.
    /// </summary>
    public void Dim() => SoundManager.I.BGMFade(SoundManager.I.GetBGMVolume() < 1 ? 1 : 0.2f, Fade);

    protected override void OnFirstFrame()
    {
        for (var i = 0; i < Requests.Length; i++)
        {
            // A copy for each round, since the lambdas would otherwise share i and read its final
            // value, Requests.Length.
            var priority = i;
            Requests[i].OnChanged.Add(on => SoundManager.I.RequestBGM(on ? Music[priority] : null, Fade, Fade, priority));
        }

        SoundManager.I.VolumeManager.GetSettingVolumes(out var music, out var effects, out var voices);
        Set(SoundVolumeType.BGM, music);
        Set(SoundVolumeType.SE, effects);
        Set(SoundVolumeType.Voice, voices);
        // Switched on last, when its listener is in place to ask for Music[0].
        Requests[0].On = true;
    }

    protected override void OnFrame() => Playing.Text =
        Music.FirstOrDefault(SoundManager.I.IsPlayingBGM) is { } name ? $"♪ {name}  {SoundManager.I.GetCurrentBGMTime():0} 秒" : "♪ なし";

    void Set(SoundVolumeType type, float volume)
    {
        var fader = Faders[(int)type];
        // The value is set before the listener is added, so showing the present volume does not
        // set it again.
        fader.Value = volume;
        fader.OnChanged.Add(value => SoundVolumeController.SetCategoryVolume(type, value));
    }
}
