namespace Yarv.Proto.Game2room;

[Model]
public partial class EnterMapApiParam
{
    /// <summary>False when the player only looks in.</summary>
    [Key(1)] public bool Main { get; set; }
}
