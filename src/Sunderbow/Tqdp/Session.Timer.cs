using System;

namespace Sunderbow.Tqx.Tqdp;

sealed partial class Session
{
    /// <summary>A number of sends at growing intervals, each twice the one before. Times are in milliseconds.</summary>
    struct Timer
    {
        int _count;
        long _expires;
        long _timeout;
        long _timeoutMax;

        public readonly bool Active => _timeoutMax != 0;

        /// <summary>All sends are used up, and the last interval has passed.</summary>
        public readonly bool Timeout => _count < 0;

        /// <summary>
        /// Gives the timer <paramref name="count"/> + 1 sends, the first at once or after <paramref name="timeout"/>.
        /// A running timer that is due earlier stays so.
        /// </summary>
        public void Start(long now, int count, long timeout, long timeoutMax, bool immediate)
        {
            var running = Active;
            var due = immediate ? now : now + timeout;
            _count = count + 1;
            _timeout = immediate ? timeout : 2 * timeout;
            _timeoutMax = Math.Max(timeoutMax, timeout);
            if (!running || _expires > due)
                _expires = due;
        }

        /// <summary>Answers whether it is time to send.</summary>
        public bool Raise(long now)
        {
            if (!Active || now < _expires)
                return false;
            _expires += _timeout;
            _timeout = Math.Min(2 * _timeout, _timeoutMax);
            return _count-- > 0;
        }

        public void Stop() => _timeoutMax = 0;
    }
}
