/*
 * Looks a colour up by the category's Look, which is 0 to 3, so each table needs four entries in
 * the order main, character, other, event.
 */
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The colours of quests, by kind.</summary>
public static class QuestCategoryColor
{
    /// <summary>
    /// An event quest has Look 3 and takes the last entry, ff ed 55; a category that Look doesn't
    /// name falls to 2, 66 b2 ff.
    /// </summary>
    static readonly Color[] Base = [new Color32(0xff, 0xb3, 0x2a), new Color32(0xff, 0x88, 0xac), new Color32(0x66, 0xb2, 0xff), new Color32(0xff, 0xed, 0x55)];
    static readonly Color[] Overlay = [new Color32(0xff, 0xa4, 0x2d), new Color32(0xff, 0x7a, 0xb5), new Color32(0x57, 0xbe, 0xff), new Color32(0xff, 0xe6, 0x49)];
    static readonly Color[] Talk = [new Color32(0xf6, 0xbd, 0x6b), new Color32(0xff, 0x9b, 0xab), new Color32(0x8d, 0xb3, 0xda), new Color32(0xec, 0xe1, 0x7f)];

    public static Color GetQuestCategoryColor(QuestCategory category) => Base[category.Look];

    /// <summary>For signs.</summary>
    public static Color GetQuestCategoryOverlayColor(QuestCategory category) => Overlay[category.Look];

    /// <summary>For the phone's talks.</summary>
    public static Color GetQuestCategoryTalkColor(QuestCategory category) => Talk[category.Look];
}
