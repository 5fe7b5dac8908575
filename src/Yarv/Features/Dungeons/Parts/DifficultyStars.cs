using System.Linq;
using Engine;

namespace Yarv;

/// <summary>Ten stars that fill by halves. When all are full, they begin anew in the next colour.</summary>
public sealed class DifficultyStars : Component
{
    static readonly Color[] Colours = [new Color32(120, 120, 120), new Color32(0, 235, 255), new Color32(255, 210, 0), new Color32(255, 72, 0)];

    /// <summary>The halves of all stars, in order.</summary>
    [Stored] public Image[] StarImages = [];

    /// <summary>What is harder than the last full star looks like it.</summary>
    public void SetDifficulty(int difficulty)
    {
        var halves = System.Math.Clamp(difficulty, 0, Colours.Length * StarImages.Length - 1);
        var (round, full) = (halves / StarImages.Length, halves % StarImages.Length);
        foreach (var (i, half) in StarImages.Index())
            half.Colour = Colours[i < full ? System.Math.Min(round + 1, Colours.Length - 1) : round];
    }
}
