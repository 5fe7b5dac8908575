using System;
using System.Collections.Generic;
using System.Numerics;
using Engine;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>An enchant at work on one character.</summary>
public sealed class EnchantEntity
{
    readonly MasterEnchant model;
    readonly Character owner;
    readonly List<EnchantBehavior> behaviors = new(2);
    double effectTime;
    float strength;
    DateTime startTime;
    bool isShown;
    int shows;
    EffectTicket effect;

    internal EnchantEntity(MasterEnchant model, Character owner)
    {
        (this.model, this.owner, Remover) = (model, owner, new EnchantRemover(model));
        foreach (var effect in model.EnchantEffectOverrideInfos ?? [])
            if (EnchantEffectData.Read(effect.EnchantEffectId, effect.Param) is { } data)
                behaviors.Add(EnchantBehavior.Create(data, this));
    }

    public int Id => model.Id;

    public int Group => model.Group;

    public int Priority => model.Priority;

    public int Level => model.Level;

    /// <summary>0 for none.</summary>
    public int IconId => model.IconId;

    /// <summary>An ailment, not a help.</summary>
    public bool IsBad => EnchantUtils.IsBad(model);

    /// <summary>It comes from a meal.</summary>
    public bool IsFood => EnchantUtils.IsFood(model);

    /// <summary>No stronger one of its kind silences it.</summary>
    public bool IsEnabledEffect { get; internal set; } = true;

    public EnchantRemover Remover { get; }

    /// <summary>In seconds.</summary>
    public float RemainingTime => Remover.RemainingTime;

    /// <summary>The strength that its giver has chosen; 0 for its own.</summary>
    public int EffectValue => (int)strength;

    /// <summary>The character can't go where he wants to. That wears off after a victory, too, or he would never reach the exit.</summary>
    public bool IsStopping => model.ResistType
        is ResistType.Paralysis or ResistType.Freeze or ResistType.Sleep or ResistType.Bind or ResistType.Confuse or ResistType.Blind;

    /// <summary>The servers count its time, whatever stands still here: the bonus on ether.</summary>
    internal bool IsByServer => Id == PanelBattleEtherBonus.TargetEnchantId;

    internal IReadOnlyList<EnchantBehavior> Behaviors => behaviors;

    internal int MulColorPriority => model.MulColorPriority;

    internal Color MulColor => new Color32((byte)model.MulColorR, (byte)model.MulColorG, (byte)model.MulColorB);

    internal int AddColorPriority => model.AddColorPriority;

    internal Color AddColor => new Color32((byte)model.AddColorR, (byte)model.AddColorG, (byte)model.AddColorB);

    /// <summary>
    /// By the server's clock, which also goes on when the game doesn't. What has no end tells this moment: whatever laid it on the owner lays
    /// it on again.
    /// </summary>
    public DateTime GetExpires()
    {
        if (IsByServer && float.IsFinite(Remover.Duration))
            return startTime.AddSeconds(Remover.Duration);
        return TimeManager.I.UtcNow().AddSeconds(Remover.IsEndless ? 0 : RemainingTime);
    }

    internal Enchant ToRecord() => new() { Id = Id, Expires = GetExpires(), EffectValue = EffectValue };

    internal void OnAdd()
    {
        Restart();
        CreateEffect();
        owner.AddEnchantAction(Id);
        foreach (var behavior in behaviors)
            behavior.OnAdd(owner, effectTime);
    }

    internal void OnRemove()
    {
        foreach (var behavior in behaviors)
            behavior.OnRemove(owner);
        RemoveEffect();
        if (owner.IsOwnCharacter && LocalPlayer.Hud() is { } hud)
            hud.EtherBonus.OnRemoveEnchant(Id);
    }

    /// <summary>The time begins anew. What is paid with skill points lasts as long as there are any.</summary>
    internal void Restart()
    {
        Remover.Start();
        startTime = TimeManager.I.UtcNow();
        if (Remover.IsSpLack && owner is Human human && behaviors.Find(static b => b.Type == EnchantEffectType.Sp) is EnchantIntervalBehavior price)
            Remover.Duration = model.EffectiveTime + human.Sp / MathF.Abs(price.Strength / price.Span);
    }

    /// <summary>Goes on with the time that is left.</summary>
    internal void Resume(float remainingTime)
    {
        Remover.Start();
        Remover.Duration = remainingTime;
        startTime = TimeManager.I.UtcNow();
    }

    /// <summary>Takes the giver's strength, if it is more than before. Whatever changes it further comes afterwards, each time anew.</summary>
    internal void SetStrength(float value)
    {
        if (!IsBad)
            strength = MathF.Max(strength, value);
        foreach (var behavior in behaviors)
        {
            behavior.Restore();
            if (strength <= 0)
                continue;
            behavior.Modify(strength, false);
            if (EffectValue > 0)
                behavior.Overwrite(EffectValue);
        }
    }

    internal void Modify(float change, bool isShare)
    {
        foreach (var behavior in behaviors)
            behavior.Modify(change, isShare);
    }

    /// <summary>A frame in which the character plays. False when the enchant has ended.</summary>
    internal bool OnUpdateMainChara()
    {
        if (owner is Human && !EnchantUtils.HasJob(owner, model.TargetJobId))
            return false;
        if (!IsEtherBonusOn())
            return false;
        if (!Remover.IsDeckElapse && !EnchantUtils.IsUpdatableEnchant(owner))
            return true;
        if (Remover.IsSpLack && owner is Human spender && spender.Sp < 1)
            return false;
        if (IsEnabledEffect)
            foreach (var behavior in behaviors)
                behavior.OnUpdate(owner, effectTime);
        return Advance();
    }

    /// <summary>A frame in which the character waits in the party.</summary>
    internal bool OnUpdateDeckChara() => !Remover.IsDeckElapse || Advance();

    /// <summary>Shows the enchant on the body, for as long as it lasts.</summary>
    internal void CreateEffect()
    {
        if (model.EffectId == 0 || isShown)
            return;
        isShown = true;
        var show = ++shows;
        var root = owner.GetKeepTransform("Root");
        owner.PlayAssociatedEffect(model.EffectId, root == null ? owner.Transform : root, loaded =>
        {
            if (loaded == null)
                return;
            if (!isShown || show != shows)
            {
                loaded.Cleanup();
                return;
            }

            effect = new EffectTicket(loaded);
            loaded.SetDepend(true, false, true);
            loaded.LocalPosition = root == null ? Vector3.Zero : OffsetOf(root);
            loaded.IsLoop = true;
        });
    }

    internal void RemoveEffect()
    {
        isShown = false;
        if (effect.Effect.Alive() is { } playing)
            playing.Cleanup();
        effect = default;
    }

    bool Advance()
    {
        effectTime += Clock.Delta;
        return Remover.Advance();
    }

    /// <summary>The HUD counts down how long the ether gives more.</summary>
    bool IsEtherBonusOn() =>
        !owner.IsOwnCharacter || LocalPlayer.Hud() is not { } hud || hud.EtherBonus.OnUpdateTimeEnchant(Id, Remover.Duration, startTime);

    /// <summary>From the root of the body to its feet.</summary>
    Vector3 OffsetOf(Transform root) => owner is HumanBase human
        ? new Vector3(0, -((1 - human.PhysiqueBodyScale) * 0.5f + 1), -root.LocalPosition.Z)
        : -root.LocalPosition;
}
