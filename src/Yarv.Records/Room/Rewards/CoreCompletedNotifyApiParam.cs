namespace Yarv.Proto.Game2room;

[Model]
public partial class CoreCompletedNotifyApiParam
{
    /// <summary>How many capsules are ready to be opened.</summary>
    [Key(1)] public int Num { get; set; }
}
