using System.Numerics;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>A text of its own on the screen, with a balloon around it.</summary>
public sealed class PopCustomBalloonMessage : PopMonologMessage
{
    [Stored] public bool IsDisplayBalloon = true;
    [Stored] public bool IsDisplayEdge = true;

    /// <summary>Of the tail: 0 is the balloon's left end, 1 its right.</summary>
    [Stored] public Vector2 Edge01Position;

    protected override void Dress(ref CustomBalloonData data) =>
        (data.isDisplayBalloon, data.isDisplayEdge, data.edge01Position) = (IsDisplayBalloon, IsDisplayEdge, Edge01Position);

    protected override void OnTap(EventMessageCustomBalloon shown) => Close();
}
