using System.Numerics;

namespace Yarv.SampleWorld;

/// <summary>The pinwheel on the east hill, on which one can ride.</summary>
static class GreatWheel
{
    /// <summary>Of its middle, above the foot of its mast.</summary>
    public const float Height = 7;

    /// <summary>Seconds for a turn.</summary>
    public const float Time = 20;

    const float Radius = 4;
    const int Seats = 4;

    /// <param name="number">From 1. Its letter stands so many rows above that of the mast.</param>
    public static PlacedThing Seat(int number) =>
        Platforms.Circling(Radius, Time, number / (float)Seats) with { Offset = new Vector2(0, Height - number) };
}
