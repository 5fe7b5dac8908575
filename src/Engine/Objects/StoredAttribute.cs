using System;

namespace Engine;

/// <summary>Marks a field or property that templates keep and copies take over. All other state starts empty in a copy.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class StoredAttribute : Attribute;
