using Engine;

namespace Yarv;

/// <summary>What a thing is good for, and what it is.</summary>
public sealed class ItemDetailMatItemDesc : Component
{
    const string Break = "\\n";

    [Stored] public Label UsageText;
    [Stored] public Label DescText;

    /// <param name="itemDesc">Its first line tells the use, if it has several.</param>
    public void Setup(string itemDesc)
    {
        var end = itemDesc.IndexOf(Break, System.StringComparison.Ordinal);
        if (end < 0)
            Setup("不明", itemDesc);
        else
            Setup(itemDesc[..end], itemDesc[(end + Break.Length)..]);
    }

    public void Setup(string usage, string desc) => (UsageText.Text, DescText.Text) = (usage.Replace(Break, "\n"), desc.Replace(Break, "\n"));
}
