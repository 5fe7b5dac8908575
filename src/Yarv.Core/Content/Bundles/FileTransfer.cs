using System;
using System.IO;
using System.Net;
using System.Net.Http;
using System.Net.Sockets;
using System.Security.Cryptography;
using System.Threading;
using System.Threading.Tasks;
using Dravik;
using Engine;
using Yarv.Networking;

namespace Yarv.Asset;

/// <summary>Streams a file from the content server into a local one, on other threads.</summary>
sealed class FileTransfer : IWaitable, IDisposable
{
    const int FragmentSize = 32768;

    /// <summary>A server that sends nothing for so long has gone.</summary>
    static readonly TimeSpan Patience = TimeSpan.FromSeconds(20);

    readonly CancellationTokenSource cancellation = new();
    readonly Task<AssetError?> running;
    int received;
    volatile bool isUnwanted;

    public FileTransfer(string url, string hash, Stream target) => running = System.Threading.Tasks.Task.Run(() => Run(url, hash, target));

    public bool Waiting => !running.IsCompleted;

    /// <summary>In bytes.</summary>
    public int Received => Volatile.Read(ref received);

    /// <summary>In bytes; 0 while the server hasn't told.</summary>
    public int Length { get; private set; }

    public bool IsMissing { get; private set; }

    /// <summary>Null if the whole file has arrived and is what it should be.</summary>
    public AssetError? Error => running.Result;

    /// <summary>Breaks it off. It closes its file by itself, at once or soon.</summary>
    public void Dispose()
    {
        isUnwanted = true;
        cancellation.Cancel();
    }

    async Task<AssetError?> Run(string url, string hash, Stream target)
    {
        var isFull = false;
        try
        {
            await using var file = target;      // closing tries again to write what a full disk has refused
            cancellation.CancelAfter(Patience);
            const HttpCompletionOption bodyLater = HttpCompletionOption.ResponseHeadersRead;
            using var reply = await Credentials.ContentClient.GetAsync(url, bodyLater, cancellation.Token);
            IsMissing = reply.StatusCode == HttpStatusCode.NotFound;
            if (!reply.IsSuccessStatusCode)
                return AssetError.FileNotFound;
            Length = (int)(reply.Content.Headers.ContentLength ?? 0);
            await using var body = await reply.Content.ReadAsStreamAsync(cancellation.Token);
            var error = await Copy(body, file, hash);
            isFull = error == AssetError.StorageFull;
            return error;
        }
        catch (IOException) when (isFull)
        {
            return AssetError.StorageFull;
        }
        catch (Exception e) when (e is HttpRequestException or SocketException or IOException or OperationCanceledException)
        {
            if (!isUnwanted)
                Log.Warning($"The download of {url} broke off: {e.Message}");
            return AssetError.TimeOut;
        }
    }

    async Task<AssetError?> Copy(Stream body, Stream file, string hash)
    {
        using var content = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        var fragment = new byte[FragmentSize];
        while (await body.ReadAsync(fragment, cancellation.Token) is > 0 and var count)
        {
            if (!Write(file, fragment.AsSpan(0, count)))
                return AssetError.StorageFull;
            content.AppendData(fragment, 0, count);
            Volatile.Write(ref received, received + count);
            cancellation.CancelAfter(Patience);
        }

        return ContentHash.Text(content.GetHashAndReset()) == hash ? null : AssetError.DownoadFailed;
    }

    static bool Write(Stream file, ReadOnlySpan<byte> fragment)
    {
        try
        {
            file.Write(fragment);
            file.Flush();
            return true;
        }
        catch (IOException)
        {
            return false;
        }
    }
}
