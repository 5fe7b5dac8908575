/*
 * Lists the bundle names that PreDownload requests for one step, in array order.
 */
using Engine;

namespace Yarv;

public sealed class PreDownloadAssetGroup
{
    [Stored] public string[] AssetNames = [];
}
