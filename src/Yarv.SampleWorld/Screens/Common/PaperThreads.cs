using Engine;
using SkiaSharp;

namespace Yarv.SampleWorld;

/// <summary>Things on screens that hang from the stage's upper edge and never quite come to rest.</summary>
static class PaperThreads
{
    /// <summary>Seconds until the night begins anew.</summary>
    const float Night = 16;

    /// <summary>Hangs up a picture whose anchor stands at a point from the upper left.</summary>
    /// <param name="clip">Swings it.</param>
    /// <param name="phase">As in <see cref="Sway.Curve"/>, so that things don't swing together.</param>
    public static void Hang(this Kit kit, Component parent, Clip clip, string picture, SKPoint place, float degrees, int rounds, float phase)
    {
        var thread = kit.Box(parent, picture[(picture.IndexOf('/') + 1)..], Place.At(place.X, 0));
        kit.Figure(thread, picture, Place.At(0, place.Y));
        clip.Turn(thread.Name, Sway.Curve(clip.Length, 0, degrees, rounds, phase));
    }

    /// <summary>The stage at night, behind all waits.</summary>
    public static void NightStage(this Kit kit, Component parent)
    {
        var night = kit.Box(parent, "night", Place.Fill());
        kit.Picture(night, "night/sky", Place.Middle());
        var clip = new Clip("night", Night, loops: true);
        kit.Hang(night, clip, "night/cloud_small", new(284, 360), 1.6f, 2, 0.6f);
        kit.Hang(night, clip, "night/moon", new(436, 268), 2, 3, 0.2f);
        kit.Hang(night, clip, "night/cloud", new(116, 470), 1.2f, 2, 0);
        night.Add<ClipPlayer>().Clips = [clip];
    }
}
