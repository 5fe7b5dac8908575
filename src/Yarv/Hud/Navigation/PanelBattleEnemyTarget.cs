using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>The sign in the HUD that quests want enemies. It comes flying from where the first of them is, and leaves to the last.</summary>
public sealed class PanelBattleEnemyTarget : BehaviourBase
{
    const double FlyTime = 0.5;

    /// <summary>At the start of its way in.</summary>
    const float FarScale = 0.2f;

    /// <summary>What flies.</summary>
    [Stored] public RectTransform Cursor;

    Tween? flight;

    /// <param name="startPos">In the world of the interface.</param>
    public void Open(Vector3 startPos)
    {
        Cursor.Position = startPos;
        Cursor.LocalScale = new Vector3(FarScale);
        Fly(Vector3.Zero, 1);
    }

    /// <param name="endPos">In the world of the interface.</param>
    public void Close(Vector3 endPos)
    {
        Cursor.Position = endPos;
        var end = Cursor.LocalPosition;
        Cursor.LocalPosition = Vector3.Zero;
        Fly(end, 0);
    }

    protected override void OnCreated() => Cursor.LocalScale = Vector3.Zero;

    /// <summary>The HUD may slide meanwhile, and takes it along.</summary>
    void Fly(Vector3 end, float scale)
    {
        flight?.Kill();
        flight = new TweenSequence().Append(Cursor.LocalMoveTo(end, FlyTime)).Join(Cursor.ScaleTo(scale, FlyTime)).On(this);
    }
}
