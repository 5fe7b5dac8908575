using System;

namespace Engine;

/// <summary>Components that are added beforehand where the object lacks them.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class NeedsAttribute(params Type[] types) : Attribute
{
    public Type[] Types => types;
}
