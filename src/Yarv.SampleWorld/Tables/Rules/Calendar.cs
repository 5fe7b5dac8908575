using System;

namespace Yarv.SampleWorld;

/// <summary>Of what is always there.</summary>
static class Calendar
{
    /// <summary>So early that nobody is told of a beginning, and that a computer whose clock has stood still for years offers everything.</summary>
    public static readonly DateTime Start = new(1999, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    /// <summary>Clients add to it, which the largest date would not stand.</summary>
    public static readonly DateTime End = new(3000, 1, 1, 0, 0, 0, DateTimeKind.Utc);
}
