using System.Collections.Concurrent;
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>The master tables as clients download them. All have one version, and each is sealed when it is first asked for.</summary>
sealed class MasterTables(WorldData world, TableKeys keys, int version)
{
    readonly ConcurrentDictionary<string, byte[]> files = [];

    public List<VersionedMasterDataVersion> Versions =>
        [.. world.Tables.Keys.Select(name => new VersionedMasterDataVersion { Name = name, Version = version })];

    /// <summary>The files of the named tables; names that the world doesn't know are left out.</summary>
    public List<VersionedMasterData> Files(IEnumerable<string> names) =>
        [.. names.Distinct().Where(world.Tables.ContainsKey).Select(name => new VersionedMasterData
        {
            Name = name,
            Version = version,
            Data = files.GetOrAdd(name, name => TableSeal.Seal(world.Tables[name], keys)),
        })];
}
