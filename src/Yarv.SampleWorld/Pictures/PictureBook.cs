using System.Collections.Generic;
using System.Linq;

namespace Yarv.SampleWorld;

/// <summary>
/// Every picture of the sample world, by name. A new topic is a class with <c>All()</c> and a line in the list;
/// a new icon is a method and a line in its topic's table.
/// </summary>
public static class PictureBook
{
    static readonly IEnumerable<Picture>[] topics =
    [
        ButtonPictures.All(),
        CardPictures.All(),
        TabPictures.All(),
        TapePictures.All(),
        GaugePictures.All(),
        ControlPictures.All(),
        FramePictures.All(),
        ItemFramePictures.All(),
        PadPictures.All(),
        Glyphs.All(),
        IconBook.All(),
        PeoplePictures.All(),
        BackdropPictures.All(),
        ChipPictures.All(),
        PropPictures.All(),
        TitlePictures.All(),
        NightPictures.All(),
        HubPictures.All(),
        EffectPictures.All(),
        StampPictures.All(),
        MapPictures.All(),
        PhonePictures.All(),
        ItemMarkPictures.All(),
        LogoPictures.All(),
        EmojiPictures.All(),
        ClockPictures.All(),
        PagePictures.All(),
    ];

    static readonly Dictionary<string, Picture> pictures = topics.SelectMany(t => t).ToDictionary(p => p.Name);

    public static IReadOnlyCollection<Picture> All => pictures.Values;

    public static Picture Get(string name) =>
        pictures.TryGetValue(name, out var picture) ? picture : throw new KeyNotFoundException($"No picture is called {name}.");
}
