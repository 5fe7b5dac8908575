/*
 * Gives the world one page for each WebviewType, read from the resources of this assembly by the
 * name from WorldFiles. A missing resource ends in a WorldException. The page of GachaItemList
 * first passes through PrizeLists, which writes the chances into it.
 */
using System;
using System.IO;
using Yarv.Servers;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>The web pages, which lie in the folder "Pages" and are built into this program.</summary>
static class PageContent
{
    public static void AddTo(WorldBuilder world)
    {
        foreach (var type in Enum.GetValues<WebviewType>())
        {
            var page = Read(WorldFiles.PageName(type));
            world.AddPage(type, type == WebviewType.GachaItemList ? new PrizeLists().Fill(page) : page);
        }
    }

    static byte[] Read(string name)
    {
        using var page = typeof(PageContent).Assembly.GetManifestResourceStream(name) ?? throw new WorldException($"There is no page {name}.");
        using var content = new MemoryStream();
        page.CopyTo(content);
        return content.ToArray();
    }
}
