using Engine;

namespace Yarv;

/// <summary>A number of pictures. It shows as many of its lower digits as there are images.</summary>
public sealed class NumberImages : Component
{
    /// <summary>Ones first.</summary>
    [Stored] public Image[] Digits = [];

    /// <summary>From 0 to 9.</summary>
    [Stored] public Sprite[] Numbers = [];

    /// <summary>Fills all places when there is no number. Without it nothing is shown then.</summary>
    [Stored] public Sprite? Nothing;

    /// <param name="number">Below 1 for none.</param>
    public void Show(int number)
    {
        var isNothing = number < 1 && Nothing != null;
        foreach (var digit in Digits)
        {
            digit.Object.Active = isNothing || number > 0;
            if (digit.Object.Active)
                digit.Sprite = isNothing ? Nothing : Numbers[number % 10];
            number /= 10;
        }
    }
}
