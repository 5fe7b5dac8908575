using System.Collections.Generic;
using Engine;

namespace Yarv;

/// <summary>The stories of one kind on the board. The player can fold them up, and finds them so the next time.</summary>
public sealed class QuestBoardList : Component
{
    const float EntryHeight = 105;

    /// <summary>With room for the note that there is nothing.</summary>
    const float EmptyHeight = 90;

    const float FoldTime = 0.3f;
    const double SlideTime = 1;

    /// <summary>From the first entry to the last one.</summary>
    const double SlideSpread = 0.15;

    [Stored] public RectTransform Root;
    [Stored] public AlphaGroup Note;

    /// <summary>Shown while the list is folded.</summary>
    [Stored] public SceneObject? OpenCursor;

    /// <summary>Shown while it isn't.</summary>
    [Stored] public SceneObject? CloseCursor;

    /// <summary>The end of the name under which its state is kept; empty for a list that doesn't fold.</summary>
    [Stored] public string SettingName = "";

    Tween? folding;

    /// <summary>In the order in which they came.</summary>
    public List<QuestBoardContent> Contents { get; } = [];

    public bool IsOpen { get; private set; } = true;

    string Key => "QuestBoardOpenString" + SettingName;

    public void OnClickFold() => Fold(!IsOpen, isForce: false);

    /// <summary>As the player left it.</summary>
    public void Restore()
    {
        if (SettingName.Length > 0)
            Fold(Settings.Int(Key, 1) != 0, isForce: true);
    }

    public void Save()
    {
        if (SettingName.Length > 0)
            Settings.Set(Key, IsOpen ? 1 : 0);
    }

    /// <summary>Brings entries, note and height in line with the list's state, at once.</summary>
    public void Arrange() => Fold(IsOpen, isForce: true);

    /// <param name="isForce">Nothing moves.</param>
    public void Fold(bool isOpen, bool isForce)
    {
        folding?.Kill();
        folding = null;
        IsOpen = isOpen;
        if (OpenCursor != null && CloseCursor != null)
            (OpenCursor.Active, CloseCursor.Active) = (!isOpen, isOpen);
        Note.FadeTo(isOpen && Contents.Count == 0 ? 1 : 0, isForce ? 0 : 0.2);
        var height = !isOpen ? 0 : Contents.Count == 0 ? EmptyHeight : Contents.Count * EntryHeight;
        var last = isForce ? 0 : SlideEntries();
        if (isForce)
            Root.SizeDelta = Root.SizeDelta with { Y = height };
        else
            folding = new TweenSequence().Interval(isOpen ? 0 : last).Append(Root.SizeTo(Axis.Y, height, FoldTime)).On(this);
        if (isForce)
            foreach (var content in Contents)
                Slide(content, 0, 0);
    }

    void Slide(QuestBoardContent content, double duration, double delay)
    {
        if (IsOpen)
            content.OpenTab(duration, delay);
        else
            content.CloseTab(duration, delay);
    }

    /// <summary>One after the other: the first comes first, and the last goes first.</summary>
    /// <returns>Seconds until all are there or gone.</returns>
    double SlideEntries()
    {
        var count = Contents.Count;
        for (var i = 0; i < count; i++)
            Slide(Contents[i], SlideTime, (IsOpen ? i : count - 1 - i) * SlideSpread / count);
        return count == 0 ? 0 : SlideTime;
    }
}
