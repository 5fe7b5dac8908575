using System;
using System.Text;
using Sunderbow.MsgPack;

namespace Sunderbow.ProtoGen;

/// <summary>The base of every message model. By itself it has no fields: it reads, writes and prints nothing.</summary>
public abstract class ProtoGenModelBase : IProtoGenModel
{
    // A thread packs one model after the other: they share the room for it. Much room is kept only until the collector wants it back.
    const int LargestKept = 1 << 20;
    [ThreadStatic] static TqMsgPackWriter? spareWriter;
    [ThreadStatic] static WeakReference<TqMsgPackWriter>? largeWriter;

    public virtual void Unpack(TqMsgPackReader reader) { }

    public virtual byte[] Pack()
    {
        var writer = spareWriter ?? (largeWriter is { } large && large.TryGetTarget(out var kept) ? kept : new TqMsgPackWriter());
        (spareWriter, largeWriter) = (null, null);
        try
        {
            Pack(writer);
            return writer.ToArray();
        }
        finally
        {
            writer.Clear();
            if (writer.Capacity <= LargestKept)
                spareWriter = writer;
            else
                largeWriter = new(writer);
        }
    }

    public virtual void Pack(TqMsgPackWriter writer) { }

    /// <summary>The model as text for logs, on one line or indented with tabs.</summary>
    public virtual string ToFormatString(bool isPretty, int indent)
    {
        var builder = new StringBuilder();
        ToFormatString(builder, isPretty, indent);
        return builder.ToString();
    }

    public virtual void ToFormatString(StringBuilder builder, bool isPretty, int indent) { }

    /// <summary>Some times of the room protocol are milliseconds since the year 1, unlike the dates of the models.</summary>
    public static DateTime Ticks2DateTime(long v) => new(v * TimeSpan.TicksPerMillisecond, DateTimeKind.Utc);

    /// <inheritdoc cref="Ticks2DateTime"/>
    public static long DateTime2Ticks(DateTime v) => v.ToUniversalTime().Ticks / TimeSpan.TicksPerMillisecond;
}
