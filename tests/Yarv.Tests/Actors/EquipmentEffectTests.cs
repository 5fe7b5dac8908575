/*
 * Tests the effects that an equipped hat gives its wearer, and how long effects live. The
 * constructor ships two effect templates, dresses a character and waits until the glow exists,
 * because effects arrive some frames after they are asked for. The tests then drive the controller
 * and count the active effects under the effect manager. A glow that is off still exists and
 * merely emits nothing, while sparks come and go as whole effects.
 */
using System.Collections.Generic;
using System.Linq;
using Dravik;
using Yarv;
using Yarv.Tests;
using Yarv.WebAPI.Model;

/// <summary>A hat that glows while its wearer runs, and sparks for a second when it is hit.</summary>
public sealed class EquipmentEffectTests : PanelTest
{
    const int Glow = 71, Sparks = 72;

    static readonly MasterEquipment Hat = new()
    {
        Id = 5,
        EquipEffectId = Glow, EquipEffectType = (int)EquipmentEffectTypeFlag.Running,
        EquipEffectId2 = Sparks, EquipEffectType2 = (int)EquipmentEffectTypeFlag.OnDamaged,
    };

    readonly EquipmentEffectController effects = new();
    readonly TestCharacter character;

    public EquipmentEffectTests()
    {
        CharacterManager.CreateObject();
        ParameterEffectManager.CreateObject();
        EffectManager.CreateObject();
        Ship(Glow);
        Ship(Sparks);
        character = TestCharacter.Create();
        _ = new SceneObject("j_head", character.Transform);
        effects.Setup(character, null, Hat, null);
        Until(() => Playing(Glow).Any());
        Frames(2);
    }

    [Fact]
    public void A_hat_glows_only_while_its_wearer_runs()
    {
        Assert.False(Glows());
        effects.SetActiveRunning(true);
        Assert.True(Glows());
        effects.SetEnabled(false);
        Assert.False(Glows());
        // The controller remembers that the wearer runs, so enabling it is enough to bring the
        // glow back.
        effects.SetEnabled(true);
        Assert.True(Glows());
        effects.SetActiveRunning(false);
        Assert.False(Glows());

        // Setting up the same hat again must not leave two glows, and setting up without a hat
        // takes the glow away.
        effects.Setup(character, null, Hat, null);
        Assert.Single(Playing(Glow));
        effects.Setup(character, null, null, null);
        Assert.Empty(Playing(Glow));
    }

    [Fact]
    public void What_burns_behind_a_character_outlasts_its_run_and_goes_with_the_next()
    {
        EffectManager.I.Create(Sparks, character.Transform, effect => character.BackgroundEffect = effect);
        Until(() => character.BackgroundEffect != null);
        // Longer than the template's time of 1, after which sparks would normally be gone; as a
        // background effect they stay until the property is given another value.
        Pass(1.5);
        Assert.Single(Playing(Sparks));
        character.BackgroundEffect = null;
        Assert.Empty(Playing(Sparks));
    }

    /// <summary>The field, and whoever splashes about in it, goes a moment later.</summary>
    [Fact]
    public void At_a_restart_no_effect_is_made_without_its_template()
    {
        // The templates go with the cache, so Create has nothing to copy and must not call back.
        AssetManager.ClearMemoryCache();
        EffectManager.I.Create(Glow, static _ => Assert.Fail("There is none."));
    }

    [Fact]
    public void A_hat_sparks_once_at_a_time()
    {
        // The sparks may not be loaded at the first blow, so the blows are repeated until some
        // appear. Two in each round make sure that a second blow adds no second effect.
        Until(() =>
        {
            effects.OnDamaged();
            effects.OnDamaged();
            return Playing(Sparks).Any();
        });
        Assert.Single(Playing(Sparks));
        // Past the sparks' time of 1, so they have ended and the next blow may start new ones.
        Pass(1.5);
        Assert.Empty(Playing(Sparks));
        effects.OnDamaged();
        Assert.Single(Playing(Sparks));
    }

    [Fact]
    public void On_screens_the_glow_is_drawn_with_its_wearer()
    {
        var renderer = Playing(Glow).Single().Get<SpriteRenderer>()!;
        var before = (renderer.Object.Layer, renderer.SortingLayerId, renderer.Order);
        effects.SetUILayer(true);
        effects.SetSortingOrder(20);
        // The given order is added to the renderer's own: the glow keeps its place relative to the
        // wearer, at 20 plus its former order.
        Assert.Equal((LayerID.UI, SortingLayerID.UI, 20 + before.Order), (renderer.Object.Layer, renderer.SortingLayerId, renderer.Order));
        // Cleanup has to put back layer, sorting layer and order, or the next user of the effect
        // would inherit those of the screen.
        effects.Cleanup();
        Assert.Equal(before, (renderer.Object.Layer, renderer.SortingLayerId, renderer.Order));
    }

    static void Ship(int id)
    {
        var template = SceneObject.Template("effect");
        // A time of 1 is what the waits of 1.5 in the tests are measured against.
        template.Add<EffectController>().Time = 1;
        template.Add<SpriteRenderer>();
        template.Add<ParticleSystem>();
        ShippedBundles.Add(AssetPath.Effect.Of(id), template);
    }

    /// <summary>
    /// Counts active effects alone, so one that has ended but is still kept under the manager is
    /// left out.
    /// </summary>
    static List<EffectController> Playing(int id)
    {
        var all = new List<EffectController>();
        EffectManager.I.GetAll(Scope.Children, all, activeOnly: true);
        return all.FindAll(effect => effect.EffectId == id);
    }

    /// <summary>
    /// Reads the emission and not the presence of the effect; Single fails if there is no glow or
    /// more than one.
    /// </summary>
    static bool Glows() => Playing(Glow).Single().Get<ParticleSystem>()!.Emission;
}
