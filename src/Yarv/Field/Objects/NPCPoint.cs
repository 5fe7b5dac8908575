namespace Yarv;

/// <summary>Where somebody of the field stands. Nobody comes yet.</summary>
public sealed class NPCPoint : PlacementObject
{
    /// <summary>The person's, in the table of people.</summary>
    public int NpcId { get; private set; }

    /// <summary>Who stands there; none while nobody does.</summary>
    public Character? AttachCharacter { get; private set; }

    public override PlacementType GetEventType() => PlacementType.NPCPoint;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        NpcId = data.GetIntParam(1);
    }
}
