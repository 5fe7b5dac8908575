using Yarv.Proto.Game2room;

namespace Yarv.Servers;

/// <summary>What a client would tell of a resident.</summary>
[Model]
public partial class WorldTourStep
{
    /// <summary>In seconds since the tour has begun.</summary>
    [Key(1)] public float Time { get; set; }

    /// <summary>Without what the character itself knows.</summary>
    [Key(2)] public StatusPcApiParam Status { get; set; }

    /// <summary>A greeting that comes with it.</summary>
    [Key(3)] public ChatNotifyApiParam? Chat { get; set; }
}
