using System.Collections.Generic;

namespace Yarv;

/// <summary>Sorts and filters lists as the player has chosen.</summary>
public interface ISortSetting<T>
{
    /// <summary>What the list is sorted by.</summary>
    string GetLabel();

    /// <param name="dst">Emptied first; another list than the source.</param>
    void Sort(IReadOnlyList<T> src, List<T> dst);

    /// <summary>Sorts and filters only a range. What lies before and behind it stays there.</summary>
    /// <inheritdoc cref="Sort(IReadOnlyList{T},List{T})"/>
    void Sort(IReadOnlyList<T> src, List<T> dst, int index, int count);
}
