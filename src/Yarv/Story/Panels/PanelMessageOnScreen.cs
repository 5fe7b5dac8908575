using System;
using System.Collections;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Some lines of a story, written over everything.</summary>
[Template("PanelMessageOnScreen")]
public sealed class PanelMessageOnScreen : PanelBase
{
    /// <summary>Seconds for which the last line can be read.</summary>
    const double ReadingTime = 1.5;

    [Stored] public RectTransform MessageRoot;

    /// <summary>One for each line that there can be.</summary>
    [Stored] public Label[] TextMeshes = [];

    LineWriter lines = null!;

    /// <param name="speed">Seconds for each character.</param>
    /// <param name="offset">Of the middle, in canvas units.</param>
    public Routine ShowMessage(string subtitle, float speed, Vector2 offset, Action? onComplete)
    {
        MessageRoot.AnchoredPosition = offset;
        lines.Show(subtitle);
        return Run(Write(speed, onComplete));
    }

    /// <summary>Shows all lines at once.</summary>
    public void Skip() => lines.Hurry();

    protected override void OnCreated()
    {
        base.OnCreated();
        lines = new LineWriter(TextMeshes);
        lines.Show("");
    }

    IEnumerator Write(float speed, Action? onComplete)
    {
        yield return lines.Write(speed);
        yield return Wait.Seconds(ReadingTime);
        onComplete?.Invoke();
    }
}
