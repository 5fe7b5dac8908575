namespace Yarv.WebAPI.Model;

/// <summary>Something handed over for a quest.</summary>
[Model]
public partial class ConsumeItem
{
    [Key(1)] public int ItemId { get; set; }

    /// <summary>How many; for equipment, the id of the owned piece.</summary>
    [Key(2)] public long Value { get; set; }
}
