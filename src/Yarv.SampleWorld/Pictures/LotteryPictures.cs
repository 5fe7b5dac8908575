/*
 * Makes two pictures for each tone, a ball and a badge with the same ball on a star, numbered from
 * 1. The order of the tones sets the rank, and Ranks follows the array, so adding a tone adds a
 * rank.
 */
using System.Collections.Generic;
using System.Linq;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>The balls of the weekly lots, a colour for each rank.</summary>
static class LotteryPictures
{
    const float Ball = 120;
    const float Rank = 150;

    /// <summary>From the first rank on.</summary>
    static readonly Tone[] Tones = [Yuzu, Coral, Sky, Paper];

    public static int Ranks => Tones.Length;

    public static IEnumerable<Picture> All() => Tones.SelectMany(static (tone, i) => (Picture[])
    [
        Picture.Sized($"lottery/ball_{i + 1}", Ball, Ball, canvas => DrawBall(tone).Draw(canvas, 4)),
        Picture.Sized($"lottery/rank_{i + 1}", Rank, Rank, canvas =>
        {
            canvas.Fill(Star(Rank / 2, Rank / 2, 74, 0.74f, 14), tone.Light);
            // At scale 0.7 the ball's square is 84 wide, so starting at 75 - 42 = 33 centres it on
            // the star.
            canvas.Place(Rank / 2 - Ball * 0.35f, Rank / 2 - Ball * 0.35f, 0.7f, 0, c => DrawBall(tone).Draw(c, 4));
        }),
    ]);

    static PaperPiece DrawBall(Tone tone) =>
        new(Disc(Ball / 2, Ball / 2, 52), tone, static canvas => canvas.Dot(42, 38, 16, 11, White.Fade(0.9f)), 10);
}
