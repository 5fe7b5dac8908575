namespace Yarv.Proto.Game2room;

[Model]
public partial class ExitMapApiParam
{
    /// <summary>False when the player only looked in.</summary>
    [Key(1)] public bool Main { get; set; }
}
