using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Makes a place where the attack hits.</summary>
public sealed class ActionObjectEventHit : ActionObjectEvent
{
    /// <summary>Which hit of the skill it is.</summary>
    [Stored] public int HitIndex;

    [Stored] public Vector3 Size = Vector3.One;
    [Stored] public Vector3 Offset;

    /// <summary>In seconds; 0 lasts as long as the action.</summary>
    [Stored] public float LifeTime;

    /// <summary>The bone that it follows. Without one it stays where it is made.</summary>
    [Stored] public string ParentName = "";

    /// <summary>Hits everybody once.</summary>
    [Stored] public bool IsOnce;

    /// <summary>The player's own motion stands still for a moment when it hits.</summary>
    [Stored] public bool HitStop;

    [Stored] public bool ShakeOnHit;

    public override void OnReach(ActionEventParam param)
    {
        var lifeTime = Math.FloatEqual(LifeTime, 0) ? float.PositiveInfinity : LifeTime;
        var hit = param.Owner.CreateAttackCollision(HitIndex, lifeTime, IsOnce, ParentName, Offset, Size);
        if (hit == null)
            return;
        (hit!.HitStop, hit.ShakeOnHit) = (HitStop, ShakeOnHit);
        param.Owner.ActionObjectPlayer.AddHit(hit);
    }

    /// <summary>Where the hit will be, from the owner's place.</summary>
    public Rect GetRect(Character owner)
    {
        var bone = ParentName.Length == 0 ? null : owner.ActionObjectPlayer.SearchTransform(owner, ParentName);
        var centre = new Vector2(owner.IsLeft ? -Offset.X : Offset.X, Offset.Y);
        if (bone != null)
        {
            var place = bone.Position - owner.Transform.Position;
            centre += new Vector2(place.X, place.Y);
        }

        return Rect.Around(centre, new Vector2(Size.X, Size.Y) / 2);
    }
}
