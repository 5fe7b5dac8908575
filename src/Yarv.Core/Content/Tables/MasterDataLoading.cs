using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Threading;
using Engine;
using Sunderbow.MsgPack;

namespace Yarv.Network;

/// <summary>
/// Decodes stored tables on the workers. Nobody sees the new rows before <see cref="Publish"/> puts them all in place at once.
/// </summary>
sealed class MasterDataLoading : IWaitable
{
    readonly ConcurrentQueue<Action> decoded = new();
    int left;
    volatile Exception? failure;

    /// <summary>Each table is work of its own, so that the end of the workers needn't wait for all.</summary>
    public MasterDataLoading(IReadOnlyCollection<(MasterData Table, int Version)> tables)
    {
        left = tables.Count;
        foreach (var (table, version) in tables)
            ThreadProcessor.CreateObject().Add(() => Run(table, version));
    }

    public bool Waiting => Volatile.Read(ref left) > 0;

    /// <summary>What was wrong with one of the tables.</summary>
    public Exception? Failure => failure;

    public void Publish()
    {
        foreach (var replace in decoded)
            replace();
    }

    /// <summary>A failure keeps no other table from its try, so that everything damaged is found in one go.</summary>
    void Run(MasterData table, int version)
    {
        try
        {
            decoded.Enqueue(Decode(table, version));
        }
        catch (Exception e)
        {
            failure = e;
        }

        Interlocked.Decrement(ref left);
    }

    /// <summary>A file that is of no use is deleted, so that it is fetched again.</summary>
    static Action Decode(MasterData table, int version)
    {
        try
        {
            var reader = new TqMsgPackReader(MasterDataFiles.Open(table.Name, version));
            reader.Read();
            return table.Unpack(version, reader);
        }
        catch
        {
            MasterDataFiles.Delete(table.Name, version);
            throw;
        }
    }
}
