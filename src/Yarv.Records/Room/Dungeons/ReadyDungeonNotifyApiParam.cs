namespace Yarv.Proto.Game2room;

[Model]
public partial class ReadyDungeonNotifyApiParam
{
    /// <summary>Filled in by the server.</summary>
    [Key(1)] public int UserId { get; set; }

    [Key(2)] public bool Ready { get; set; }
}
