using System;

namespace Sunderbow.Tqx.Tqdp;

sealed partial class Session
{
    /// <summary>A number of sends at growing intervals, each twice the one before. Times are in milliseconds.</summary>
    struct Timer
    {
        int count;
        long expires;
        long timeout;
        long timeoutMax;

        public readonly bool Active => timeoutMax != 0;

        /// <summary>All sends are used up, and the last interval has passed.</summary>
        public readonly bool Timeout => count < 0;

        /// <summary>
        /// Gives the timer <paramref name="count"/> + 1 sends, the first at once or after <paramref name="timeout"/>.
        /// A running timer that is due earlier stays so.
        /// </summary>
        public void Start(long now, int count, long timeout, long timeoutMax, bool immediate)
        {
            var running = Active;
            var due = immediate ? now : now + timeout;
            this.count = count + 1;
            this.timeout = immediate ? timeout : 2 * timeout;
            this.timeoutMax = Math.Max(timeoutMax, timeout);
            if (!running || expires > due)
                expires = due;
        }

        /// <summary>Answers whether it is time to send.</summary>
        public bool Raise(long now)
        {
            if (!Active || now < expires)
                return false;
            expires += timeout;
            timeout = Math.Min(2 * timeout, timeoutMax);
            return count-- > 0;
        }

        public void Stop() => timeoutMax = 0;
    }
}
