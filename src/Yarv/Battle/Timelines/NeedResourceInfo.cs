using Engine;

namespace Yarv;

/// <summary>Something that a timeline uses.</summary>
public sealed class NeedResourceInfo
{
    [Stored] public ResourceType ResourceType;

    /// <summary>A name, or a number written out for what goes by numbers.</summary>
    [Stored] public string ResourceName = "";
}
