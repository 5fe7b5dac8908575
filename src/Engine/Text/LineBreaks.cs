namespace Engine;

/// <summary>
/// Where a line may end. Words of letters stay whole; Japanese rules keep some characters off a line's begin or end, and tell where a phrase ends.
/// </summary>
static class LineBreaks
{
    const string NeverFirst = "、。，．・：；？！ー～…‥）］｝〕〉》」』】’”ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ々ゝゞヽヾ゛゜％℃,.:;?!)]}%｡､｣ﾞﾟｰ";
    const string PhraseEnds = "、。！？…";
    const string Closing = "）」』";
    const string Polite = "おご";
    const string NeverLast = "（［｛〔〈《「『【‘“([{｢￥＄#＃";

    public static bool Allowed(int before, int after, bool japanese)
    {
        if (IsBlank(after))
            return false;
        if (IsBlank(before))
            return true;
        if (IsOfWord(before) && IsOfWord(after))
            return false;
        return !japanese || !(Has(NeverFirst, after) || Has(NeverLast, before));
    }

    /// <summary>
    /// Japanese writes without blanks, but a phrase mostly ends in hiragana or with a sign, and the next one begins with another script. What
    /// begins with a polite お or ご goes on, and so does what is quoted.
    /// </summary>
    public static bool EndsPhrase(int before, int after) => IsBlank(before) || Has(PhraseEnds, before)
        || (Has(Closing, before) || IsHiragana(before) && !Has(Polite, before)) && !IsHiragana(after);

    public static bool IsBlank(int character) => character is ' ' or '\t' or '　';

    static bool IsHiragana(int character) => character is >= 'ぁ' and <= 'ゖ';

    /// <summary>Letters, digits and signs of the scripts that write words with blanks between them.</summary>
    static bool IsOfWord(int character) => character is > ' ' and < 0x2E80 and not '-' and not '/' and not '…' and not '‥';

    static bool Has(string list, int character) => character <= char.MaxValue && list.Contains((char)character);
}
