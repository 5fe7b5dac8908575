/*
 * Restores the party on touch and then blocks the objects of this type through one static time,
 * startUsableTime. LatedSetupData shows the state that fits this time, OnTouchEvent heals, moves
 * the time on and turns the placed objects off, and OnUpdate turns each on again when the time has
 * come. State changes go through SetUsable, so that colour, parts, countdown and minimap icon stay
 * in step. SetupSaveData has to run before LatedSetupData, because it clears isUsable.
 */
using System;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;
using HealType = Yarv.RecoveryObjectParams.HealType;

namespace Yarv;

/// <summary>Heals the party when the player walks into it and somebody needs it. Then all of its kind are dry for a while.</summary>
public sealed class RecoveryObject : PlacementObject, IUpdateMinimap
{
    const int TimerSize = 18;

    static readonly Color UnusableColor = new(0.5f, 0.5f, 0.5f);
    static DateTime startUsableTime;

    [Stored] public SpriteRenderer MainRenderer;

    /// <summary>Seen only while the object heals.</summary>
    [Stored] public SceneObject[] ActivateObjects = [];

    /// <summary>Where the time is shown.</summary>
    [Stored] public Transform TimerLocation;

    readonly RepopCountdown countdown = new(TimerSize, "で回復");
    HealType healType = HealType.AllHealSp;
    /// <summary>
    /// Null until LatedSetupData: neither a touch nor OnUpdate acts then, and the first SetUsable
    /// gets past its check for an unchanged value.
    /// </summary>
    bool? isUsable;

    /// <summary>None heals before that time.</summary>
    public static void SetStartUsableTime(DateTime time) => startUsableTime = time;

    public static bool IsUsable(DateTime now) => now >= startUsableTime;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        healType = data.Read<RecoveryObjectParams>().Heals;
        isUsable = null;
    }

    public override void LatedSetupData()
    {
        base.LatedSetupData();
        SetUsable(IsUsable(TimeManager.I.UtcNow()));
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        if (isUsable == false && IsUsable(TimeManager.I.UtcNow()))
            SetUsable(true);
    }

    public void UpdateMinimapIcon()
    {
        if (LocalPlayer.Hud() is not { } hud)
            return;
        if (isUsable == true)
            hud.MiniMap.CreateIcon(this);
        else
            hud.MiniMap.DeleteIcon(this);
    }

    public override void FinalForCache()
    {
        // Also cancels a label that is still loading, so it can't appear over an object that has
        // gone.
        countdown.Hide();
        base.FinalForCache();
    }

    protected override bool IsTouchEvent(Collider2D coll) =>
        base.IsTouchEvent(coll) && coll.OwnCharacter() != null && isUsable == true && !ScreenTransitionManager.I.IsOpendDefaultPanel;

    protected override void OnTouchEvent(Collider2D coll)
    {
        // When nobody needs help no pause begins, and the object stays usable.
        if (!TryHeal())
            return;
        // A missing entry gives a pause of 0: the objects go dry, and their next OnUpdate turns
        // them on again.
        var pause = MasterDataManager.I.MasterGeneralParamLists.GetFirst(GeneralParamsGroupId.RecoveryCoolTime)?.Val ?? 0;
        // Must come before the loop, since SetUsable(false) hands this time to the countdown.
        SetStartUsableTime(TimeManager.I.UtcNow().AddSeconds(pause));
        SendParamater();
        foreach (var placed in PlacementObjectManager.I.GetAllEvents().PlacementObjects)
            if (placed is RecoveryObject recovery && recovery != null)
                recovery.SetUsable(false);
    }

    protected override void OnDestroyed()
    {
        countdown.Release();
        base.OnDestroyed();
    }

    static bool NeedsHelp(Character character) =>
        IsFallen(character) || !character.IsFullOfHealth() || character.EnchantController?.HasBadEnchant() == true;

    static bool IsFallen(Character character) => character.IsDying || character.CurrentStateType == CharacterStateType.Dying;

    void SetUsable(bool value)
    {
        if (isUsable == value)
            return;
        isUsable = value;
        MainRenderer.Colour = value ? Color.White : UnusableColor;
        foreach (var part in ActivateObjects)
            part.Active = value;
        if (value)
            countdown.Hide();
        else
            countdown.Show(TimerLocation.Position, startUsableTime);
        UpdateMinimapIcon();
    }

    /// <summary>False, and nothing is healed, when everybody is well.</summary>
    bool TryHeal()
    {
        var party = UserManager.I.MyUser.Charas;
        // One member in need is enough; Heal then runs for the whole party.
        if (!party.Exists(NeedsHelp))
            return false;
        var hud = LocalPlayer.Hud();
        // The HUD is called before the healing and again after it; without a HUD the party is
        // healed all the same.
        if (hud != null)
            hud.SyncDeckMembersPrevHeal(true);
        foreach (var character in party)
            Heal(character);
        if (hud != null)
            hud.ShowDeckMembersHeal();
        return true;
    }

    void Heal(Character character)
    {
        // Only AllRecovery raises the fallen. They skip the steps below, so with AllHealHp they
        // stay down.
        if (IsFallen(character))
        {
            if (healType == HealType.AllRecovery)
                character.Revive(fullRecover: true);
            return;
        }

        if (healType is HealType.AllRecovery or HealType.AllHealHp)
            character.HealFully(this);
        // AllRecovery passes both tests and gives health and SP; AllHealHp passes only the one
        // above, AllHealSp only this one, and SP goes to a Human alone.
        if (healType is HealType.AllRecovery or HealType.AllHealSp && character is Human human)
            human.AddSp(human.MaxSp);
    }
}
