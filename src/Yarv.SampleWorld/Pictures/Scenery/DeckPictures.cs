/*
 * Yields the three layers of a deck place: an outlined white card, a plain white one for the
 * colour, and a burst of light with a shadow under the feet. They share one rounded rectangle and
 * one size, so they cover each other exactly when stacked.
 */
using System.Collections.Generic;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>The places of a deck. The game gives them the colour of a weapon.</summary>
static class DeckPictures
{
    public const float Width = 172;
    public const float Height = 496;

    /// <summary>Where somebody's feet are.</summary>
    public const float Feet = Height - 138;

    const float Radius = 18;

    public static IEnumerable<Picture> All()
    {
        yield return Picture.Element("deck/place", Width, Height, default, canvas => canvas.Outlined(Rounded(0, 0, Width, Height, Radius), White));
        yield return Picture.Sized("deck/colour", Width, Height, canvas => canvas.Fill(Rounded(0, 0, Width, Height, Radius), White));
        yield return Picture.Sized("deck/light", Width, Height, canvas => canvas.Within(Rounded(0, 0, Width, Height, Radius), c =>
        {
            // A ray is about 7 degrees wide and the next starts 30 further, so gaps stay between
            // them.
            for (var i = 0; i < 12; i++)
                c.Place(Width / 2, Height * 0.4f, 1, i * 30 + 7, ray => ray.Fill(Polygon(0, 0, -30, -500, 30, -500), White.Fade(0.28f)));
            c.Dot(Width / 2, Feet + 2, Width * 0.4f, 15, Ink.Base.Fade(0.16f));
        }));
    }
}
