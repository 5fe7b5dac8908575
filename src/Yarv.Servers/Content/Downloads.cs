/*
 * Sends bundles and pages from paths that WorldData looks up by name, or answers 404 through
 * NotFound.
 */
using System.IO;
using System.Threading.Tasks;
using Microsoft.AspNetCore.Http;

namespace Yarv.Servers;

/// <summary>Hands out the content's files and the web pages.</summary>
sealed class Downloads(WorldData world)
{
    /// <param name="hash">Of the version that the client knows of.</param>
    public Task SendBundle(HttpResponse http, string name, string? hash) => Send(http, world.BundleFile(name, hash), "application/octet-stream");

    public Task SendPage(HttpResponse http, string name) => Send(http, world.PageFile(name), "text/html; charset=utf-8");

    public static Task NotFound(HttpResponse http)
    {
        http.StatusCode = StatusCodes.Status404NotFound;
        return Task.CompletedTask;
    }

    /// <summary>
    /// The path is null when the world doesn't offer the name or version.
    /// </summary>
    static Task Send(HttpResponse http, string? path, string type)
    {
        // File.Exists is false for null as well, so both an unoffered name and a missing file end
        // here.
        if (!File.Exists(path))
            return NotFound(http);

        http.ContentType = type;
        http.ContentLength = new FileInfo(path).Length;
        return http.SendFileAsync(path);
    }
}
