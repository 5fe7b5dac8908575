using System;

namespace Sunderbow.ProtoGen;

/// <summary>Shows a property in the text form of its model, though it never travels.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class TextOnlyAttribute : Attribute
{
    /// <summary>The name in the text form, where it isn't the property's name in snake case.</summary>
    public string? Name { get; set; }
}
