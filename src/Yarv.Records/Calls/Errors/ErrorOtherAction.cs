namespace Yarv.WebAPI.Model;

/// <summary>An extra button of the error dialog.</summary>
[Model]
public partial class ErrorOtherAction
{
    [Key(1)] public ErrorOtherActionType OtherActionType { get; set; }

    /// <summary>The button's label.</summary>
    [Key(2)] public string Name { get; set; }

    /// <summary>For <see cref="ErrorOtherActionType.Browser"/>.</summary>
    [Key(3)] public string Url { get; set; }

    /// <summary>For <see cref="ErrorOtherActionType.MailTo"/>, as are the subject and the body.</summary>
    [Key(4)] public string Address { get; set; }

    [Key(5)] public string Subject { get; set; }
    [Key(6)] public string Body { get; set; }
}
