namespace Yarv.Proto.Game2room;

[Model]
public partial class Item
{
    /// <summary>Tells its category by the first digit.</summary>
    [Key(1)] public int Id { get; set; }

    [Key(2)] public int Num { get; set; }
}
