using System;

namespace Yarv.SampleWorld;

/// <summary>What clothes are like. Pupils are glad of those that they like.</summary>
[Flags]
enum Tastes
{
    None,
    Neat = 1,
    Sporty = 2,
    Arty = 4,
    Handmade = 8,
}
