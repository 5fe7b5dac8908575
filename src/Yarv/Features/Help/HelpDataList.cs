using System;
using Engine;

namespace Yarv;

/// <summary>All help of the game.</summary>
public sealed class HelpDataList : DataAsset
{
    [Stored] public HelpData[] Entries = [];

    /// <summary>No pages for an unknown key.</summary>
    public HelpFileData[] PagesOf(string helpKey) => Array.Find(Entries, entry => entry.IndexKeyName == helpKey)?.HelpDatas ?? [];
}
