using System;
using System.Text;
using Sunderbow.MsgPack;

namespace Sunderbow.ProtoGen;

/// <summary>The base of every message model. By itself it has no fields: it reads, writes and prints nothing.</summary>
public abstract class ProtoGenModelBase : IProtoGenModel
{
    // A thread packs one model after the other: they share the room for it, unless one was too large to keep.
    const int largestKept = 1 << 20;
    [ThreadStatic] static TqMsgPackWriter? spareWriter;

    public virtual void Unpack(TqMsgPackReader reader) { }

    public virtual byte[] Pack()
    {
        var writer = spareWriter ?? new TqMsgPackWriter();
        spareWriter = null;
        try
        {
            Pack(writer);
            return writer.ToArray();
        }
        finally
        {
            writer.Clear();
            if (writer.Capacity <= largestKept)
                spareWriter = writer;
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
