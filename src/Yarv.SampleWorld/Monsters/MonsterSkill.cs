using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>
/// What a monster does. Who sees a great blow coming can dodge it, and has to. Light ones come with a touch, or with an ailment.
/// </summary>
/// <param name="Number">Among the monster's, from 1.</param>
/// <param name="Power">In percent of the attack.</param>
/// <param name="Reach">In hundredths of a unit, as far as the blow itself goes: until then the monster runs up.</param>
sealed record MonsterSkill(int Monster, int Number, string Name, int Power, int Reach, int CastTime = 300)
{
    public int Id => Monster * 10 + Number;

    /// <summary>In hundredths of a unit, too.</summary>
    public int Height { get; init; } = 400;

    public int Enchant { get; init; }

    /// <summary>Of the ailment, in percent, for whoever has no resistance.</summary>
    public int Chance { get; init; } = 40;

    /// <summary>What becomes of a player whom it hits. Light blows don't stop anybody.</summary>
    public EffectType Effect { get; init; } = Power < 100 ? EffectType.None : EffectType.Stagger;

    public bool IsCharged { get; init; }

    /// <summary>It turns to whoever stands behind it.</summary>
    public bool IsAround { get; init; }

    /// <summary>It comes from things, which have no strength of their own: the power is the damage itself.</summary>
    public bool IsOfThings { get; init; }

    /// <summary>For timelines that shoot.</summary>
    public MonsterBullet? Bullet { get; init; }

    public int BulletId => Id * 10;
}
