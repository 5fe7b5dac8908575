using System.IO;
using System.Threading.Tasks;
using Microsoft.AspNetCore.Http;

namespace Yarv.Servers;

/// <summary>Hands out the content's files and the web pages.</summary>
sealed class Downloads(WorldData world)
{
    public Task SendBundle(HttpResponse http, string name) => Send(http, world.BundleFile(name), "application/octet-stream");

    public Task SendPage(HttpResponse http, string name) => Send(http, world.PageFile(name), "text/html; charset=utf-8");

    public static Task NotFound(HttpResponse http)
    {
        http.StatusCode = StatusCodes.Status404NotFound;
        return Task.CompletedTask;
    }

    static Task Send(HttpResponse http, string? path, string type)
    {
        var file = new FileInfo(path ?? "-");
        if (!file.Exists)
            return NotFound(http);

        http.ContentType = type;
        http.ContentLength = file.Length;
        return http.SendFileAsync(file.FullName);
    }
}
