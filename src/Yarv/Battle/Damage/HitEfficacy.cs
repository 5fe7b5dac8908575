using System;

namespace Yarv;

/// <summary>How well a hit went.</summary>
[Flags]
public enum HitEfficacy
{
    Normal = 0,

    /// <summary>Guarded, or without any effect.</summary>
    Guard = 1,

    Counter = 2,
    CounterLabel = 4,
    EffectiveElement = 8,
    ResistElement = 16,
    EffectiveWeapon = 32,
    ResistWeapon = 64,
    Critical = 128,
    Killer = 256,
}
