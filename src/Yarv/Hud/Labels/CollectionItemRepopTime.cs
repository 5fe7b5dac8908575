using System;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Counts down over something of the field until it can be used again.</summary>
public sealed class CollectionItemRepopTime : PanelBase
{
    [Stored] public Label Text;

    Vector3 pos;
    DateTime time;
    string textTail = "";
    int shownSeconds;

    public bool IsFinished { get; private set; }

    /// <summary>The minutes show only if there are any, and hours never do.</summary>
    public static string GetRemnantTime(TimeSpan waitTime, string tail = "") =>
        $"あと{(waitTime.Minutes == 0 ? "" : $"{waitTime.Minutes}分")}{waitTime.Seconds}秒{tail}";

    /// <param name="pos">Where the label stands, in the field.</param>
    /// <param name="time">In the room's time, UTC.</param>
    public void Setup(Vector3 pos, DateTime time)
    {
        (this.pos, this.time, shownSeconds, IsFinished) = (pos, time, -1, false);
        Follow();
        Count();
    }

    public void SetupText(int fontSize, string tail) => (Text.Size, textTail) = (fontSize, tail);

    /// <summary>The key is for the field below.</summary>
    public override bool CheckBackKeyReact() => false;

    /// <summary>After the cameras have moved.</summary>
    protected override void OnLateFrame()
    {
        Follow();
        MyCanvasGroup.Alpha = UIManager.I.FieldObjectUIVisibility ? 1 : 0;
        Count();
    }

    void Follow() => Transform.Position = CameraManager.I.TryGet2DPosition(pos, Vector3.Zero, out var place) ? place : Vector3.Zero;

    void Count()
    {
        var wait = time - TimeManager.I.UtcNow();
        IsFinished |= wait < TimeSpan.Zero;
        var seconds = (int)System.Math.Max(wait.TotalSeconds, 0);
        if (seconds == shownSeconds)
            return;
        shownSeconds = seconds;
        Text.Text = GetRemnantTime(TimeSpan.FromSeconds(seconds), textTail);
    }
}
