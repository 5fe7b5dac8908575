using System;

namespace Yarv.WebAPI.Model;

/// <summary>A campaign that rewards logging in.</summary>
[Model]
public partial class MasterLoginBonus
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public DateTime StartAt { get; set; }
    [Key(3)] public DateTime EndAt { get; set; }

    /// <summary>The banner of an event; 0 for an ordinary bonus.</summary>
    [Key(4)] public int ResourceId { get; set; }
}
