using System;

namespace Yarv;

/// <summary>A spring that heals. It is dry yet.</summary>
public sealed class RecoveryObject : PlacementObject
{
    /// <summary>None heals before that time.</summary>
    public static void SetStartUsableTime(DateTime time)
    {
    }
}
