namespace Sunderbow.Tqx.Tqdp;

sealed partial class Session
{
    public enum State
    {
        CLOSED = 0,
        SYN_SENT = 2,

        /// <summary>The server has answered, and waits for the first sealed datagram of the client.</summary>
        SYN_RCVD = 3,
        ESTABLISHED = 4,

        /// <summary>This end has closed, and waits for the peer to agree.</summary>
        CLOSE_WAIT = 5,
    }
}
