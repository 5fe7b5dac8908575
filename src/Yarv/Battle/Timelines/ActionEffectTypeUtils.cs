/*
 * Tests single flags of an effect's type; Always, being 0, passes neither test.
 */
namespace Yarv;

public static class ActionEffectTypeUtils
{
    public static bool IsHighQuality(this ActionEffectType type) => (type & ActionEffectType.OnlyHighQuality) != 0;

    public static bool IsMyself(this ActionEffectType type) => (type & ActionEffectType.OnlyMyself) != 0;
}
