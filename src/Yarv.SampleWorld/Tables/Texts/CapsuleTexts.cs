/*
 * Maps message keys to the Japanese texts of the capsule machines: time limits, prices, opening,
 * skills, and the stars that add up to a further capsule.
 */
using System.Collections.Generic;
using static Yarv.MessageKey;

namespace Yarv.SampleWorld;

/// <summary>The capsule machines.</summary>
static class CapsuleTexts
{
    /// <summary>
    /// Some texts are only pieces of a sentence. COREMACHINE_RUNMACHINE begins with で and needs a
    /// price before it: ジェム10こ and one machine read ジェム10こで、マシンを1台うごかしますか？. COREMACHINE_LEVELLIMIT
    /// likewise ends open, for a text such as COREMACHINE_EXCHANGEMONEY to follow. Reword such
    /// pieces together. COREMACHINE_SKILLCONFIRM has no {0}; its values start at {1}, so they must
    /// not be renumbered.
    /// </summary>
    public static readonly IReadOnlyDictionary<MessageKey, string> All = new Dictionary<MessageKey, string>
    {
        [COREMACHINE_TIMELIMIT] = "期限",
        [COREMACHINE_TIMEOVER] = "期限切れ",
        [COREMACHINE_TIME_REMAIN] = "期限 {0}",
        [COREMACHINE_TIME_REMAIN_BIG] = "のこり",
        [COREMACHINE_NOTENOUGH] = "ジェムが足りません。\\n購入しますか？",
        [COREMACHINE_NEEDJEWEL] = "ジェム{0}こ",
        [COREMACHINE_NEEDTICKET] = "チケット{0}まい",
        [COREMACHINE_RUNMACHINE] = "で、\\nマシンを{0}台うごかしますか？",
        [COREMACHINE_RELOAD] = "{0}の期限が切れました。\\nマシンを見なおします。",
        [COREMACHINE_ALLOPEN] = "カプセルを{0}こ、\\nまとめてあけますか？",
        [COREMACHINE_SKILLSET] = "{0}に「{1}」をセットしました。",
        [COREMACHINE_SKILLCONFIRM] = "新しい奥義「{1}」！\\n{2}\\n「{3}」とかえますか？\\n（あとで もどせます）",
        [COREMACHINE_NOTICKET] = "カプセルチケットを持っていません。",
        [COREMACHINE_TOEXTINCTION] = "なくなるまで",
        [COREMACHINE_USETICKET] = "期限の近いチケットから使います。",
        [COREMACHINE_USETYPE] = "使いみち",
        [COREMACHINE_SKILLOPEN] = "{0}のグレードが上がった！",
        [COREMACHINE_SKILLOPENDETAIL] = "グレード{0}になりました。",
        [COREMACHINE_OFGRADE] = "のグレード",
        [COREMACHINE_OFLEVEL] = "のレベル",
        [COREMACHINE_LEVELLIMIT] = "{0}が{1}になっているので、\\n",
        [COREMACHINE_EXCHANGEMONEY] = "かわりに{0}オンブーを手に入れました。",
        [STAR_CAPSULE_DESC] = "マシンをうごかすたびに、スターがたまります。\\nいっぱいになると、\\nほしカプセルがもらえます。",
        [STAR_CAPSULE_DESC_MINI] = "スターをためて、ほしカプセルをもらおう！",
        [STAR_CAPSULE_RESET_DESC] = "うごかすたびに、{0}にもどります。",
        [STAR_CAPSULE_GET_DESC] = "ほしカプセルを{0}こ手に入れた！",
        [STAR_CAPSULE_TO_PRESENT] = "ほしカプセル{0}こを、プレゼントに送りました。",
        [CORE_TICKET_POINT_TIPS] = "期限の切れたカプセルは、ポイントになります。\\nポイントがたまると、カプセルチケットがもらえます。",
        [CUPSULE_MACHINE] = "カプセルマシン",
    };
}
