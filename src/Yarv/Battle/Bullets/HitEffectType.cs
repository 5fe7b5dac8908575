namespace Yarv;

/// <summary>Where a bullet shows its end.</summary>
public enum HitEffectType
{
    Wall = 0,
    LifeTime = 1,
    Both = 2,
}
