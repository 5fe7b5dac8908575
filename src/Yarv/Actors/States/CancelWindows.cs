namespace Yarv;

/// <summary>The ways out of a blow before its end. Its timeline opens and closes them, some only for a blow that has hit.</summary>
sealed class CancelWindows
{
    ActionCancelTarget open;
    ActionCancelTarget openForHit;

    /// <summary>The blow has hit.</summary>
    public bool IsHit
    {
        get;
        set
        {
            field = value;
            if (value)
                open |= openForHit;
        }
    }

    public bool IsOpen(ActionCancelTarget way) => (open & way) != 0;

    /// <summary>Another blow begins.</summary>
    public void Reset() => (open, openForHit, IsHit) = (ActionCancelTarget.None, ActionCancelTarget.None, false);

    /// <param name="needsHit">As long as the blow has hit nobody, the way is closed.</param>
    public void Open(ActionCancelTarget way, bool needsHit)
    {
        if (needsHit && !IsHit)
            (open, openForHit) = (open & ~way, openForHit | way);
        else
            open |= way;
    }

    public void Close(ActionCancelTarget way)
    {
        open &= ~way;
        openForHit &= ~way;
    }
}
