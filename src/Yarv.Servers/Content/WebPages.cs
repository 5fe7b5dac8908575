using System;
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>Addresses of the pages that the game shows in its web view.</summary>
static class WebPages
{
    public static List<WebviewUrl> Urls(string host) => [.. Enum.GetValues<WebviewType>().Select(type => Url(host, type))];

    public static WebviewUrl Url(string host, WebviewType type) =>
        new() { Type = type, Url = $"{host}/pages/{WorldFiles.PageName(type)}{Question(type)}" };

    /// <summary>The game puts a number behind some addresses.</summary>
    static string Question(WebviewType type) => type switch
    {
        WebviewType.GachaItemList => "?kind=prizes",     // and &id=1
        WebviewType.Event => "?id=",
        _ => "",
    };
}
