using Engine;

namespace Yarv;

/// <summary>One target, such as a person or a kind of enemy, and where it stands.</summary>
public sealed class NaviTargetData
{
    /// <summary>What it names depends on the kind; things to collect go by their reward group.</summary>
    [Stored] public int TargetId;

    [Stored] public NaviTargetObjectData[] NaviObjectDatas = [];
}
