namespace Yarv;

/// <summary>So smooth that one hardly gets going, and hardly stops.</summary>
public sealed class SlipFloor : InfluencingFloor
{
    float friction;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        friction = 100 * data.Read<SlipFloorParams>().Friction;
    }

    protected override void OnUpdateToCharacter(Character target) => target.CharacterGimmickValue.Give(this, default, friction);
}
