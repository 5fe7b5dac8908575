using System;

namespace Sunderbow.Tqx.Tqdp;

/// <summary>Estimates the time until an acknowledgement, and from it when to send again. All in milliseconds.</summary>
struct RoundTrip
{
    const int FirstTimeout = 1000;
    const int WorthLogging = 1000;

    int _srtt;
    int _rttvar;
    long _rttProbe;
    byte? _rttProbeSeqNum;

    public RoundTrip() => RetransmissionTimeout = FirstTimeout;

    public int RetransmissionTimeout { get; private set; }

    /// <summary>Reliable chunks went out, the oldest with this number. Sending it again doesn't start a new measurement.</summary>
    public void BeginProbeRtt(byte seqNum, long now)
    {
        if (_rttProbeSeqNum != seqNum)
            (_rttProbe, _rttProbeSeqNum) = (now, seqNum);
    }

    /// <summary>Everything is acknowledged, the newest chunk with this number.</summary>
    public void EndProbeRtt(byte ackNum, long now)
    {
        if (_rttProbeSeqNum != ackNum)
            return;

        var rtt = (int)(now - _rttProbe);
        _rttProbeSeqNum = null;
        _rttvar = _srtt == 0 ? rtt / 2 : (3 * _rttvar + Math.Abs(_srtt - rtt)) / 4;
        _srtt = _srtt == 0 ? rtt : (7 * _srtt + rtt) / 8;
        RetransmissionTimeout = _srtt + 4 * _rttvar;
        if (rtt >= WorthLogging)
            Logger.Debug("RTT: RTT={0}, SRTT={1}, RTTVAR={2}, RTO={3}", rtt, _srtt, _rttvar, RetransmissionTimeout);
    }
}
