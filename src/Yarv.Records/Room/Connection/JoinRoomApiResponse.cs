namespace Yarv.Proto.Game2room;

[Model]
public partial class JoinRoomApiResponse
{
    [Key(1)] public string Id { get; set; }
    [Key(2)] public RoomType Type { get; set; }

    /// <summary>From 1.</summary>
    [Key(3)] public int Key { get; set; }

    /// <summary>The player whose room it is.</summary>
    [Key(4)] public int OwnerUser { get; set; }
}
