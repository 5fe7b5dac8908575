using System;
using System.Linq;

namespace Yarv.SampleWorld;

/// <summary>What a new player downloads while he looks at pictures: the schoolyard, and all that the guide shows him there.</summary>
static class FirstDownloads
{
    /// <summary>Folders of bundles, one group for each <see cref="PreDownload.Step"/>.</summary>
    static readonly string[][] Folders =
        [["bg", "mapchip", "environment", "grass"], ["event"], ["developing", "capsulestage"], ["fieldimage", "fieldminimap", "map"]];

    /// <summary>Comes after everything else.</summary>
    public static void AddTo(WorldBuilder world) => world.BuildIn("PreDownloadAssets", new PreDownloadAssets
    {
        Groups = [.. Folders.Select(folders => new PreDownloadAssetGroup
        {
            AssetNames = [.. world.Bundles.Where(name => folders.Contains(name.Split('/')[0])).Order(StringComparer.Ordinal)],
        })],
    });
}
