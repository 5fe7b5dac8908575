namespace Yarv.WebAPI.Model;

/// <summary>What the extra button of the error dialog does.</summary>
[ModelEnum]
public enum ErrorOtherActionType
{
    None = 0,
    MailTo = 1,
    Browser = 2,
}
