using Engine;

namespace Yarv;

/// <summary>The moves that characters of a kind share: the states of their bodies, and the clips that go into them.</summary>
public abstract class CommonAnimationInfo : DataAsset
{
    [Stored] public ClipTable Controller;

    /// <summary>Loads the clips for one character.</summary>
    public abstract IAnimationClipLoader CreateLoader();
}
