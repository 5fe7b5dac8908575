namespace Yarv.Servers;

/// <summary>The terms of use in force. Players who agreed to an older version are asked again.</summary>
[Model]
public partial class WorldTerms
{
    [Key(1)] public int Version { get; set; }

    /// <summary>The parts that differ from the version before.</summary>
    [Key(2)] public string Change { get; set; }
}
