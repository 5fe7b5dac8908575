namespace Sunderbow.Tqx;

/// <summary>When a written message leaves.</summary>
public enum FlushMode
{
    /// <summary>With the next flush, or with whatever else is sent.</summary>
    Manual = 0,

    Immediate = 1,

    /// <summary>After 200 ms, together with what was written meanwhile.</summary>
    Delayed = 2,
}
