using System.Collections.Generic;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;
using static Yarv.SampleWorld.SceneryLayer;
using static Yarv.SampleWorld.Shapes;

namespace Yarv.SampleWorld;

/// <summary>The hall of the store in which nobody has fetched anything for twenty years: parcels up to the lamps.</summary>
static class ParcelHillScenery
{
    /// <summary>Between two stacks.</summary>
    const float Step = 64;

    static readonly Tone[] Dusky = [new(0x8F7189, 0x6E546F), new(0x9C7C8C, 0x785F73), new(0x85688A, 0x664E6D)];
    static readonly Tone[] Dim = [new(0x715990, 0x5C4779), new(0x785F93, 0x624C7C)];

    /// <summary>Parcels in each stack, from left to right.</summary>
    static readonly int[] Near = [1, 2, 3, 5, 6, 5, 3, 2, 1, 0, 1, 3, 4, 6, 7, 5, 4, 2], Far = [8, 7, 5, 4, 4, 6, 8, 9, 10, 9, 7, 6, 4, 3, 5, 7, 8, 9];

    public static IReadOnlyList<SceneryLayer> Layers { get; } =
    [
        new(0.92f, 0.95f, 0, canvas =>
        {
            LostStoreScenery.DrawWall(canvas);
            Pile(canvas, Far, Dim);
        }),
        new(0.75f, 0.9f, 0, canvas => Pile(canvas, Near, Dusky)),
        new(0.5f, 0.8f, 0, LostStoreScenery.DrawLamps),
    ];

    static void Pile(SKCanvas canvas, int[] stacks, Tone[] cards)
    {
        for (var row = 0; row < 10; row++)
            for (var i = 0; i < stacks.Length; i++)
                if (row < stacks[i])
                {
                    var kind = i * 5 + row * 3;
                    var (x, lean) = (i * Step + kind % 4 * 6, kind % 5 - 2);
                    Around(x, at => canvas.Place(at, Ground - row * 46, 1, lean, c => Parcel(c, 62 + kind % 3 * 8, cards[kind % cards.Length], kind % 7 == 0)));
                }
    }

    /// <param name="isAddressed">It has a label, which nobody has read.</param>
    static void Parcel(SKCanvas canvas, float width, Tone card, bool isAddressed)
    {
        canvas.Cut(Rounded(-width / 2, -48, width, 50, 3), card, 6, 0.2f);
        canvas.Fill(-6, -48, 12, 22, card.Light);
        if (isAddressed)
            canvas.Fill(Rounded(width / 2 - 28, -22, 20, 13, 2), Rgb(0xD8C8D6));
    }
}
