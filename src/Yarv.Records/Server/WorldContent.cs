using System.Collections.Generic;

namespace Yarv.Servers;

/// <summary>What the content folder offers for download.</summary>
[Model]
public partial class WorldContent
{
    /// <summary>32 hex digits that change with the content; also the hash of the bundles' manifest.</summary>
    [Key(1)] public string AssetVersion { get; set; }

    /// <summary>Every file that clients may fetch, named as the manifest names it, and the manifest itself.</summary>
    [Key(2)] public List<string> Bundles { get; set; }

    /// <summary>Of the same files, as the manifest has them. Whoever asks for another one has an old manifest.</summary>
    [Key(3)] public List<string>? Hashes { get; set; }
}
