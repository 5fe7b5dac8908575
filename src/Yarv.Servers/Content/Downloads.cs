using System.IO;
using System.Threading.Tasks;
using Microsoft.AspNetCore.Http;

namespace Yarv.Servers;

/// <summary>Hands out the content's files and the web pages.</summary>
sealed class Downloads(WorldData world)
{
    public Task SendBundle(HttpResponse http, string name)
    {
        var file = new FileInfo(world.BundleFile(name) ?? "-");
        if (!file.Exists)
            return NotFound(http);

        http.ContentType = "application/octet-stream";
        http.ContentLength = file.Length;
        return http.SendFileAsync(file.FullName);
    }

    public static Task SendPage(HttpResponse http, string file)
    {
        if (WebPages.Html(Path.ChangeExtension(file, null)) is not { } html)
            return NotFound(http);

        http.ContentType = "text/html; charset=utf-8";
        return http.WriteAsync(html);
    }

    public static Task NotFound(HttpResponse http)
    {
        http.StatusCode = StatusCodes.Status404NotFound;
        return Task.CompletedTask;
    }
}
