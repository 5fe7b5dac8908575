using System;
using Engine;

namespace Yarv;

/// <summary>Stands over the ways to one event, and tells how long it goes on.</summary>
public sealed class EventTitleRow : Component
{
    [Stored] public Label Title;
    [Stored] public LimitTimer Timer;

    /// <param name="endAt">The zero time hides the timer.</param>
    public void Setup(string title, DateTime endAt)
    {
        Title.Text = title;
        Timer.Setup(endAt);
    }
}
