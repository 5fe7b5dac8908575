using System;
using System.Security.Cryptography;
using Sunderbow.MsgPack;
using Sunderbow.ProtoGen;

namespace Yarv.Servers;

/// <summary>A player's state as its file holds it.</summary>
[Model]
partial class PlayerFileContent
{
    const int Newest = 1;

    /// <summary>Rises when older programs could not read the state rightly.</summary>
    [Key(1)] public int Format { get; set; }

    [Key(2)] public byte[] Hash { get; set; }
    [Key(3)] public byte[] State { get; set; }

    public static PlayerFileContent Of(byte[] state) => new() { Format = Newest, Hash = SHA256.HashData(state), State = state };

    /// <summary>Null when the content is damaged or of a newer format.</summary>
    public PlayerState? Open() =>
        Format == Newest && State is not null && SHA256.HashData(State).AsSpan().SequenceEqual(Hash)
            ? PlayerState.Create(new TqMsgPackReader(State))
            : null;
}
