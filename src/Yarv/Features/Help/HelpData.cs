using Engine;

namespace Yarv;

/// <summary>The pages that explain one thing, in order.</summary>
public sealed class HelpData
{
    /// <summary>What screens ask by, such as "Fishing".</summary>
    [Stored] public string IndexKeyName = "";

    [Stored] public string TitleName = "";
    [Stored] public HelpFileData[] HelpDatas = [];
}
