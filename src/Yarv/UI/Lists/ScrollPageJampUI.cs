using Dravik;
using Engine;
using Math = System.Math;

namespace Yarv;

/// <summary>
/// A row of numbered buttons, one for each page of a list beside it. It stands on a list that scrolls sideways and whose rows are each a
/// <see cref="PageButtonNode"/>.
/// </summary>
[Needs(typeof(RecyclingList))]
public sealed class ScrollPageJampUI : BehaviourBase
{
    /// <summary>So many buttons are there even if there are fewer pages.</summary>
    [Stored] public int DispMaxButtonNum = 5;

    int maxPage;
    int nowPage;

    RecyclingList List => Get<RecyclingList>()!;

    /// <param name="selectPage">Counted from 1.</param>
    public void SetMaxPage(int max, int selectPage)
    {
        (maxPage, nowPage) = (max, selectPage);
        List.Count = Math.Max(max, DispMaxButtonNum);
    }

    public void UpdateNodeObjects() => List.Refresh();

    protected override void OnCreated()
    {
        List.OnRow = OnUpdateItem;
        SetMaxPage(DispMaxButtonNum, 0);
    }

    void OnUpdateItem(int id, SceneObject item, bool exists)
    {
        if (exists)
            item.Get<PageButtonNode>()!.UpdateButton(id + 1, maxPage, nowPage);
    }
}
