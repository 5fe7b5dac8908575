/*
 * A bare target for tests of damage: it counts the flashes and notes its death instead of playing
 * them, and its frame does nothing but call OnUpdate.
 */
using Yarv;

/// <summary>Something with hit points and nothing else.</summary>
sealed class TestObject : BaseObject
{
    public int Flashes { get; private set; }

    public bool Died { get; private set; }

    public static TestObject Create(int hp, int maxHp)
    {
        var target = new SceneObject("target").Add<TestObject>();
        // Set before the hit points.
        target.IsInvisibleDamageEffect = true;
        (target.MaxHp, target.Hp) = (maxHp, hp);
        return target;
    }

    public override void PlayDamageFlash(Color col) => Flashes++;

    public override void Death() => Died = true;

    protected override void OnFrame() => OnUpdate();
}
