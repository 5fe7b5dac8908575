using System.Linq;
using Yarv.WebAPI.Model;

namespace Dravik;

/// <summary>A failure that the player gets to see. Some records are shared, so none can be changed.</summary>
public abstract class ErrorBase
{
    protected ErrorBase(int code, string? message, PriorityType priority, bool forceTitle = false, bool moveTwitter = false)
    {
        Code = code;
        Message = message;
        Priority = priority;
        ForceTitle = forceTitle;
        MoveTwitter = moveTwitter;
    }

    /// <summary>As the server reports it.</summary>
    protected ErrorBase(ErrorInfo error, PriorityType priority)
        : this(error.Id, error.Message, priority, error.ForceTitle, error.ForceTitle)
    {
        ExceptionType = error.Type;
        ErrorActionType = error.ActionType;
        ErrorOtherAction = error.OtherActions?.FirstOrDefault();
        ShowTrackingNumber = error.Type == ExceptionType.Negative;
    }

    public enum PriorityType
    {
        Warning,
        Error,
        Critical,
    }

    public int Code { get; }

    public string? Message { get; }

    public PriorityType Priority { get; }

    /// <summary>Whatever the player answers, the game returns to the title.</summary>
    public bool ForceTitle { get; }

    /// <summary>The servers are in trouble, and their news may say more.</summary>
    public bool MoveTwitter { get; }

    public ExceptionType ExceptionType { get; } = ExceptionType.Negative;

    public ErrorActionType ErrorActionType { get; } = ErrorActionType.RetryTitle;

    public ErrorOtherAction? ErrorOtherAction { get; }

    /// <summary>The message ends with a number by which the support finds the error.</summary>
    public bool ShowTrackingNumber { get; } = true;

    public string GetErrorMessageForDialog() =>
        ShowTrackingNumber ? $"{Message}\n\n【お問い合わせ番号】\n{Code / 100000:D4}-{Code % 100000:D5}" : Message ?? "";

    public bool IsExceptionError() => ExceptionType == ExceptionType.Negative;
}
