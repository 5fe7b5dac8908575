using Engine;
using Vistrel;

namespace Yarv;

/// <summary>A graph as it lies in a bundle. It never runs itself: every runner has a copy.</summary>
public sealed class VistrelAsset : DataAsset
{
    [Stored] public StateMachine Root;
}
