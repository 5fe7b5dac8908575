using System;

namespace Sunderbow.Tqx.Tqdp;

/// <summary>Estimates the time until an acknowledgement, and from it when to send again. All in milliseconds.</summary>
struct RoundTrip
{
    const int FirstTimeout = 1000;
    const int WorthLogging = 1000;

    int srtt;
    int rttvar;
    long rttProbe;
    byte? rttProbeSeqNum;

    public RoundTrip() => RetransmissionTimeout = FirstTimeout;

    public int RetransmissionTimeout { get; private set; }

    /// <summary>Reliable chunks went out, the oldest with this number. Sending it again doesn't start a new measurement.</summary>
    public void BeginProbeRtt(byte seqNum, long now)
    {
        if (rttProbeSeqNum != seqNum)
            (rttProbe, rttProbeSeqNum) = (now, seqNum);
    }

    /// <summary>Everything is acknowledged, the newest chunk with this number.</summary>
    public void EndProbeRtt(byte ackNum, long now)
    {
        if (rttProbeSeqNum != ackNum)
            return;

        var rtt = (int)(now - rttProbe);
        rttProbeSeqNum = null;
        rttvar = srtt == 0 ? rtt / 2 : (3 * rttvar + Math.Abs(srtt - rtt)) / 4;
        srtt = srtt == 0 ? rtt : (7 * srtt + rtt) / 8;
        RetransmissionTimeout = srtt + 4 * rttvar;
        if (rtt >= WorthLogging)
            Logger.Debug("RTT: RTT={0}, SRTT={1}, RTTVAR={2}, RTO={3}", rtt, srtt, rttvar, RetransmissionTimeout);
    }
}
