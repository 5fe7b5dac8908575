/*
 * The loader made here reads Pairs straight from this info, so they must stay filled.
 */
using Engine;

namespace Yarv;

/// <summary>Monsters bring their clips along.</summary>
public sealed class MonsterCommonAnimationInfo : CommonAnimationInfo
{
    [Stored] public ReplaceNameAndAnimationPair[] Pairs = [];

    public override IAnimationClipLoader CreateLoader() => new MonsterAnimationClips(this);
}
