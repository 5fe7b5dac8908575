/*
 * Sends a flier from a pool to a character and follows the effect that travels with it. The effect
 * is stored with a time of only 0.1 seconds, so it lasts the way only if the flier keeps it alive.
 * The flight is made twice with the same pool, to catch anything that a reused object carries over
 * from its last use.
 */
using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Yarv;
using Yarv.Tests;

/// <summary>A pot's blessing finds its way to whoever stands twelve units away. Its effect alone would end long before.</summary>
public sealed class CatchEffectItemTests : PanelTest
{
    const int Blessing = 73;

    readonly SceneObject template = SceneObject.Template("flier");
    readonly CachedObjectPool<CatchEffectItem> pool = new(1, 8);
    readonly TestCharacter target;

    public CatchEffectItemTests()
    {
        CharacterManager.CreateObject();
        EffectManager.CreateObject();
        template.Add<CatchEffectItem>();
        var effect = SceneObject.Template("effect");
        effect.Add<EffectController>().Time = 0.1f;
        effect.Add<ParticleSystem>();
        ShippedBundles.Add(AssetPath.Effect.Of(Blessing), effect);
        target = TestCharacter.Create();
        target.Transform.Position = new Vector3(12, 0, 0);
    }

    [Fact]
    public void Its_effect_goes_all_the_way_with_it_and_looks_the_same_each_time()
    {
        // The effect has to be loaded before the first flight asks for it.
        Until(EffectManager.I.BulkLoadRequest([Blessing]));
        for (var flight = 0; flight < 2; flight++)
        {
            var hasArrived = false;
            var flier = CacheableObject.InstantiateOrDequeue<CatchEffectItem>(pool, template, null)!;
            flier.SetupCatch(Blessing, target, CatchEffectItem.EffectMoveType.EventPot, () => hasArrived = true);
            // Half of the twelve units, where the effect must still be playing close to the flier.
            Until(() => flier.Transform.Position.X > 6);
            var effect = Assert.Single(Playing());
            Assert.True(Vector3.Distance(flier.Transform.Position, effect.Transform.Position) < 1);
            Assert.Equal(Color.White, effect.Get<ParticleSystem>()!.Colour);
            // Leaves a stain on purpose: if the effect is used again without being reset, the
            // second flight finds it red and not white.
            effect.Get<ParticleSystem>()!.Colour = new Color(1, 0, 0);
            Until(() => hasArrived);
            Assert.Empty(Playing());
        }
    }

    static List<EffectController> Playing()
    {
        var all = new List<EffectController>();
        EffectManager.I.GetAll(Scope.Children, all, activeOnly: true);
        return all;
    }
}
