/*
 * Checks at every update whether to stop, but repeats the walk order only every half second.
 */
using System.Numerics;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Walks back to where the character belongs.</summary>
public sealed class ReturnSpawnPosition : CharacterAction
{
    const double MoveChangeTime = 0.5;
    const float Arrived = 0.5f;

    [Stored] public bool CheckMoveX;
    [Stored] public bool CheckMoveY;

    /// <summary>The territory's edge is near enough.</summary>
    [Stored] public bool CheckTerritory;

    double nextMove;

    protected override void OnEnter(Character chara)
    {
        nextMove = 0;
        // With nextMove at zero, this first pass can order the walk at once instead of waiting out
        // the interval.
        OnUpdate(chara);
    }

    protected override void OnUpdate(Character chara)
    {
        var place = chara.GetPosition2D();
        // An axis that isn't checked takes the character's own coordinate, so its distance is 0
        // and counts as arrived; with neither checked, the character just stops.
        var goal = new Vector2(CheckMoveX ? Home(chara).X : place.X, CheckMoveY ? Home(chara).Y : place.Y);
        var way = Vector2.Abs(goal - place);
        if (!chara.HasTerritory || way is { X: <= Arrived, Y: <= Arrived } || CheckTerritory && chara.Territory.Contains(place))
            chara.StopMoveToPoint();
        else if (Clock.Time >= nextMove)
        {
            nextMove = Clock.Time + MoveChangeTime;
            chara.MoveToPoint(new Vector3(goal, 0), CharacterMoveType.Walk);
        }
    }
}
