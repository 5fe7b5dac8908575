using System;

namespace Sunderbow.ProtoGen;

/// <summary>Marks a partial class as a message model: reading, writing and the text form are generated from its keyed properties.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class ModelAttribute : Attribute
{
    /// <summary>
    /// Gives a parameter or response model the static <c>Create</c> that every other model has,
    /// because another model carries it as a field.
    /// </summary>
    public bool Contained { get; set; }

    /// <summary>
    /// An instance may read one message after the other: each begins with empty fields, and the lists are filled anew. For what comes often.
    /// </summary>
    public bool Reused { get; set; }
}
