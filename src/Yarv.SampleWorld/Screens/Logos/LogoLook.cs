namespace Yarv.SampleWorld;

/// <param name="Paper">Colour of the ribbon.</param>
/// <param name="Scale">By which the game enlarges the template.</param>
public sealed record LogoLook(string Text, string Paper, float Scale = 1)
{
    /// <summary>Has a tag for a title below.</summary>
    public bool IsTitled { get; init; }

    /// <summary>On the screen; below 1 for one that plays between the quests' card and the people of the field.</summary>
    public float Size { get; init; } = 1;

    /// <summary>Canvas units below the place where the game plays it, which leaves free what is to be seen there.</summary>
    public float Drop { get; init; }

    /// <summary>In seconds, with its entrance and exit.</summary>
    public float Length { get; init; } = 2.6f;
}
