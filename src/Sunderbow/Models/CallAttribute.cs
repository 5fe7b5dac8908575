using System;

namespace Sunderbow.ProtoGen;

/// <summary>
/// Completes a call class: <c>SomeApi</c> gets its <c>Param</c>, a <c>SomeApiParam</c>,
/// and answers with the end point or the operation code given here.
/// </summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class CallAttribute : Attribute
{
    /// <summary>A call of the web API.</summary>
    public CallAttribute(string endPoint) => EndPoint = endPoint;

    /// <summary>An operation of the room protocol.</summary>
    public CallAttribute(int operationCode) => OperationCode = operationCode;

    public string? EndPoint { get; }
    public int OperationCode { get; }
}
