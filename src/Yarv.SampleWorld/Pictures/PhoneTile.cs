using System.Collections.Generic;
using static Yarv.SampleWorld.Palette;

namespace Yarv.SampleWorld;

/// <summary>How an app looks on the phone's home screen.</summary>
/// <param name="Name">At most five letters.</param>
public sealed record PhoneTile(SmartPhoneButtonFlag App, string Icon, string Name, Tone Tone)
{
    static readonly Tone Paper = new(0xE9C594, 0xA87550, 0xF8E2BC);

    /// <summary>In the order of the home screen, four in a row: people, ways, what grows, and what belongs to the phone itself.</summary>
    public static readonly IReadOnlyList<PhoneTile> All =
    [
        new(SmartPhoneButtonFlag.Quest, "chat", "トーク", Leaf),
        new(SmartPhoneButtonFlag.Friend, "friends", "フレンド", Leaf),
        new(SmartPhoneButtonFlag.Sns, "face", "なかま", Leaf),
        new(SmartPhoneButtonFlag.Profile, "card", "プロフ", Leaf),
        new(SmartPhoneButtonFlag.Map, "taxi", "タクシー", Sky),
        new(SmartPhoneButtonFlag.Meeting, "pin", "待ち合わせ", Sky),
        new(SmartPhoneButtonFlag.Daily, "notebook", "手帳", Sky),
        new(SmartPhoneButtonFlag.Inventory, "bag", "もちもの", Sky),
        new(SmartPhoneButtonFlag.Ability, "bulb", "アビリティ", Violet),
        new(SmartPhoneButtonFlag.HonoraryTitle, "title", "称号", Violet),
        new(SmartPhoneButtonFlag.Gallery, "frame", "ギャラリー", Violet),
        new(SmartPhoneButtonFlag.Present, "gift", "プレゼント", Violet),
        new(SmartPhoneButtonFlag.News, "megaphone", "お知らせ", Paper),
        new(SmartPhoneButtonFlag.Help, "help_book", "ヘルプ", Paper),
        new(SmartPhoneButtonFlag.Achievement, "trophy", "実績", Paper),
        new(SmartPhoneButtonFlag.Option, "cogwheel", "設定", Paper),
    ];

    public string Picture => $"phone/app_{Icon}";
}
