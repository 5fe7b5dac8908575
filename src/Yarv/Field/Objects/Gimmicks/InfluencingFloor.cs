using Engine;

namespace Yarv;

/// <summary>Changes how those move who are on it, for as long as they are.</summary>
public abstract class InfluencingFloor : PlacementObject
{
    protected override bool IsExitEvent(Collider2D coll) => coll.Trigger;

    protected override void OnExitEvent(Collider2D coll)
    {
        if (coll.Get<Character>() is { } character)
            character.CharacterGimmickValue.TakeBack(this);
    }
}
