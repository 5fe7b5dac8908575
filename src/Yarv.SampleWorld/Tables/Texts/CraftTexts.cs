/*
 * Maps message keys to the Japanese texts of the craft room, with the labels for the sources of
 * items and the ways of collecting.
 */
using System.Collections.Generic;
using static Yarv.MessageKey;

namespace Yarv.SampleWorld;

/// <summary>The craft room, and where materials come from.</summary>
static class CraftTexts
{
    /// <summary>
    /// What is lacking is said in three sets, for crafting, for turning equipment into fashion and
    /// for strengthening it, so a change of wording usually concerns all three. The ITEMROUTE texts
    /// name kinds of source like those that Habitats gives its routes, and the COLLECT_TYPE texts
    /// name ways of collecting like those in its Finds. Keys are members of MessageKey and must be
    /// spelt as there, LEVLEUP_USE_FASHION and COLLECT_TYPE_HIGHT included.
    /// </summary>
    public static readonly IReadOnlyDictionary<MessageKey, string> All = new Dictionary<MessageKey, string>
    {
        [CRAFT_FASHION_CONFIRM] = "ファッションに作りかえますか？\\n装備としては、使えなくなります。",
        [CRAFT_FASHION_EQUIP_CONFIRM] = "{0}が装備しています。\\nファッションに作りかえますか？",
        [CRAFT_RECIPE_LACK] = "レシピが足りません。",
        [CRAFT_MATERIAL_LACK] = "材料が足りません。",
        [CRAFT_MONEY_LACK] = "オンブーが足りません。",
        [MATERIAL_CHOICE] = "材料えらび",
        [MATERIAL_CHOICE_SELECT] = "材料にする装備を、えらんでください。",
        [CRAFT_FASHION_MATERIAL_LACK] = "作りかえる材料が足りません。",
        [CRAFT_FASHION_MONEY_LACK] = "作りかえるオンブーが足りません。",
        [CRAFT_FASHION_EQUIP_LOCKED] = "お気に入りの装備は、作りかえられません。",
        [CRAFT_FASHION_LEVEL_LACK] = "まだ育ちが足りません。\\n強化しに行きますか？",
        [CRAFT_STONEPLATE_NOTHING] = "ここで作れるレシピを、\\nまだ持っていません。",
        [CRAFT_RECIPE_NOTHING] = "レシピを持っていません。",
        [CRAFT_FASHION_EQUIP_NOTHING] = "作りかえられる装備がありません。",
        [CRAFT_LEVELUP_EQUIP_NOTHING] = "強化できる装備がありません。",
        [LEVELUP_MATERIAL_LACK] = "強化の材料が足りません。",
        [LEVELUP_MONEY_LACK] = "強化のオンブーが足りません。",
        [LEVLEUP_USE_FASHION] = "ファッションに作りかえられるようになりました！",
        [FASHION_AVAILABLE] = "ファッションに作りかえられます",
        [FASHION_UNAVAILABLE] = "ファッションにはできません",
        [CONDITION_USE_FASHION] = "育ち{0}で、ファッションにできます",
        [UNOWNED_TARGET_RECIPE] = "このレシピは、まだ持っていません。",
        [ITEMROUTE_CRAFT] = "工作でつくる",
        [ITEMROUTE_SHOP] = "お店で買う",
        [ITEMROUTE_ITEMCUPSULE] = "カプセルから出る",
        [ITEMROUTE_EVENTCUPSULE] = "イベントカプセルから出る",
        [ITEMROUTE_DUNGEON_REWARD] = "ダンジョンのごほうび",
        [ITEMROUTE_ENEMY_DROP] = "モンスターがおとす",
        [ITEMROUTE_COLLECTION] = "フィールドでとれる",
        [CRAFTROOM] = "工作室",
        [SHOP] = "お店",
        [COLLECT_TYPE_ALL] = "さいしゅう",
        [COLLECT_TYPE_METAL] = "石とり",
        [COLLECT_TYPE_PLANT] = "花つみ",
        [COLLECT_TYPE_HIGHT] = "木の実とり",
        [COLLECT_TYPE_TELEPATHY] = "ふしぎさがし",
        [COLLECT_TYPE_FISHING] = "魚つり",
        [COLLECT_TYPE_TREASURE] = "宝さがし",
    };
}
