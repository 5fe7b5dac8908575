namespace Dravik;

/// <summary>Why an asset could not be had. There is one for each kind of failure.</summary>
public sealed class AssetError : ErrorBase
{
    public static readonly AssetError FileNotFound = new(ErrorCode.FileNotFound, "FileNotFound");
    public static readonly AssetError TimeOut = new(ErrorCode.TimeOut, "Timeout");
    public static readonly AssetError StorageFull = new(ErrorCode.StorageFull, "StorageFull", PriorityType.Warning);

    /// <summary>A bundle can't be opened, or hasn't the asset.</summary>
    public static readonly AssetError AssetBundleLoadFailed = new(ErrorCode.AssetBundleLoadFailed, "AssetBundleLoadFailed");

    /// <summary>Something else arrived than the manifest promises.</summary>
    public static readonly AssetError DownoadFailed = new(ErrorCode.DownoadFailed, "DownoadFailed");

    public static readonly AssetError Cancel = new(ErrorCode.Cancel, "Canceled");

    /// <summary>The file for the download could not be made; trying again may help.</summary>
    public static readonly AssetError RequestRetryDownload = new(ErrorCode.RequestRetryDownload, "RequestRetryDownload");

    AssetError(ErrorCode code, string message, PriorityType priority = PriorityType.Error) : base((int)code, "[Asset] " + message, priority)
    {
    }

    public enum ErrorCode
    {
        AssetBundleNotFound,
        FileNotFound,
        TimeOut,
        StorageFull,
        AssetBundleLoadFailed,
        DownoadFailed,
        Cancel,
        RequestRetryDownload,
    }
}
