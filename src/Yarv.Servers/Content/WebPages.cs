using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>The pages that the game shows in its web view.</summary>
static class WebPages
{
    static readonly Dictionary<WebviewType, (string Title, string Text)> pages = new()
    {
        [WebviewType.News] = ("お知らせ", "ようこそ、オンブリンへ。校庭の掲示板もあわせてご覧ください。"),
        [WebviewType.Help] = ("ヘルプ", "画面をなぞると歩き、はじくとジャンプします。こまったときは、わし先生に話しかけてみましょう。"),
        [WebviewType.PaymentLaw] = ("資金決済法に基づく表示", "このサーバーで有償のゴールドを販売することはありません。"),
        [WebviewType.Privacy] = ("プライバシーポリシー", "あそんだ記録は、このコンピューターの中だけに保存されます。"),
        [WebviewType.Terms] = ("利用規約", "みんなでなかよくあそびましょう。"),
        [WebviewType.GoldTerms] = ("ゴールド利用規約", "ゴールドはゲームの中だけで使えます。"),
        [WebviewType.CommercialTransactions] = ("特定商取引法に基づく表示", "このサーバーで商品を販売することはありません。"),
        [WebviewType.Contact] = ("お問い合わせ", "このサーバーは、あなたのコンピューターで動いています。"),
        [WebviewType.Authentication] = ("認証", "認証は必要ありません。ゲームにもどってください。"),
        [WebviewType.GachaItemList] = ("ふくびきの景品", "景品の一覧は、ふくびきの画面でご覧ください。"),
        [WebviewType.Event] = ("イベント", "いま開かれているイベントはありません。"),
    };

    public static List<WebviewUrl> Urls(string host) => [.. pages.Keys.Select(type => Url(host, type))];

    public static WebviewUrl Url(string host, WebviewType type) =>
        new() { Type = type, Url = $"{host}/pages/{NameOf(type)}.html" };

    /// <summary>The page of that name; null if there is none.</summary>
    public static string? Html(string name)
    {
        var (title, text) = pages.FirstOrDefault(page => NameOf(page.Key) == name).Value;
        return title is null
            ? null
            : $$"""
              <!DOCTYPE html>
              <html lang="ja">
              <meta charset="utf-8">
              <meta name="viewport" content="width=device-width">
              <title>{{title}}</title>
              <style>body { margin: 1.5em; font: 1em/1.7 sans-serif; color: #3b3a4a; background: #fffaf0 }</style>
              <h1>{{title}}</h1>
              <p>{{text}}</p>
              </html>
              """;
    }

    static string NameOf(WebviewType type) => type.ToString().ToLowerInvariant();
}
