namespace Yarv.Proto.Game2room;

[Call(26)]
public partial class RevivePcNotifyApi : ProtoGenTqxApi<RevivePcNotifyApiResponse>;

/// <summary>Sent every second while the player lies dead.</summary>
[Model]
public partial class RevivePcNotifyApiParam;

/// <summary>Someone is reviving a player.</summary>
[Model]
public partial class RevivePcNotifyApiResponse
{
    [Key(1)] public int UserId { get; set; }

    /// <summary>In milliseconds.</summary>
    [Key(2)] public int TimeRequired { get; set; }

    /// <summary>In milliseconds.</summary>
    [Key(3)] public int TimeRemains { get; set; }

    [Key(4)] public int ReviveRemains { get; set; }
}
