namespace Yarv.Proto.Game2room;

/// <summary>The player gets something from an enemy or an object.</summary>
[Model]
public partial class GetRewardApiParam
{
    /// <summary>Where it comes from.</summary>
    [Key(1)] public ObjectType Dropper { get; set; }

    [Key(2)] public long SyncId { get; set; }
    [Key(3)] public Reward Reward { get; set; }
}
