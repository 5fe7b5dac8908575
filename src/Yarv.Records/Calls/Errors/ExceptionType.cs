namespace Yarv.WebAPI.Model;

/// <summary>Whether the error dialog shows the inquiry number.</summary>
[ModelEnum]
public enum ExceptionType
{
    Positive = 1,

    /// <summary>The dialog shows it.</summary>
    Negative = 2,
}
