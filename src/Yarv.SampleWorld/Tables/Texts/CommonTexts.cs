/*
 * Maps message keys to the Japanese words shared by many screens: names of belongings and
 * currencies, their counts, uses and descriptions, and a few messages for failures.
 */
using System.Collections.Generic;
using static Yarv.MessageKey;

namespace Yarv.SampleWorld;

/// <summary>Names of things, counts, and what is said when something fails.</summary>
static class CommonTexts
{
    /// <summary>
    /// Money, star energy, gold and both tickets each have four texts: the name, and those ending
    /// in _COUNT, _USAGE and _DESC. A new currency of this sort needs all four. The name is written
    /// out again in each count and in the texts of other classes, such as オンブー in CraftTexts and
    /// ジェム in GachaTexts, so renaming one here alone would leave two names in the game. CORE_COUNT
    /// takes the name in {0} and the number in {1}, while the other counts with a value take just
    /// the number.
    /// </summary>
    public static readonly IReadOnlyDictionary<MessageKey, string> All = new Dictionary<MessageKey, string>
    {
        [BLANK] = " ", // every key has a text
        [ERR_NOT_FOUND_USER] = "ユーザーデータが見つかりませんでした。",
        [ERR_DONT_GET_USER] = "ユーザーデータを取得できませんでした。",
        [ERR_COMMUNICATION_FAILED] = "通信に失敗しました。",
        [TAKEOVER_SIGNIN_ANDROID] = "引き継ぎには、ゲームサービスへのサインインが必要です。\\nサインインしますか？",
        [ERR_QUEST_START] = "クエストを開始できませんでした。",
        [ERR_QUEST_FINISH] = "クエストを報告できませんでした。",
        [CAPSULE] = "カプセル",
        [TICKET] = "チケット",
        [ATTACK] = "こうげき",
        [DEFENSE] = "まもり",
        [ELEMENTATTACK] = "属性こうげき",
        [ELEMENTDEFENSE] = "属性まもり",
        [WEAPONSKILL] = "武器スキル",
        [ARMORSKILL] = "防具スキル",
        [MONEY] = "オンブー",
        [ITEM] = "アイテム",
        [SKILL] = "アビリティ",
        [CHARA] = "キャラクター",
        [RECIPE] = "レシピ",
        [NONE] = "なし",
        [LIMIT] = "上限",
        [DEFAULT_HONORARYTITLE] = "転校生",
        [COUNT] = "こ",
        [YEN] = "¥",
        [EVENT] = "イベント",
        [STAMP] = "スタンプ",
        [MEDAL] = "メダル",
        [STAR_ENERGY] = "エーテル",
        [GOLD] = "ジェム",
        [CORE_TICKET] = "カプセルチケット",
        [GACHA_TICKET] = "ふくびき券",
        [MONEY_COUNT] = "{0}オンブー",
        [STAR_ENERGY_COUNT] = "エーテル{0}",
        [GOLD_COUNT] = "ジェム{0}こ",
        [CORE_TICKET_COUNT] = "カプセルチケット{0}まい",
        [GACHA_TICKET_COUNT] = "ふくびき券{0}まい",
        [CORE_COUNT] = "{0} {1}こ",
        [POSSESION_COUNT] = "もっている数",
        [USAGE_COUNT] = "つくれる回数",
        [MONEY_USAGE] = "お店と工作室で使えます。",
        [STAR_ENERGY_USAGE] = "キャラクターのグレードが上がります。",
        [GOLD_USAGE] = "ふくびきやカプセルマシンで使えます。",
        [CORE_TICKET_USAGE] = "カプセルマシンを1台うごかせます。",
        [GACHA_TICKET_USAGE] = "ふくびきを1回まわせます。",
        [MONEY_DESC] = "オンブリンのお金。紙だけど、ちゃんと使える。",
        [STAR_ENERGY_DESC] = "がんばったぶんだけ光る、星のかけら。",
        [GOLD_DESC] = "セロハンを かさねて作った、とくべつな宝石。",
        [CORE_TICKET_DESC] = "切り取り線にそって、お切りください。",
        [GACHA_TICKET_DESC] = "ガラガラと、いい音がする予感。",
        [STAMP_USAGE] = "チャットで送れます。",
        [STAMP_DESC] = "ことばにできない気もちを、ぺたり。",
    };
}
