namespace Yarv.Proto.Game2room;

[Model]
public partial class GetDungeonRewardsApiResponse
{
    /// <summary>Everything since the dungeon began.</summary>
    [Key(1)] public Reward? Reward { get; set; }
}
