namespace Dravik;

/// <summary>Tells how far one of the downloads is.</summary>
/// <param name="total">0 while it isn't known.</param>
public delegate void DownloadProgress(string url, int downloaded, int total);
