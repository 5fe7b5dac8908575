/*
 * Maps each key to a fixed Japanese text held in code, so a dialog can get its wording without any
 * loading.
 */
namespace Yarv;

/// <summary>Texts for when no others can be had.</summary>
public static class TemporaryMessageData
{
    /// <summary>
    /// BLANK and undefined keys reach the last arm instead of throwing. TQX_EXCEPTION_TEXT still
    /// needs string.Format: 12 and 34 give 0012-0034.
    /// </summary>
    public static string GetFromMaster(TemporaryMessageKey key) => key switch
    {
        TemporaryMessageKey.DEFAULT_ERROR_MESSAGE => "サーバーとの通信に失敗しました。\nタイトルに戻ります。",
        TemporaryMessageKey.TQX_EXCEPTION_TEXT => "サーバーとの接続が切れました。\n\n【お問い合わせ番号】\n{0:D4}-{1:D4}",
        TemporaryMessageKey.TQX_TIMEOUT_TEXT => "通信タイムアウトしました。\n再接続しますか？",
        TemporaryMessageKey.RELOAD_DIALOG_TEXT => "ルーム情報が更新されました。\n再接続します",
        TemporaryMessageKey.NETWORK_CONNECTOR_LOST => "ネットワークに接続されていません\n電波状況の良いところで、\nもう一度お試しください。",
        _ => "",
    };
}
