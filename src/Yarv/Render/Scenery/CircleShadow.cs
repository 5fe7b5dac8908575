using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>A round shadow on the ground straight below something that hangs or flies.</summary>
public sealed class CircleShadow : BehaviourBase
{
    /// <summary>From so far above its owner on, ground counts as below him.</summary>
    const float Reach = 0.5f;

    /// <summary>Above the ground, in whose way it would be.</summary>
    const float Lift = 0.05f;

    static readonly Hit2D[] Ground = new Hit2D[1];

    /// <summary>Whose shadow it is.</summary>
    [Stored] public Transform? Parent;

    Renderer shadow = null!;

    protected override void OnCreated() => shadow = Get<Renderer>()!;

    protected override void OnLateFrame()
    {
        Transform.Rotation = Quaternion.Identity;
        if (Parent == null)
            return;
        var place = Parent!.Position;
        shadow.Enabled = Physics2D.Raycast(
            new Vector2(place.X, place.Y + Reach), -Vector2.UnitY, float.PositiveInfinity, 1 << LayerID.Stage, Ground) > 0;
        if (shadow.Enabled)
            Transform.Position = new Vector3(place.X, Ground[0].Point.Y + Lift, place.Z);
    }
}
