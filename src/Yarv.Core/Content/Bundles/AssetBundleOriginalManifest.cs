using System.Collections.Generic;
using Engine;

namespace Sunderbow;

/// <summary>
/// Everything that can be downloaded. The content server has it as "originalmanifest.asset" in "originalmanifest.bundle"; what comes with
/// the program is listed in the same way in the built-in resource "InternalAssets".
/// </summary>
public sealed class AssetBundleOriginalManifest : DataAsset
{
    /// <summary>For people.</summary>
    [Stored] public string Version { get; set; } = "";

    [Stored] public List<AssetBundleSelfData> Datas { get; set; } = [];
}
