/*
 * Logs the steps of its opening and closing in the order they come, and can stretch both over
 * several frames so that a test can look in between.
 */
using System.Collections.Generic;

namespace Yarv.Tests;

/// <summary>Writes down what happens to it.</summary>
[Template("Guest")]
public sealed class ProbePanel : PanelBase
{
    /// <summary>Of both transitions; 0 for none.</summary>
    [Stored] public float Seconds;

    public ProbePanel()
    {
        OnCompleteOpen = () => Log.Add("opened");
        OnBeginClose = () => Log.Add("begins");
        OnCompleteClose = () => Log.Add("closed");
    }

    public List<string> Log { get; } = [];

    protected override void OnStartOpen() => Log.Add("open");

    protected override void OnStartClose(bool isAllClose) => Log.Add("close");

    protected override Tween? CreateOpenTween() => Move();

    protected override Tween? CreateCloseTween() => Move();

    /// <summary>
    /// Without a positive Seconds there is no tween at all, rather than one of no length.
    /// </summary>
    Tween? Move() => Seconds > 0 ? MyCanvasGroup.FadeTo(0, Seconds) : null;
}
