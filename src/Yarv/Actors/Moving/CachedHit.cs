using Engine;

namespace Yarv;

/// <summary>What a ray met last. The chip is looked up only when somebody asks for it.</summary>
sealed class CachedHit
{
    ChipInfo? mapChip;
    bool isLookedUp = true;

    public Hit2D Hit { get; private set; }

    public ChipInfo? MapChip
    {
        get
        {
            if (isLookedUp)
                return mapChip;
            isLookedUp = true;
            return mapChip = CharacterStageHitCheck.GetMapChip(Hit.Collider);
        }
    }

    public bool HasCollider => Hit.Collider != null;

    /// <summary>The default hit clears it.</summary>
    public void SetHit(Hit2D hit)
    {
        Hit = hit;
        mapChip = null;
        isLookedUp = hit.Collider == null;
    }

    public void Copy(CachedHit source) => (Hit, mapChip, isLookedUp) = (source.Hit, source.mapChip, source.isLookedUp);
}
