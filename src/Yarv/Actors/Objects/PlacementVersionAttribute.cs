using System;

namespace Yarv;

/// <summary>Version of the record that a placed class writes. Clients leave out what is newer than they know.</summary>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true)]
public sealed class PlacementVersionAttribute(int placementVersion) : Attribute
{
    public int GetPlacementVersion() => placementVersion;
}
