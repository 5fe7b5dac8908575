/*
 * Dresses one capsule for a prize and plays its charge, its burst and its shower of coins and
 * medals. Setup comes first: it keeps the two amounts for EmitCoins and switches on one body. The
 * charge and open steps find that body again by its active flag and set a trigger on it, so no
 * index is stored. Effects, particles and Root are optional, and a missing effect or particle
 * system is passed over.
 */
using System;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A capsule that charges, bursts, and throws out coins and medals. It has a body for each rarity, of which one is seen.</summary>
public sealed class DevelopingCapsule : BehaviourBase
{
    const int MostThrown = 10;
    const int EventBody = 3;

    static readonly int Charge = Crc32.Of("Charge");
    static readonly int Open = Crc32.Of("Open");

    /// <summary>Turns the capsule; the first body if there is none.</summary>
    [Stored] public Transform? Root;

    /// <summary>The bodies.</summary>
    [Stored] public Animator[] Animators = [];

    /// <summary>What the capsule's picture is put on.</summary>
    [Stored] public Renderer[] Renderers = [];

    [Stored] public SceneObject? ChargeEffect;
    [Stored] public SceneObject? HaloEffect;
    [Stored] public SceneObject? OpenEffect;
    [Stored] public ParticleSystem? CoinParticle;
    [Stored] public ParticleSystem? EventItemParticle;

    int coinAmount;
    int eventItemAmount;

    /// <summary>
    /// Without a Root there must be at least one body, since the first is then taken.
    /// </summary>
    public Transform CapsuleRoot => Root != null ? Root! : Animators[0].Transform;

    /// <summary>The body that is seen; null without one.</summary>
    public Animator? TargetAnimator => Array.Find(Animators, static body => body.Object.Active);

    /// <summary>
    /// Caps each amount at MostThrown: 25 coins and 3 medals are kept as 10 and 3.
    /// </summary>
    public void Setup(int coreId, CoreRare rarity, Texture? texture, int coins, int eventItems)
    {
        (coinAmount, eventItemAmount) = (System.Math.Min(coins, MostThrown), System.Math.Min(eventItems, MostThrown));
        var look = new PropertyBlock();
        if (texture != null)
            look.Set(GraphicsManager.I.PropertyID.MainTex, texture!);
        // Without a texture the renderers still get a block, only an empty one.
        foreach (var renderer in Renderers)
            renderer.SetBlock(look);
        var isEvent = DevelopingExtensions.IsEventCore(MasterDataManager.I.MasterCores.Get(coreId), rarity);
        // An event core takes body 3 whatever its rarity; otherwise the rarity's number is the
        // index. If the index fits no body, all are switched off and Trigger does nothing.
        var body = isEvent ? EventBody : (int)rarity;
        for (var i = 0; i < Animators.Length; i++)
            Animators[i].Object.Active = i == body;
    }

    public void PlayChargeEffect()
    {
        Show(ChargeEffect, true);
        Show(HaloEffect, true);
        Trigger(Charge);
        // Only the charge effect ends by itself; the halo stays until PlayOpenEffect.
        After(1, () => Show(ChargeEffect, false), realTime: true);
    }

    public void PlayOpenEffect()
    {
        Show(OpenEffect, true);
        Show(HaloEffect, false);
        Trigger(Open);
    }

    public void EmitCoins()
    {
        Emit(CoinParticle, coinAmount);
        Emit(EventItemParticle, eventItemAmount);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Show(ChargeEffect, false);
        Show(OpenEffect, false);
        Show(HaloEffect, false);
    }

    static void Show(SceneObject? effect, bool isShown)
    {
        if (effect != null)
            effect.Active = isShown;
    }

    void Trigger(int trigger)
    {
        if (TargetAnimator.Alive() is { } body)
            body.Set(trigger, true);
    }

    void Emit(ParticleSystem? particles, int amount)
    {
        if (particles == null || amount == 0)
            return;
        // Moved to the capsule before emitting, so that the burst starts where the capsule stands
        // now.
        particles.Transform.Position = Transform.Position;
        particles.Emit(amount);
    }
}
