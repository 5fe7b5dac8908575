namespace Yarv;

/// <summary>What the gallery collects, as the servers count it.</summary>
public enum GalleryType
{
    Movie = 1,
    Illust = 2,
    Bgm = 3,

    /// <summary>Has no entries: the player's characters are shown.</summary>
    Chara = 4,

    /// <summary>Lines that the characters say.</summary>
    Voice = 5,
}
