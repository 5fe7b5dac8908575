namespace Yarv.Proto.Game2room;

/// <summary>Asks the room server to save the player's data.</summary>
[Model]
public partial class FlushDataApiParam
{
    [Key(1)] public FlushType Type { get; set; }
}
