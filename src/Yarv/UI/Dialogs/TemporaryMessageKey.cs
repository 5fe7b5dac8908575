namespace Yarv;

/// <summary>Texts of <see cref="TemporaryMessageData"/>.</summary>
public enum TemporaryMessageKey
{
    BLANK = 0,
    DEFAULT_ERROR_MESSAGE = 1,

    /// <summary>With places for the two parts of the error's number.</summary>
    TQX_EXCEPTION_TEXT = 2,

    TQX_TIMEOUT_TEXT = 3,
    RELOAD_DIALOG_TEXT = 4,
    NETWORK_CONNECTOR_LOST = 5,
}
