using System;

namespace Sunderbow.Tqx;

/// <summary>A bad network for trying things out: how it treats traffic, and how often it did. Zero switches an effect off.</summary>
sealed class NWEmulation
{
    readonly Random random = new();

    /// <summary>Like a phone on the move.</summary>
    public static NWEmulation Mobile3G => new()
    {
        Delay = 230,
        DelayJitter = 110,
        SendError = 0.01,
        SendPacketShuffle = 0.01,
        SendPacketDuplication = 0.01,
        SendBandLimitationBits = 65536,
        ReceiveError = 0.01,
        ReceiveBandLimitationBits = 131072,
    };

    /// <summary>Milliseconds until something sent leaves, with the width of the random spread around them.</summary>
    public int Delay { get; init; }
    public int DelayJitter { get; init; }

    public double SendError { get; init; }
    public double SendPacketShuffle { get; init; }
    public double SendPacketDuplication { get; init; }
    public double ReceiveError { get; init; }
    public double ReceivePacketDuplication { get; init; }

    /// <summary>Bandwidth in bits per second. It is measured by the traffic logs, so monitoring must be on.</summary>
    public long SendBandLimitationBits { get; init; }
    public long ReceiveBandLimitationBits { get; init; }

    /// <summary>The most datagrams or messages that wait for bandwidth.</summary>
    public long SendBandLimitaionQueueLength { get; init; }

    public int SendErrorCount { get; private set; }
    public int SendPacketShuffleCount { get; private set; }
    public int SendPacketDuplicationCount { get; private set; }
    public int SendBandLimitationCount { get; private set; }
    public int ReceiveErrorCount { get; private set; }
    public int ReceivePacketDuplicationCount { get; private set; }
    public int ReceiveBandLimitationCount { get; private set; }

    internal int SendDelay()
    {
        var half = DelayJitter / 2;
        return Delay < 1 ? 0 : Math.Max(0, Delay + (half == 0 ? 0 : random.Next(-half, half)));
    }

    internal bool LosesSent() => Hits(SendError) && ++SendErrorCount > 0;

    internal bool ShufflesSent() => Hits(SendPacketShuffle) && ++SendPacketShuffleCount > 0;

    internal bool DuplicatesSent() => Hits(SendPacketDuplication) && ++SendPacketDuplicationCount > 0;

    internal bool LosesReceived() => Hits(ReceiveError) && ++ReceiveErrorCount > 0;

    internal bool DuplicatesReceived() => Hits(ReceivePacketDuplication) && ++ReceivePacketDuplicationCount > 0;

    internal bool LimitsSent(TrafficLog? log, int size) =>
        log?.IsFull(size, SendBandLimitationBits) == true && ++SendBandLimitationCount > 0;

    internal bool LimitsReceived(TrafficLog? log, int size) =>
        log?.IsFull(size, ReceiveBandLimitationBits) == true && ++ReceiveBandLimitationCount > 0;

    /// <summary>Whether there is no room for one more.</summary>
    internal bool LimitsQueue(int waiting) => SendBandLimitationBits > 0 && SendBandLimitaionQueueLength > 0
        && waiting + 1 >= SendBandLimitaionQueueLength && ++SendBandLimitationCount > 0;

    bool Hits(double probability) => probability > 0 && random.NextDouble() <= probability;
}
