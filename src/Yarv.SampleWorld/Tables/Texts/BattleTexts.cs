/*
 * Maps message keys to the Japanese texts for reviving, travelling by stop, advice before a boss,
 * and the end of quests and dungeons.
 */
using System.Collections.Generic;
using static Yarv.MessageKey;

namespace Yarv.SampleWorld;

/// <summary>Walking, fighting and falling.</summary>
static class BattleTexts
{
    /// <summary>
    /// Numbers in braces are places for values, and their order in the sentence is free:
    /// REVIVE_CONFIRM_GOLD has the price in {1} before the name in {0}, so a price of 10 reads
    /// ジェム10こで. Keep the numbers when rewording. A key set twice raises no error here; the later
    /// text wins.
    /// </summary>
    public static readonly IReadOnlyDictionary<MessageKey, string> All = new Dictionary<MessageKey, string>
    {
        [FIELD_GET_KEY] = "{0} がカギを手に入れた！",
        [REVIVE_COUNT_REMAIN] = "あと{0}回、復活できます。\\n",
        [REVIVE_COUNT_LIMIT] = "これ以上、ジェムで復活できません。",
        [REVIVE_CONFIRM_GOLD] = "ジェム{1}こで、\\n{0}を復活させますか？",
        [REVIVE_SHORT_GOLD] = "ジェムが足りません。\\n購入しますか？",
        [REVIVE_PROHIBIT_DUNGEON] = "このダンジョンでは、ジェムで復活できません。",
        [QUESTWARP_NOTFOUND_FASTTRAVEL] = "近くに、行ったことのある停留所がありません",
        [QUESTWARP_NEAR_USER] = "ここからは、歩くほうが近いです",
        [QUESTWARP_USE] = "目的地の近くの停留所まで\n移動しますか？",
        [CONFIRM_FAST_TRAVEL] = "「{0}」へ移動しますか？",
        [NOT_OPEN_IN_THE_AIR] = "空中では、ひらけません",
        [RESET_POSITION] = "まもなく、安全な場所にもどります。",
        [BOSSNAVI_GUARD] = "ガードはかたいよ。\\nみんなで力を合わせよう！",
        [BOSSNAVI_WEAPON_ARMOR_WEAK] = "武器も防具も、\\nもうすこしきたえたほうがいいかも。",
        [BOSSNAVI_WEAPON_WEAK] = "武器が、ちょっとたよりないかも。",
        [BOSSNAVI_ARMOR_WEAK] = "防具が、ちょっとたよりないかも。",
        [BOSSNAVI_COMPLETE] = "じゅんびはバッチリ！\\n{0}にまかせよう！",
        [DUNGEON_RETIRE_DESC] = "ここでやめると、\\n見つけたものを なくします。",
        [COLOSSEUM_RETIRE_DESC] = "ここでやめると、\\nいままでのスコアが\\n記録されます。",
        [END_EVENTDUNGEON] = "このイベントは、終了しました。",
        [QUEST_EXPIRED] = "クエストの期限が切れました。",
        [QUEST_LOG_COMPLETE] = "「{0}」をたっせい！",
        [QUEST_CANCELED] = "このクエストは、もう終わっています。",
        [QUEST_NO_ORDER] = "このクエストは、もう受けられません。",
        [BOSSRUSH_QUEST_NAVI] = "ものさし橋のボスラッシュで、{0}ポイント！",
    };
}
