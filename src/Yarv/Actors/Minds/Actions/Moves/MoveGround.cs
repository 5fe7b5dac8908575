using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Goes after the target that the room shares.</summary>
public sealed class MoveGround : CharacterAction
{
    /// <summary>Seconds between two looks at where the target is.</summary>
    const double SearchTime = 0.4;

    /// <summary>The graph's variable for the shared target.</summary>
    [Stored] public FsmLong TargetID = new();

    [Stored] public CharacterMoveType MoveState = CharacterMoveType.Walk;

    double nextSearch;

    protected override void OnEnter(Character chara)
    {
        nextSearch = Clock.Time;
        chara.HoldDirection = false;
    }

    protected override void OnUpdate(Character chara)
    {
        if (!IsOwner(chara) || !CanWalk(chara) || Clock.Time < nextSearch)
            return;
        nextSearch = Clock.Time + SearchTime;
        if (chara.CheckTargetObject(TargetID.Value, out var target))
            chara.MoveToPoint(target!.Transform.Position, MoveState);
        else
            TargetID.Value = 0;
    }
}
