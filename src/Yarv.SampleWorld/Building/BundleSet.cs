/*
 * Turns planned bundles into bytes, checks how they refer to each other, and lists them for the
 * client. Write comes first: it fills the contents, the two lists and the manifest, which Save
 * then puts into a world folder. References are paths of assets, and the map from path to bundle
 * turns them into dependencies between bundles. Problems are gathered so that one exception names
 * as many as possible, but each stage starts only if the one before found none.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Sunderbow;
using Yarv.Asset;
using Yarv.Servers;

namespace Yarv.SampleWorld;

/// <summary>All bundles together: which needs which, and the lists that tell the client.</summary>
/// <param name="program">What is built in; it is written last, since it holds the list of what is shipped.</param>
sealed class BundleSet(IReadOnlyList<BundlePlan> bundles, BundlePlan program, IReadOnlyDictionary<string, byte[]> files)
{
    const string Extension = ".bundle";
    const string Manifest = "originalmanifest";

    /// <summary>
    /// Filled when the set is made, so assets added to a plan later aren't found here. A path may
    /// repeat within one bundle, but the same path in two bundles makes ToDictionary throw.
    /// </summary>
    readonly Dictionary<string, BundlePlan> homes = bundles.Append(program)
        .SelectMany(bundle => bundle.Paths.Distinct(), (bundle, path) => (bundle, path))
        .ToDictionary(entry => entry.path, entry => entry.bundle);

    readonly List<AssetBundleSelfData> shipped = [];
    readonly List<AssetBundleSelfData> offered = [];
    byte[] manifest = [];

    public void Write()
    {
        // Bundles are written in parallel, yet AsOrdered keeps the problems in the order of the
        // bundles.
        var problems = bundles.AsParallel().AsOrdered().SelectMany(bundle => bundle.Write()).ToList();
        Refuse(problems);
        foreach (var bundle in bundles)
            problems.AddRange(Misplaced(bundle));
        Refuse(problems);
        DependencyCircle.Refuse(bundles.ToDictionary(bundle => bundle.Name, bundle => DependenciesOf(bundle).ToList()));

        // Sorted by name, so the order of the plans changes neither the lists nor the manifest's
        // hash.
        foreach (var bundle in bundles.OrderBy(bundle => bundle.Name, StringComparer.Ordinal))
            (bundle.Home == Home.Shipped ? shipped : offered).Add(Entry(bundle.Name, bundle.Content, DependenciesOf(bundle)));
        foreach (var (path, content) in files)
            offered.Add(Entry(path, content, []));
        // Must wait until all that is offered is listed. The manifest can't list itself, as its
        // hash depends on its own content.
        manifest = WriteManifest();

        program.Add("InternalAssets.asset", new AssetBundleOriginalManifest { Datas = shipped });
        problems.AddRange(program.Write());
        problems.AddRange(Misplaced(program));
        Refuse(problems);
    }

    /// <summary>Fails if an asset isn't there under the name by which the game asks for it.</summary>
    public void Require(IEnumerable<(AssetAddress Asset, string WantedBy)> wanted) =>
        Refuse([.. wanted
            .Where(want => !homes.ContainsKey($"{want.Asset.Bundle}/{want.Asset.Name}"))
            .Select(want => $"{want.WantedBy}: there is no {want.Asset.Name} in bundle {want.Asset.Bundle}.")]);

    public void Save(WorldFolder folder)
    {
        // Contents are empty until Write has run.
        folder.WriteProgram(program.Content);
        foreach (var bundle in bundles)
            if (bundle.Home == Home.Shipped)
                folder.WriteShipped(bundle.Name + Extension, bundle.Content);
            else
                folder.WriteDownload(bundle.Name + Extension, bundle.Content);
        foreach (var (path, content) in files)
            folder.WriteDownload(path + Extension, content);
        folder.WriteDownload(Manifest + Extension, manifest);
        folder.WriteRows(typeof(WorldContent),
        [
            new WorldContent
            {
                // The manifest holds the hash of each offered bundle and file, so a change in one
                // of them also changes this version.
                AssetVersion = ContentHash.Of(manifest),
                Bundles = [.. offered.Select(entry => entry.Name), Manifest + Extension],
                Hashes = [.. offered.Select(entry => entry.Hash), ContentHash.Of(manifest)],
            },
        ]);
    }

    /// <summary>
    /// The program's assets are always open, so references to them make no dependency.
    /// </summary>
    IEnumerable<string> DependenciesOf(BundlePlan bundle) => bundle.References
        .Select(path => homes[path])
        .Where(other => other.Home != Home.Program)
        .Select(other => other.Name)
        .Distinct()
        .Order(StringComparer.Ordinal);

    /// <summary>
    /// Compares the order of the homes: a shipped bundle that refers to one on the server is
    /// reported, the reverse is fine.
    /// </summary>
    IEnumerable<string> Misplaced(BundlePlan bundle) =>
        from path in bundle.References
        where homes[path].Home > bundle.Home
        select $"Bundle {bundle.Name} refers to {path}, which is not there as early as the bundle itself.";

    byte[] WriteManifest()
    {
        var plan = new BundlePlan(Manifest, Home.Server);
        plan.Add(Manifest + ".asset", new AssetBundleOriginalManifest { Datas = offered });
        Refuse([.. plan.Write()]);
        return plan.Content;
    }

    static AssetBundleSelfData Entry(string name, byte[] content, IEnumerable<string> dependencies) => new()
    {
        Name = name + Extension,
        Dependencies = [.. dependencies.Select(other => other + Extension)],
        Size = content.Length,
        Hash = ContentHash.Of(content),
    };

    static void Refuse(List<string> problems)
    {
        if (problems.Count > 0)
            throw new WorldException(problems);
    }
}
