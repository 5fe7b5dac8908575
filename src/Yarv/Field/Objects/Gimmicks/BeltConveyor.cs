using System.Numerics;

namespace Yarv;

/// <summary>Pushes everybody but enemies to one side, on it and above it.</summary>
public sealed class BeltConveyor : InfluencingFloor
{
    Vector2 push;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        var told = data.Read<BeltConveyorParams>();
        push = new Vector2(told.IsToLeft ? -told.Speed : told.Speed, 0);
    }

    protected override void OnUpdateToCharacter(Character target)
    {
        if (target.CharacterType != CharacterControlType.Enemy)
            target.CharacterGimmickValue.Give(this, push);
    }
}
