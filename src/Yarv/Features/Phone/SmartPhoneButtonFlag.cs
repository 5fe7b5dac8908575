/*
 * Gives each app a bit of its own, so that one value can hold several apps and be tested with &.
 */
using System;

namespace Yarv;

/// <summary>The phone's apps.</summary>
[Flags]
public enum SmartPhoneButtonFlag
{
    None = 0,
    News = 1,
    Present = 2,
    Follower = 4,
    Friend = 8,
    Profile = 16,
    Option = 32,
    Help = 64,
    Achievement = 128,
    Log = 256,
    Map = 512,
    Sns = 1024,
    Market = 2048,
    Daily = 4096,
    Quest = 8192,
    Inventory = 16384,
    Ability = 32768,
    HonoraryTitle = 65536,
    Gallery = 131072,
    Meeting = 262144,
    /// <summary>
    /// All nineteen bits above: 2 × 262144 − 1.
    /// </summary>
    Max = 524287,
}
