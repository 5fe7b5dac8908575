using System;

namespace Yarv.WebAPI.Model;

/// <summary>Replaces a placed object for a season, for decoration.</summary>
[Model]
public partial class MasterDecoGimmick
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public string BeforeObject { get; set; }
    [Key(3)] public string AfterObject { get; set; }
    [Key(4)] public DateTime StartAt { get; set; }
    [Key(5)] public DateTime EndAt { get; set; }
}
