using System;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>A rule says no. Whatever the call has changed so far is taken back, and the player reads the message.</summary>
sealed class Refusal(StatusCode code, string message, ErrorActionType action = ErrorActionType.Close) : Exception(message)
{
    public StatusCode Code => code;
    public ErrorActionType Action => action;

    /// <summary>Something is wrong with the servers or the request; trying again may help.</summary>
    public static Refusal Unknown(string message = "サーバーでエラーが発生しました。") =>
        new(StatusCode.ErrUnknown, message, ErrorActionType.RetryTitle);

    public ErrorInfo ToError() => new() { Id = (int)code, Message = Message, Type = ExceptionType.Positive, ActionType = action };
}
