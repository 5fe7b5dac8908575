using Sunderbow.ProtoGen;

namespace Yarv.Servers;

/// <summary>What a player was told of the last call that has changed something for him.</summary>
[Model]
partial class KeptReply
{
    /// <inheritdoc cref="ApiRequest.Mark"/>
    [Key(1)] public string Mark { get; set; }

    [Key(2, Secret = true)] public byte[] Body { get; set; }
}
