namespace Yarv.Proto.Game2room;

[Model]
public partial class GetGoldReviveRemainsApiResponse
{
    /// <summary>-1 for no limit.</summary>
    [Key(1)] public int GoldReviveRemains { get; set; }
}
