using System;
using Sunderbow.MsgPack;

namespace Yarv.Network;

/// <summary>A table of the master data, known by the name under which the server keeps it.</summary>
public abstract class MasterData(string name)
{
    public string Name => name;

    /// <summary>Of the file that the rows came from; 0 before the first.</summary>
    public int Version { get; private protected set; }

    /// <summary>
    /// Decodes new rows on a worker while the game goes on reading the old ones. The action that comes back replaces them and belongs
    /// to the main thread.
    /// </summary>
    internal abstract Action Unpack(int version, TqMsgPackReader reader);
}
