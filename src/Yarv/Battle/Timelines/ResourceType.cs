namespace Yarv;

/// <summary>What timelines have loaded for them.</summary>
public enum ResourceType
{
    Animation = 1,
    Effect = 2,
    SE = 3,
    Bullet = 5,
}
