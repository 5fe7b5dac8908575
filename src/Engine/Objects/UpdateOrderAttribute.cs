using System;

namespace Engine;

/// <summary>Place of a component class within the tick, frame and late steps; lower runs earlier, 0 when absent.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class UpdateOrderAttribute(int order) : Attribute
{
    public int Order => order;
}
