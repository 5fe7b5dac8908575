using System;
using System.Threading.Tasks;

namespace Engine;

/// <summary>A file that is being read on a worker.</summary>
public sealed class FileRequest : IWaitable
{
    readonly int startedIn = Clock.Frame;
    readonly Task<byte[]> reading;

    internal FileRequest(Func<byte[]> read) => reading = Task.Run(read);

    public bool Done => reading.IsCompleted && startedIn != Clock.Frame;

    public bool Waiting => !Done;

    /// <summary>Empty while it runs and after success.</summary>
    public string Error => Done ? reading.Exception?.InnerException!.Message ?? "" : "";

    /// <summary>Null until the whole file is read.</summary>
    public byte[]? Bytes => Done && reading.IsCompletedSuccessfully ? reading.Result : null;
}
