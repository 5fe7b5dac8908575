using System;

namespace Yarv.WebAPI.Model;

/// <summary>When an event province is open.</summary>
[Model]
public partial class ProvinceSchedule
{
    [Key(1)] public int ProvinceId { get; set; }
    [Key(2)] public DateTime StartAt { get; set; }
    [Key(3)] public DateTime EndAt { get; set; }
}
