using System.Collections.Generic;
using Engine;

namespace Sunderbow;

/// <summary>A file for download: a bundle, or a sound or movie file that is listed like one.</summary>
public sealed class AssetBundleSelfData
{
    /// <summary>With folders, ending in ".bundle".</summary>
    [Stored] public string Name { get; set; } = "";

    /// <summary>The bundles whose assets this one refers to. They form no circle.</summary>
    [Stored] public List<string> Dependencies { get; set; } = [];

    [Stored] public long Size { get; set; }

    /// <summary>As <see cref="Yarv.Asset.ContentHash"/> gives it.</summary>
    [Stored] public string Hash { get; set; } = "";
}
