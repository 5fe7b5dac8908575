using System;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Threading;
using Engine;
using Sunderbow.MsgPack;

namespace Yarv.Network;

/// <summary>
/// Decodes stored tables on the two workers. Nobody sees the new rows before <see cref="Publish"/> puts them all in place at once.
/// </summary>
sealed class MasterDataLoading : IWaitable
{
    readonly ConcurrentQueue<(MasterData Table, int Version)> tables;
    readonly ConcurrentQueue<Action> decoded = new();
    int running = ThreadProcessor.THREAD_NUM;
    volatile Exception? failure;

    public MasterDataLoading(IEnumerable<(MasterData Table, int Version)> tables)
    {
        this.tables = new(tables);
        for (var i = running; i > 0; i--)
            ThreadProcessor.CreateObject().Add(Run);
    }

    public bool Waiting => Volatile.Read(ref running) > 0;

    /// <summary>What was wrong with one of the tables.</summary>
    public Exception? Failure => failure;

    public void Publish()
    {
        foreach (var replace in decoded)
            replace();
    }

    /// <summary>Tries all tables even after a failure, so that everything damaged is found in one go.</summary>
    void Run()
    {
        var reader = new TqMsgPackReader();
        while (tables.TryDequeue(out var next))
            try
            {
                decoded.Enqueue(Decode(next.Table, next.Version, reader));
            }
            catch (Exception e)
            {
                failure = e;
            }

        Interlocked.Decrement(ref running);
    }

    /// <summary>A file that is of no use is deleted, so that it is fetched again.</summary>
    static Action Decode(MasterData table, int version, TqMsgPackReader reader)
    {
        try
        {
            reader.ChangeSource(MasterDataFiles.Open(table.Name, version));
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
