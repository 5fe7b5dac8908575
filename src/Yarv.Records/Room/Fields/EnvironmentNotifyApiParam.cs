namespace Yarv.Proto.Game2room;

/// <summary>Forces a weather or time of day on a zone. Negative ids force nothing.</summary>
[Model]
public partial class EnvironmentNotifyApiParam
{
    [Key(1)] public int ZoneId { get; set; }

    /// <summary>Takes the place of the other two.</summary>
    [Key(2)] public int EnvId { get; set; }

    [Key(3)] public int WeatherId { get; set; }
    [Key(4)] public int TimezoneId { get; set; }
}
