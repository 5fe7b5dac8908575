using System.Collections.Generic;

namespace Yarv.WebAPI.Model;

/// <summary>Why the server refused a call, and what the player is told and offered. Without a message it is no error.</summary>
[Model]
public partial class ErrorInfo
{
    /// <summary>A <see cref="StatusCode"/>, which may be newer than this client.</summary>
    [Key(1)] public int Id { get; set; }

    /// <summary>For the player.</summary>
    [Key(2)] public string? Message { get; set; }

    /// <summary>For developers; never shown.</summary>
    [Key(3)] public string StackTrace { get; set; }

    /// <summary>After the error the game goes back to the title.</summary>
    [Key(4)] public bool ForceTitle { get; set; }

    [Key(5)] public ExceptionType Type { get; set; }
    [Key(6)] public ErrorActionType ActionType { get; set; }

    /// <summary>Further buttons of the error dialog, which has room for one.</summary>
    [Key(7)] public List<ErrorOtherAction>? OtherActions { get; set; }
}
