/*
 * Supplies the texts about parties, equipment, fashion and jobs as one topic of the message table.
 * Messages flattens the topics, sorts them by key and turns each entry into a row whose Id is the
 * key's number, so the order of entries here has no effect on the result.
 */
using System.Collections.Generic;
using static Yarv.MessageKey;

namespace Yarv.SampleWorld;

/// <summary>Party, equipment, clothes and jobs.</summary>
static class PartyTexts
{
    /// <summary>
    /// Entries are set through the indexer, so a key written twice throws nothing and the later
    /// text wins. Rewording may move the placeholders but must keep their numbers: in
    /// JOB_LIMIT_BREAK_CONFIRM {0} is the item, {1} how many are used and {2} how many are owned.
    /// </summary>
    public static readonly IReadOnlyDictionary<MessageKey, string> All = new Dictionary<MessageKey, string>
    {
        [DECK_CONFIRM_ANNIHILATION] = "たおれたキャラクターだけのパーティーです。\\nよろしいですか？",
        [DECK_ERROR_ANNIHILATION] = "元気なキャラクターを、1人はパーティーに入れてください。",
        [PARTY_NOT_EQUIPED] = "なにも装備していません。",
        [PARTY_DISABLE_EQUIPMENT] = "このキャラクターは、装備できません。",
        [PARTY_REMOVE_EQUIPMENT] = "装備を外しますか？",
        [PARTY_REMOVE_TECHNIQUE] = "奥義を外しますか？",
        [PARTY_ALREADY_EQUIPED_OTHER_CHARA] = "{0}は、{1}が装備しています。\\n付けかえますか？",
        [PARTY_NOT_EQUIPED_TECHNIQUE] = "いまの武器では、この奥義を使えません。",
        [PARTY_FASHION_REMOVE_EQUIPMENT] = "ファッションを外しますか？",
        [PARTY_FASHION_NOT_EQUIPED_WEAPON] = "さきに、武器を装備してください。",
        [PARTY_FASHION_CHANGE_EQUIPMENT] = "見た目を変えますか？",
        [PARTY_FASHION_ALREADY_HIDDEN] = "装備は、もうかくしてあります。",
        [PARTY_REMOVE_CHANGE_JOB] = "{0}に転職すると、次の装備が外れます。\\n{1}\\nよろしいですか？",
        [JOB_LIMIT_BREAK] = "限界突破",
        [EVENT_JOB_LIMIT_BREAK] = "強化",
        [JOB_LIMIT_BREAK_DESC] = "限界をこえると、HPも こうげきも 上がります。",
        [EVENT_JOB_LIMIT_BREAK_DESC] = "アイテムを使って、ジョブを強化します。",
        [JOB_LIMIT_BREAK_CONFIRM] = "{0}を{1}こ使って、限界突破しますか？\\n（もっている数 {2}）",
        [EVENT_JOB_LIMIT_BREAK_CONFIRM] = "{0}を{1}こ使って、強化しますか？\\n（もっている数 {2}）",
        [JOB_LIMIT_BREAK_NOTENOUGH] = "{0}が、あと{1}こ足りません。",
        [JOB_LIMIT_BREAK_MAX] = "これ以上、限界突破できません。",
        [EVENT_JOB_LIMIT_BREAK_MAX] = "これ以上、強化できません。",
        [CHARASELECT_DESC_SOL] = "考えるより先に走りだす、工作部のムードメーカー。\\nえんぴつの槍で、まっすぐ道をひらく。",
        [CHARASELECT_DESC_SPICA] = "いつも元気な、工作部のリーダー。\\n定規の剣で、まがったことをゆるさない。",
    };
}
