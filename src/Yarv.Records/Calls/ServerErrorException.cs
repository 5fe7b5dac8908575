using System;
using Yarv.WebAPI.Model;

namespace Yarv.Network.Http.ProtoGen;

/// <summary>The server refused a call and says why.</summary>
public sealed class ServerErrorException : Exception
{
    public ServerErrorException(string endPoint, ErrorInfo error) : base(error.Message)
    {
        EndPoint = endPoint;
        ErrorInfo = error;
    }

    /// <summary>A reply that wasn't even a message, with its text.</summary>
    public ServerErrorException(string message) : base(message) => ErrorInfo = new ErrorInfo { Message = message };

    public string? EndPoint { get; }
    public ErrorInfo ErrorInfo { get; }
}
