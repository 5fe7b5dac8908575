/*
 * Supplies the shop's labels, questions and results for buying, selling and swapping, which
 * Messages turns into rows with the other topics.
 */
using System.Collections.Generic;
using static Yarv.MessageKey;

namespace Yarv.SampleWorld;

/// <summary>Buying, selling and swapping.</summary>
static class ShopTexts
{
    /// <summary>
    /// The number in braces names the value, not its place in the sentence.
    /// BUY_CONFIRMATION_UNIT_TEXT puts {4} before {2} and {3}, while BUY_CONFIRMATION_MONEY_TEXT
    /// has no {4} at all, so the two aren't interchangeable.
    /// </summary>
    public static readonly IReadOnlyDictionary<MessageKey, string> All = new Dictionary<MessageKey, string>
    {
        [BUY_TEXT_MESSAGE] = "購入",
        [SELL_TEXT_MESSAGE] = "売却",
        [SWAP_TEXT_MESSAGE] = "交換",
        [NEED_TEXT_MESSAGE] = "必要",
        [GET_TEXT_MESSAGE] = "もらえる",
        [SHOP_DIALOG_SLIDER_TEXT] = "する数",
        [SHOP_DIALOG_AMOUNT_TEXT] = "数",
        [SHOP_MONEY_LACK] = "オンブーが足りません",
        [SHOP_ITEM_LACK] = "交換するものが足りません",
        [BUY_CONFIRMATION_UNIT_TEXT] = "{0}を{1}こ、\\n{4}{2}{3}で購入しますか？",
        [BUY_CONFIRMATION_MONEY_TEXT] = "{0}を{1}こ、\\n{2}{3}で購入しますか？",
        [BUY_CONFIRM_TEXT] = "{0}を{1}こ、\\n購入しました。",
        [SELL_CONFIRMATION_TEXT] = "{0}を{1}こ、\\n{2}オンブーで売りますか？",
        [SELL_CONFIRM_TEXT] = "{0}を{1}こ、\\n売りました。",
        [SELL_FAILURE_TEXT] = "売ることができませんでした。",
        [SWAP_CONFIRMATION_TEXT] = "{0}を、\\n{1}{2}こと交換しますか？",
        [SWAP_CONFIRM_TEXT] = "{0}を\\n交換しました。",
        [SWAP_FAILURE_TEXT] = "交換できませんでした。",
        [ASK_TO_BY_PROPOSE] = "保護者の方の承認を待っています。",
    };
}
