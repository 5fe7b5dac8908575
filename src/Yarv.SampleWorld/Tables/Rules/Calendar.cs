using System;

namespace Yarv.SampleWorld;

/// <summary>What never ends has a date all the same: clients add to it, which the largest date would not stand.</summary>
static class Calendar
{
    public static readonly DateTime Start = new(2020, 1, 1, 0, 0, 0, DateTimeKind.Utc);
    public static readonly DateTime End = new(3000, 1, 1, 0, 0, 0, DateTimeKind.Utc);
}
