/*
 * Gathers the pictures of all topics into one dictionary by name, and remembers for each which
 * topic made it. The first use of the class runs every topic's All once; after that, Has, Get and
 * VersionOf are plain lookups. Painting happens later, through the pictures' own draw actions. A
 * topic may therefore ask for another picture inside such an action, as PurchasePictures does, but
 * not while its All is running, when the dictionary isn't there yet.
 */
using System;
using System.Collections.Generic;
using System.Linq;

namespace Yarv.SampleWorld;

/// <summary>
/// Every picture of the sample world, by name. A new topic is a class with <c>All()</c> and a line in the list;
/// a new icon is a method and a line in its topic's table.
/// </summary>
public static class PictureBook
{
    /// <summary>
    /// Must stay above Pictures, whose initialiser reads it. The entries are the methods
    /// themselves, not their results, since VersionOf needs the method.
    /// </summary>
    static readonly Func<IEnumerable<Picture>>[] Topics =
    [
        ButtonPictures.All,
        ChoicePictures.All,
        CardPictures.All,
        TabPictures.All,
        TapePictures.All,
        GaugePictures.All,
        ControlPictures.All,
        FramePictures.All,
        ItemFramePictures.All,
        PadPictures.All,
        Glyphs.All,
        IconBook.All,
        PeoplePictures.All,
        ChipPictures.All,
        PropPictures.All,
        SignPictures.All,
        DecorationPictures.All,
        TreasurePictures.All,
        FishingPictures.All,
        GimmickPictures.All,
        TravelPictures.All,
        ReliefPictures.All,
        TaxiPictures.All,
        VehiclePictures.All,
        DangerPictures.All,
        AreaPictures.All,
        TitlePictures.All,
        NightPictures.All,
        HubPictures.All,
        ClassroomPictures.All,
        DungeonPictures.All,
        CraftPictures.All,
        PartyPictures.All,
        DeckPictures.All,
        TheatrePictures.All,
        FairPictures.All,
        StallPictures.All,
        MachinePictures.All,
        JobPictures.All,
        EffectPictures.All,
        StampPictures.All,
        MapPictures.All,
        PhonePictures.All,
        ChatPaper.All,
        ProfilePictures.All,
        HudPictures.All,
        ItemMarkPictures.All,
        DetailPictures.All,
        LogoPictures.All,
        QuestPictures.All,
        EmojiPictures.All,
        ClockPictures.All,
        TipPictures.All,
        PagePictures.All,
        LessonPictures.All,
        IntroductionPictures.All,
        LoginBonusPictures.All,
        GalleryPictures.All,
        LotteryPictures.All,
        PurchasePictures.All,
        RushPictures.All,
        PosterPictures.All,
        TalkPictures.All,
    ];

    /// <summary>
    /// Names must be unique across all topics: a second picture with the same name makes
    /// ToDictionary throw, and then the whole class fails to initialise.
    /// </summary>
    static readonly Dictionary<string, (Picture Picture, Delegate Topic)> Pictures =
        Topics.SelectMany(topic => topic(), (topic, picture) => (picture, (Delegate)topic)).ToDictionary(entry => entry.picture.Name);

    /// <summary>
    /// The way to ask about a name without risking the exception that Get and VersionOf throw.
    /// </summary>
    public static bool Has(string name) => Pictures.ContainsKey(name);

    public static Picture Get(string name) => Find(name).Picture;

    /// <summary>Changes with the code that draws the pictures of the same topic.</summary>
    public static string VersionOf(string name) => CodeVersion.Of(Find(name).Topic);

    static (Picture Picture, Delegate Topic) Find(string name) =>
        Pictures.TryGetValue(name, out var found) ? found : throw new KeyNotFoundException($"No picture is called {name}.");
}
