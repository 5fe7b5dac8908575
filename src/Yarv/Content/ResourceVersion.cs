using System;
using System.Collections.Generic;
using Dravik;
using Engine;
using Yarv.WebAPI.Extensions;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Knows which content the server has now.</summary>
public sealed class ResourceVersion : Singleton<ResourceVersion>
{
    /// <summary>The versions of all master tables; null until they have been fetched once.</summary>
    public List<VersionedMasterDataVersion>? MasterVersions { get; private set; }

    /// <summary>A failed call leaves the versions as they are.</summary>
    /// <param name="onComplete">Runs in either case.</param>
    public Routine FetchMasterVersions(Action? onComplete = null) =>
        new SchoolVersionApi().Reqeust(response => MasterVersions = response.Versions, onComplete: onComplete);
}
