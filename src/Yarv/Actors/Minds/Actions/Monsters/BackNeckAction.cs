using System.Numerics;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Draws the bird back to its hole.</summary>
public sealed class BackNeckAction : WallBirdAction
{
    /// <summary>So near to the hole it counts as back.</summary>
    const float Nearest = 0.3f;

    /// <summary>So far from the hole it stops already; 0 to go all the way.</summary>
    [Stored] public FsmFloat MoveDistance = new();

    /// <summary>Set once it is back, or a wall has stopped it.</summary>
    [Stored] public FsmBool AttackCheck = new();

    protected override void OnEnter(WallBirdMonster bird) => AttackCheck.Value = false;

    protected override void OnUpdate(WallBirdMonster bird)
    {
        if (AttackCheck.Value)
            return;
        if (!IsOwner(bird) || bird.HoleObject == null)
        {
            AttackCheck.Value = true;
            return;
        }

        var hole = bird.HoleObject!.GetPosition2D();
        var isStopped = bird.StageHitCheck.IsHitWall;
        var distance = Vector2.Distance(bird.GetPosition2D(), hole);
        if (!isStopped && distance > (MoveDistance.Value == 0 ? Nearest : MoveDistance.Value))
        {
            bird.MoveToPoint(new Vector3(hole, 0), CharacterMoveType.Walk);
            return;
        }

        if (!isStopped && MoveDistance.Value == 0)
            bird.Transform.Position = new Vector3(hole, bird.Transform.Position.Z);
        bird.StopMoveToPoint();
        AttackCheck.Value = true;
    }

    protected override bool OnSetReturn(Character chara) => IsOwner(chara) && AttackCheck.Value;
}
