/*
 * Fills a world builder by calling the AddTo of each topic in turn, on the calling thread. AddTo
 * builds the full world: layers first, then the topics while sounds are made in the background,
 * then the sounds and the first downloads. AddActors instead runs a list of its own, without these
 * last two.
 */
using System;
using System.Collections.Generic;
using System.Threading.Tasks;

namespace Yarv.SampleWorld;

/// <summary>Everything that the sample world is made of. A new topic is a class with <c>AddTo</c> and a line here.</summary>
public static class Contents
{
    /// <summary>
    /// Topics run in this order.
    /// </summary>
    static readonly IReadOnlyList<Action<WorldBuilder>> Topics =
    [
        TableContent.AddTo,
        IconContent.AddTo,
        ItemContent.AddTo,
        TitleContent.AddTo,
        ScreenContent.AddTo,
        DungeonContent.AddTo,
        PartyContent.AddTo,
        JobContents.AddTo,
        DeckContent.AddTo,
        HudContent.AddTo,
        PhoneContent.AddTo,
        GalleryContent.AddTo,
        TaxiContent.AddTo,
        InventoryContent.AddTo,
        CraftContent.AddTo,
        LoginBonusContent.AddTo,
        PurchaseContent.AddTo,
        RushContent.AddTo,
        QuestContent.AddTo,
        ShopContent.AddTo,
        CapsuleContent.AddTo,
        GachaContent.AddTo,
        EventScreens.AddTo,
        EventContent.AddTo,
        Films.AddTo,
        TalkTales.AddTo,
        EffectContent.AddTo,
        BulletContent.AddTo,
        FieldContent.AddTo,
        HelpContent.AddTo,
        PageContent.AddTo,
        HumanContent.AddTo,
        WardrobeContent.AddTo,
        MonsterContent.AddTo,
        InhabitantContent.AddTo,
        TimelineContent.AddTo,
        WantedAssets.AddTo,
    ];

    /// <summary>Only what people and monsters need to move and fight on a trial stage, and the screens of their belongings.</summary>
    public static void AddActors(WorldBuilder world)
    {
        // Not a mere part of Topics: NavigationContent and StageContent are only here. A new topic
        // that actors need must be added to both lists.
        Action<WorldBuilder>[] wanted =
        [
            IconContent.AddTo,
            ItemContent.AddTo,
            DungeonContent.AddTo,
            HudContent.AddTo,
            PartyContent.AddTo,
            JobContents.AddTo,
            DeckContent.AddTo,
            InventoryContent.AddTo,
            CraftContent.AddTo,
            LoginBonusContent.AddTo,
            PurchaseContent.AddTo,
            RushContent.AddTo,
            ShopContent.AddTo,
            CapsuleContent.AddTo,
            GachaContent.AddTo,
            PhoneContent.AddTo,
            GalleryContent.AddTo,
            TaxiContent.AddTo,
            NavigationContent.AddTo,
            EventScreens.AddTo,
            EventContent.AddTo,
            TalkTales.AddTo,
            EffectContent.AddTo,
            BulletContent.AddTo,
            StageContent.AddTo,
            HumanContent.AddTo,
            WardrobeContent.AddTo,
            MonsterContent.AddTo,
            InhabitantContent.AddTo,
            TimelineContent.AddTo,
        ];
        foreach (var add in wanted)
            add(world);
    }

    public static void AddTo(WorldBuilder world)
    {
        LayerID.Setup();
        SortingLayerID.Setup();
        // The task gets the cache and not the builder, so topics can change the world meanwhile.
        var sounds = Task.Run(() => SoundContent.Make(world.Cache));        // takes longest
        foreach (var add in Topics)
            add(world);
        // Waits for the sounds, and throws the task's own exception if making them failed.
        SoundContent.AddTo(world, sounds.GetAwaiter().GetResult());
        // Stays last, so that it finds the content of all topics and the sounds in the world.
        FirstDownloads.AddTo(world);
    }
}
