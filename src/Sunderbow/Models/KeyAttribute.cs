using System;

namespace Sunderbow.ProtoGen;

/// <summary>Puts a property on the wire under a key. Properties are written and printed in the order in which they are declared.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class KeyAttribute(int key) : Attribute
{
    public int Key => key;

    /// <summary>The name in the text form and in read errors, where it isn't the property's name in snake case.</summary>
    public string? Name { get; set; }

    /// <summary>Sends a real number as a whole number of sixteenths.</summary>
    public bool Fixed { get; set; }

    /// <summary>Keeps the value out of the text form: a mask stands in its place.</summary>
    public bool Secret { get; set; }
}
