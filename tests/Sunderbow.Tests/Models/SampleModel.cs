/*
 * Carries the values that ModelTests packs, reads back and prints. The number in Key is what
 * stands for the field in the packed map, while the order of writing follows the declarations.
 * Items (22) therefore stays above Counts (21): ModelTests expects them in that order.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using Sunderbow.ProtoGen;

namespace Sunderbow.Tests.Models;

/// <summary>One field of every kind that can travel.</summary>
[Model]
public partial class SampleModel
{
    [Key(1)] public int Id { get; set; }
    [Key(2)] public long UserId { get; set; }
    [Key(3)] public short Level { get; set; }
    [Key(4)] public byte Rarity { get; set; }
    [Key(5)] public sbyte Offset { get; set; }
    [Key(6)] public bool IsNew { get; set; }
    [Key(7)] public float Speed { get; set; }
    [Key(8)] public double ServerTime { get; set; }
    /// <summary>
    /// Fixed sends whole sixteenths, so 0.1 would arrive as 0.125.
    /// </summary>
    [Key(9, Fixed = true)] public float Direction { get; set; }
    [Key(10)] public SampleKind Kind { get; set; }
    [Key(11)] public string? Name { get; set; }
    [Key(12)] public byte[]? Ticket { get; set; }
    [Key(13)] public DateTime ExpireAt { get; set; }
    [Key(14)] public BitArray? Flags { get; set; }
    [Key(15)] public SampleItem? Item { get; set; }
    [Key(22)] public List<SampleItem?>? Items { get; set; }
    [Key(21)] public List<int>? Counts { get; set; }
    [Key(23, Fixed = true)] public List<float>? Position { get; set; }
    [Key(24)] public List<SampleKind>? Kinds { get; set; }
    [Key(25)] public List<string>? Words { get; set; }
    /// <summary>
    /// The given name replaces the usual form with underscores in texts and error messages, and
    /// Secret prints the value as asterisks.
    /// </summary>
    [Key(26, Name = "ptCookie", Secret = true)] public string? PtCookie { get; set; }
    [TextOnly] public List<SampleItem>? Links { get; set; }
}
