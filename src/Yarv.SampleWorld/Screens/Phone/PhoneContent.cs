/*
 * Registers the phone, its apps, the related popups and the wallpaper pictures with the world.
 * Panels passed to the local Add are filed under the OmbrPhone path, while the others go to
 * AddScreen directly, under their own name or an explicit one. Every panel is built here, once,
 * when AddTo runs.
 */
using System.Collections.Generic;

namespace Yarv.SampleWorld;

/// <summary>The phone and its apps.</summary>
static class PhoneContent
{
    /// <summary>
    /// Each id needs two pictures, such as phone/wallpaper_1 and phone/wallpaper_1_thumb for id 1.
    /// </summary>
    static readonly IReadOnlyList<int> WallPapers = [1, 2];

    public static void AddTo(WorldBuilder world)
    {
        var kit = world.Kit;
        Add(PhoneScreens.Phone(kit));
        Add(PhoneScreens.Home(kit));
        Add(PhoneScreens.Splash(kit));
        Add(TalkScreens.Talks(kit));
        Add(FriendScreens.Friends(kit));
        Add(ProfileScreens.Characters(kit));
        Add(ProfileScreens.Profile(kit));
        Add(OptionScreens.Options(kit));
        Add(AbilityListScreen.Build(kit));
        Add(PresentScreen.Build(kit));
        Add(TitleTreeScreen.Build(kit));
        Add(AchievementScreen.Build(kit));
        Add(PhoneScreens.Page<PanelSmartPhoneNews>(kit, "お知らせ", "megaphone"));
        Add(PhoneScreens.Page<PanelSmartPhoneHelp>(kit, "ヘルプ", "help_book"));
        world.AddScreen("SmartPhoneChatBalloon", TalkScreens.Balloon(kit));
        world.AddScreen(ProfileScreens.Popup(kit));
        world.AddScreen(FriendScreens.Other(kit));
        world.AddScreen(OptionScreens.NewPassword(kit));
        world.AddScreen(OptionScreens.Password(kit));
        world.AddScreen(AccountScreens.Password(kit));
        JobPresent.AddTo(world);
        ChatPaper.AddPlacesTo(world);
        ProfilePictures.AddTo(world);
        Chats.AddTo(world);
        foreach (var id in WallPapers)
        {
            world.AddPicture(AssetPath.OmbrPhone.BG.Of(id), $"phone/wallpaper_{id}");
            world.AddPicture(AssetPath.OmbrPhone.BG.Thumbnail.Of(id), $"phone/wallpaper_{id}_thumb");
        }

        // The path ends in the panel's name, so renaming a panel also changes the path by which it
        // is found.
        void Add(PanelBase panel) => world.AddScreen($"OmbrPhone/{panel.Name}", panel);
    }
}
