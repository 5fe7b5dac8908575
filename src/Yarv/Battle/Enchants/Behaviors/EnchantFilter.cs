namespace Yarv;

/// <summary>What an effect may be limited to.</summary>
enum EnchantFilter
{
    /// <summary>The one value, of several like ones, that the effect changes. All other filters let everything pass at 0.</summary>
    Kind,

    Skill,
    Element,
    Weapon,
    Gimmick,
    Distance,
    EnemyCategory,
    EventCategory,
}
