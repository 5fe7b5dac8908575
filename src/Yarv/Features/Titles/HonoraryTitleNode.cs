using System.Collections.Generic;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A row of the tree of titles: one of each column.</summary>
public sealed class HonoraryTitleNode : Component
{
    [Stored] public HonoraryTitleListItem[] Items = [];

    /// <param name="lineTime">When the lines between the titles reach this row.</param>
    public void Show(IReadOnlyList<UserTitleMissionStatus>[] table, int row, double lineTime)
    {
        for (var column = 0; column < Items.Length; column++)
        {
            var titles = table[column];
            Items[column].Object.Active = row < titles.Count;
            if (row >= titles.Count)
                continue;
            Items[column].Setup(titles[row], row > 0 ? titles[row - 1] : null);
            Items[column].ShowLine(row + 1 < titles.Count ? titles[row + 1] : null, lineTime);
        }
    }
}
