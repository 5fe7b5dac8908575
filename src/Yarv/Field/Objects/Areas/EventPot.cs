/*
 * Breaks when the local player strikes it or rolls against it, gives its content to the local
 * player's character, and mends itself later. Breaking and mending both go through ChangeState,
 * which shows or hides the pot, restarts the timer and, if asked, sends the state on.
 * SetupSaveData clears isPlaced and LatedSetupData sets it, so a state that arrives between the
 * two changes only the look and gives nothing. OnUpdate closes the circle by making a broken pot
 * Active again.
 */
using System;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// A pot that the player breaks, with a blow or a roll. What is in it comes to everybody in the field. It is whole again some time after
/// the player has gone away.
/// </summary>
public sealed class EventPot : PlacementObject
{
    const int PoisonEnchant = 1;
    const int Surely = 100;

    /// <summary>In seconds.</summary>
    [Stored] public float RestorationTime = 30;

    /// <summary>0 for none.</summary>
    [Stored] public int BreakEffectId;

    [Stored] public string BreakSEName = "";

    PotEventType content = PotEventType.Heal;
    int amount;
    /// <summary>
    /// Null until the first frame has loaded it, so its users have to allow for that.
    /// </summary>
    ISoundSource? sound;

    /// <summary>From now on a pot that breaks does so before the player's eyes.</summary>
    bool isPlaced;

    public enum PotEventType
    {
        None = 0,
        Heal = 1,
        SpHeal = 2,
        Damage = 3,
        Poison = 4,

        /// <summary>A share of all hit points, in percent.</summary>
        PerHeal = 5,
    }

    /// <summary>
    /// Two more than the base, for Content and Amount.
    /// </summary>
    public override int IntParamNum => base.IntParamNum + 2;

    /// <summary>Seconds that the player has been away from the broken pot.</summary>
    public float TimeCount { get; private set; }

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        var told = data.Read<EventPotParams>();
        (content, amount) = ((PotEventType)told.Content, told.Amount);
        (TimeCount, isPlaced) = (0, false);
        // The state may already be Completed here, and then the pot has to start hidden and
        // without colliders.
        SetComponentEnable(MyState != PlacementObjectState.Completed);
    }

    public override void LatedSetupData()
    {
        base.LatedSetupData();
        isPlaced = true;
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        // Time counts only while the pot is broken and the player is away. Coming back halts the
        // count but doesn't clear it: with 30 seconds to wait, 12 away, a visit and 18 more away
        // mend the pot.
        if (MyState != PlacementObjectState.Completed || IsOverlapValidateRect)
            return;
        TimeCount += (float)Clock.Delta;
        if (TimeCount >= RestorationTime)
            ChangeState(PlacementObjectState.Active, true);
    }

    public override void ChangeState(PlacementObjectState state, bool sendParams)
    {
        // A second hit on a broken pot ends here, so the content is given once for each breaking.
        if (state == MyState)
            return;
        // Written before the effects and the content, so that a call that comes back in meanwhile
        // finds the new state and returns.
        MyState = state;
        TimeCount = 0;
        var isBroken = state == PlacementObjectState.Completed;
        SetComponentEnable(!isBroken);
        if (isBroken && isPlaced)
        {
            ShowBreaking();
            BreakAction();
        }

        if (sendParams)
            SendParamater();
    }

    /// <summary>Only the player's own blows count, and each breaks it.</summary>
    public override bool Damage(DamageData damage)
    {
        // False tells the caller that the blow didn't count, as with damage that has no attacker.
        if (damage.Attacker == null || !damage.Attacker.IsOwnCharacter)
            return false;
        Death();
        return true;
    }

    public override void Death() => ChangeState(PlacementObjectState.Completed, true);

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        if (BreakEffectId != 0)
            EffectManager.I.PreInstantiateAsync(BreakEffectId, 1);
        sound = LoadSound(BreakSEName);
        OutlineController = new PlacementObjectOutlineController(this, 2);
    }

    protected override void OnDestroyed()
    {
        // Mirrors the preloading in OnFirstFrame; the manager may be gone already when the scene
        // is torn down.
        if (BreakEffectId != 0 && EffectManager.IsValid)
            EffectManager.I.DestroyAtCacheFromId(BreakEffectId);
        sound?.Release();
        base.OnDestroyed();
    }

    protected override bool IsTouchEvent(Collider2D coll) => coll.OwnCharacter() is { CurrentStateType: CharacterStateType.Roll };

    /// <summary>
    /// Catches a player who walked up to the pot and began to roll only while touching it. After a
    /// roll that broke it on entry, ChangeState ignores this second call.
    /// </summary>
    protected override bool IsExitEvent(Collider2D coll) => IsTouchEvent(coll);

    protected override void OnTouchEvent(Collider2D coll) => Death();

    protected override void OnExitEvent(Collider2D coll) => Death();

    void SetComponentEnable(bool enable)
    {
        foreach (var renderer in MySpriteRenderers)
            renderer.Enabled = enable;
        SetEnabledColliders(enable);
    }

    void ShowBreaking()
    {
        if (BreakEffectId != 0)
            EffectManager.I.Create(BreakEffectId, this);
        sound?.Play();
    }

    /// <summary>Who still loads the field gets nothing of it: he isn't there yet.</summary>
    void BreakAction()
    {
        if (!BattleSceneManager.IsInPlay || LocalPlayer.MainChara() is not { } target || LocalPlayer.Hud() is not { } hud)
            return;
        // None has no case: such a pot breaks and gives nothing.
        switch (content)
        {
            case PotEventType.Heal:
                Fly(Effects.HealTrail, () => Heal(target, amount));
                break;
            case PotEventType.PerHeal:
                // Worked out when the pot breaks, not when the trail arrives: an amount of 30 with
                // 1234 hit points at most gives 370.2, rounded to 370.
                var points = (int)MathF.Round(amount * 0.01f * target.MaxHp);
                Fly(Effects.HealTrail, () => Heal(target, points));
                break;
            case PotEventType.SpHeal:
                Fly(Effects.SpHealTrail, () => HealSp(target));
                break;
            case PotEventType.Damage:
                target.Damage(CreateDamage(target));
                break;
            case PotEventType.Poison:
                // Carries the same amount as plain damage, with the poison added on top.
                var poison = CreateDamage(target);
                (poison.Effect, poison.EffectValue, poison.Enchant.Id) = (EffectType.Poison, Surely, PoisonEnchant);
                target.Damage(poison);
                break;
        }

        void Fly(int effect, Action onArrival) =>
            hud.CatchEffectItem(effect, GetCenterPosition(), target, CatchEffectItem.EffectMoveType.EventPot, () =>
            {
                // The trail takes time, and the character may have died or vanished before it
                // arrives.
                if (target != null && !target.IsDead())
                    onArrival();
            });
    }

    void Heal(Character target, int points) =>
        target.Heal(new HealData(points, this, true) { AttackCollisionPosition = target.GetCenterPosition() });

    void HealSp(Character target)
    {
        // Only a Human has SP to fill; for others the trail ends without effect.
        if (target is not Human human)
            return;
        human.AddSp(amount);
        EffectManager.I.Create(Effects.SpHealed, target);
    }

    DamageData CreateDamage(Character target) => new(amount, this, false, false, ElementType.None, 0)
    {
        HitEffect = Effects.StepDust, AttackCollisionPosition = target.GetCenterPosition(),
    };
}
