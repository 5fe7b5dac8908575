using Engine;

namespace Yarv;

/// <summary>Humans differ by weapon and by manner, so that each loads its own clips.</summary>
public sealed partial class HumanCommonAnimationInfo : CommonAnimationInfo
{
    /// <summary>For talk scenes.</summary>
    [Stored] public bool IsTalk;

    [Stored] public AnimationPair[] Pairs = [];

    public override IAnimationClipLoader CreateLoader() => new HumanAnimationClips(this);
}
