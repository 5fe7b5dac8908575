using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Puts whoever touches it somewhere else in the same field.</summary>
public sealed class WarpObject : PlacementObject
{
    Vector2 warpPoint;

    public override int FloatParamNum => base.FloatParamNum + 2;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        warpPoint = data.Read<WarpObjectParams>().Target;
    }

    protected override bool IsTouchEvent(Collider2D coll) => base.IsTouchEvent(coll) && coll.Trigger;

    protected override void OnTouchEvent(Collider2D coll)
    {
        if (coll.Get<Character>() is not { } character)
            return;

        // A forced move alone would slide along the walls on the way.
        character.Transform.Position = new Vector3(warpPoint, character.Transform.Position.Z);
        character.SetMovePosition(warpPoint);
        if (character.IsOwnCharacter)
            LetGo(character);
    }

    /// <summary>A finger that is still held would lead the player straight back. It counts again once it moves.</summary>
    static void LetGo(Character player)
    {
        InputManager.I.Detector?.Reset();
        player.StateParam.MoveType = CharacterMoveType.Stop;
    }
}
