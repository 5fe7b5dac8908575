using System.Numerics;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>For those that fly: they also go up and down, and back to the height at which they appeared.</summary>
public sealed class PatrolAround : Patrol
{
    protected override Vector2 ChooseStep(Character chara)
    {
        var sign = chara.RespawnPosition is { } home ? chara.GetPosition2D().Y > home.Y ? -1 : 1 : Engine.Random.Int(-1, 2);
        return GetReach(chara) * new Vector2(1, sign);
    }

    protected override bool HasArrived(Vector2 way) => base.HasArrived(way) && base.HasArrived(new Vector2(way.Y, 0));
}
