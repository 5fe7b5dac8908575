using Engine;

namespace Yarv;

/// <summary>Tells the player about errors that the game can't go on from, and starts it anew.</summary>
public static class ErrorHandler
{
    static ErrorHandler() => World.OnReload(() => IsOpenExceptionDialog = false);

    /// <summary>One error brings others, of which the player needn't hear.</summary>
    public static bool IsOpenExceptionDialog { get; set; }

    public static void ApplicationError(ErrorId id)
    {
        if (IsOpenExceptionDialog || NetworkManager.UI is not { } ui)
            return;
        IsOpenExceptionDialog = true;
        ui.OpenDialog(Message(id), () =>
        {
            IsOpenExceptionDialog = false;
            NetworkManager.RebootTitle?.Invoke();
        });
    }

    static string Message(ErrorId id) => id switch
    {
        ErrorId.APPLICATION_EXCEPTION => "予期せぬエラーが発生しました。\nアプリを再起動します。",
        ErrorId.ASSETBUNDLE_NOT_FOUND => "ファイルが存在しません。\nアプリを再起動します。",
        _ => "",
    };
}
