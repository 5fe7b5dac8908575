namespace Yarv;

/// <summary>What the body of a help page is. Stored by number.</summary>
public enum HelpPageType
{
    TEXT = 0,
    MOVIE = 1,
    TEXTURE = 2,
}
