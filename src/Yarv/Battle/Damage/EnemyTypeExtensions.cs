using Yarv.WebAPI.Model;

namespace Yarv;

public static class EnemyTypeExtensions
{
    public static bool IsBoss(this EnemyType type) => type is EnemyType.MidBoss or EnemyType.Boss;

    public static bool IsRushBoss(this EnemyType type) => type is EnemyType.MidBoss or EnemyType.FieldBoss;

    /// <summary>Any boss, of dungeons and of the open field.</summary>
    public static bool IsBossType(this EnemyType type) => type.IsBoss() || type == EnemyType.FieldBoss;

    /// <summary>A limb that fights beside its body.</summary>
    public static bool IsParts(this EnemyType type) =>
        type is EnemyType.PartsCutting or EnemyType.PartsBlow or EnemyType.PartsPiercing or EnemyType.Parts;
}
