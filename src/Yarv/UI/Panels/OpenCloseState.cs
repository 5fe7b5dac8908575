namespace Yarv;

/// <summary>Where a panel is on its way between its first opening and its end.</summary>
public enum OpenCloseState
{
    /// <summary>Neither opened nor closed yet.</summary>
    None = 0,

    Opening = 1,
    CompleteOpend = 2,
    Closing = 3,
    CompleteClosed = 4,
}
