/*
 * Maps message keys to the Japanese texts of the draws, called ふくびき, and of the weekly lottery,
 * called くじ.
 */
using System.Collections.Generic;
using static Yarv.MessageKey;

namespace Yarv.SampleWorld;

/// <summary>The draws, for gold, tickets and medals, and the lottery.</summary>
static class GachaTexts
{
    /// <summary>
    /// GACHA_LIMIT_TEXT is itself a date format without braces: its letters stand for parts of the
    /// date, and まで is copied as it is. The lottery's terms hold their formats inside the braces
    /// and take two dates, start and end; M/d writes no leading zeros, so the third of May at nine
    /// reads 5/3 09:00.
    /// </summary>
    public static readonly IReadOnlyDictionary<MessageKey, string> All = new Dictionary<MessageKey, string>
    {
        [GACHA_NOTENOUGH] = "ジェムが足りません。\\n購入しますか？",
        [GACHA_NOTENOUGH_TICKET] = "ふくびき券が足りません。",
        [GACHA_LIMIT_TEXT] = "yyyy/MM/dd HH:mmまで",
        [GACHA_CONFIRM] = "ジェム{0}こで、\\nふくびきを回しますか？",
        [GACHA_CONFIRM_TICKET] = "ふくびき券{0}まいで、\\nふくびきを回しますか？",
        [GACHA_NO_CHARACTER] = "※人は、ついてきません。",
        [GACHA_MAX_PARAMETER] = "最大まで育てたときの数字です。",
        [GACHA_NOTICKET] = "ふくびき券を持っていません。",
        [MEDALGACHA_NOTENOUGH_ITEM] = "{0}が足りません。",
        [MEDALGACHA_CONFIRM_ITEM] = "{0}{1}まいで、\\nふくびきを回しますか？",
        [MEDALGACHA_CANNOT_USE] = "ダンジョンの中では、ふくびきを回せません。",
        [LOTTERY_RESULT_TITLE] = "くじの結果",
        [LOTTERY_RESULT_RANK] = "{0}等に当たりました！",
        [LOTTERY_RESULT_REWARD] = "{0} ×{1}",
        [LOTTERY_CHANCE_MESSAGE] = "今週のくじを もらいました。\\n来週も来ると、引けます！",
        [LOTTERY_CHANCE_TERM] = "今週のくじ：{0:M/d HH:mm}〜{1:M/d HH:mm}",
        [LOTTERY_TERM] = "開催期間：{0:M/d HH:mm}〜{1:M/d HH:mm}",
    };
}
