namespace Yarv.Proto.Game2room;

[Model]
public partial class FinishDungeonApiParam
{
    /// <summary>False when the player gives up.</summary>
    [Key(1)] public bool Complete { get; set; }
}
