using System;

namespace Yarv;

/// <summary>Who sees an effect of a timeline, and when.</summary>
[Flags]
public enum ActionEffectType
{
    Always = 0,

    /// <summary>Not while frames take long.</summary>
    OnlyHighQuality = 1,

    /// <summary>Only on the player's own characters.</summary>
    OnlyMyself = 2,
}
