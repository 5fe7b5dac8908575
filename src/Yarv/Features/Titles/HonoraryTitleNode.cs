using System.Collections.Generic;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A row of the tree of titles: one of each column.</summary>
public sealed class HonoraryTitleNode : Component
{
    [Stored] public HonoraryTitleListItem[] Items = [];

    public void Show(IReadOnlyList<UserTitleMissionStatus>[] table, int row)
    {
        for (var column = 0; column < Items.Length; column++)
        {
            var titles = table[column];
            Items[column].Object.Active = row < titles.Count;
            if (row < titles.Count)
                Items[column].Setup(titles[row], row > 0 ? titles[row - 1] : null, row + 1 < titles.Count);
        }
    }
}
