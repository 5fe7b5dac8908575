using System;

namespace Sunderbow.ProtoGen;

/// <summary>Generates the enumeration's helper: for <c>RoomType</c> the class <c>RoomTypeUtils</c> with <c>Values</c> and <c>FromId</c>.</summary>
[AttributeUsage(AttributeTargets.Enum)]
public sealed class ModelEnumAttribute : Attribute;
