/*
 * Keeps the golem's four arm slots in step: for a slot, the arm mesh and colliders on the body,
 * the form of its hand, and the separate enemy that is the arm. Slots 0 and 1 are the lower pair,
 * 2 and 3 the upper pair, which counts as in use while AngryMode is on. SetUpChargeState draws the
 * arms onto the body and FinishChargeState sends them out again; both go through VisibleArms,
 * which treats filled and empty slots differently. DeathArmCheck and CheckArms empty the slots of
 * dying arms, and the mind is told when none is left.
 */
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;
using Yarv.MMO.Room.API;
using Yarv.WebAPI.Model;

namespace Yarv;

// The arms: on the body, which then shows them and is struck there, or out as enemies. An empty place shows a broken hand.
public sealed partial class Golem
{
    const int HandMaxNormal = 2;
    /// <summary>
    /// PartsBreakList and ArmSkins need at least this many entries, in the same slot order, because
    /// loops here index both up to slot 3 even outside AngryMode.
    /// </summary>
    const int HandMaxAngry = 4;

    /// <summary>Arms that haven't come yet have been looked for.</summary>
    bool isFirstCheck;

    /// <summary>The mind knows that there are no arms. It isn't told before the first has come.</summary>
    bool isBreakArmCheck = true;

    enum HandMode
    {
        Open,
        Close,
        Break,
        None,
    }

    int ArmsInUse => AngryMode ? HandMaxAngry : HandMaxNormal;

    public bool CheckLiveUnderTwinArms() => HasArm(0) && HasArm(1);

    public bool CheckLiveUpperTwinArms() => HasArm(2) && HasArm(3);

    /// <summary>No arm in use attacks just now.</summary>
    public bool GetArmStateCheck()
    {
        // With no arm in use the loop finds nothing, so the answer is true then as well.
        for (var slot = 0; slot < ArmsInUse; slot++)
            if (HasArm(slot) && PartsBreakList[slot].PartsObject!.CurrentStateType == CharacterStateType.SkillAttack)
                return false;
        return true;
    }

    /// <summary>Lets that arm attack that is nearest to its target.</summary>
    public void PartsAttack(int attackId)
    {
        MonsterPartsBase? nearest = null;
        // Starting from infinity lets the first arm with a target win; the strict comparison below
        // keeps the earlier slot on a tie.
        var best = float.PositiveInfinity;
        foreach (var arm in ArmsOut())
            if (CanAttack(arm) && arm.TargetController.TryGetTargetCharacter(out var target)
                && Vector2.Distance(arm.GetCenterPosition().AsVector2(), target.GetCenterPosition().AsVector2()) is var distance && distance < best)
                (nearest, best) = (arm, distance);
        if (nearest != null)
            nearest.PlayAttack(attackId);
    }

    /// <summary>An arm dies. While there is another, the golem staggers; the last one its mind hears of.</summary>
    public void DeathArmCheck(GolemArm arm)
    {
        // Counted before the slot is emptied, so an arm still in its place counts itself: 2 means
        // that one other remains, 1 that this was the last.
        if (ArmsOut().Count() < 2)
            TellMindOfDamage();
        else
            SetState(CharacterStateType.Damaged);
        foreach (var place in PartsBreakList)
            if (place.PartsObject == arm)
                place.PartsObject = null;
        // Must follow the emptying above: the slot is now drawn as a broken hand, with its
        // colliders off.
        SendArmsOut();
    }

    /// <summary>The golem waits for its death: its arms break off whatever they do.</summary>
    public void DeathPartsStateChange()
    {
        // Goes through all four slots, whatever the mode; an arm already dying is left alone so
        // that its state isn't set back.
        for (var slot = 0; slot < HandMaxAngry; slot++)
            if (PartsBreakList[slot].PartsObject.Alive() is { } arm && arm.CurrentStateType != CharacterStateType.Dying)
                arm.SetState(CharacterStateType.ReservationDeath);
    }

    /// <summary>Pulls all arms in, and can be struck there.</summary>
    public override void SetUpChargeState()
    {
        VisibleArm(true);
        VisibleUpArm(true);
        // Has to come after the two calls above, which turn off the colliders of empty slots. Here
        // the empty ones in use can be struck too.
        for (var slot = 0; slot < ArmsInUse; slot++)
            VisibleCollitionObject(PartsBreakList[slot].CollisionObject, true);
        // Inactive arms fail CanAttack, so PartsAttack picks none until FinishChargeState makes
        // them active again.
        SettingActiveAllHand(false);
    }

    public override void FinishChargeState()
    {
        SendArmsOut();
        SettingActiveAllHand(true);
    }

    protected override void SetUpPartsData(int slot, MonsterPartsBase part)
    {
        // The arm is already in its slot and a child of the place's object, so zero puts it
        // exactly there.
        part.Transform.LocalPosition = Vector3.Zero;
        if (AngryMode || !IsUpper(slot) && CurrentStateType != CharacterStateType.SkillAttack)
            VisibleResetArm(slot, !PartsBreakList[slot].IsVisible);
        else
            part.VisibleAction(false);
    }

    static bool IsUpper(int slot) => slot is HandMaxNormal or HandMaxNormal + 1;

    static IEnumerable<int> AllOf(GolemArmSkin skin) => [.. skin.Arm, .. skin.Open, .. skin.Close, .. skin.Break];

    static bool CanAttack(MonsterPartsBase arm) =>
        arm.Enabled && arm.IsActiveParts && arm.IsVisible && arm.CurrentStateType is not (CharacterStateType.SkillAttack or CharacterStateType.Dying);

    bool HasArm(int slot) => PartsBreakList[slot].PartsObject != null;

    /// <summary>The enemies that are arms in use.</summary>
    IEnumerable<MonsterPartsBase> ArmsOut() =>
        from place in PartsBreakList.Take(ArmsInUse)
        where place.PartsObject != null
        select place.PartsObject;

    void ShowArms(float duration)
    {
        foreach (var arm in ArmsOut())
            if (!arm.IsInvisible && !arm.IsVisible)
                arm.FadeIn(duration);
    }

    void CheckArms()
    {
        var hasArm = false;
        for (var slot = 0; slot < ArmsInUse; slot++)
        {
            var place = PartsBreakList[slot];
            if (place.PartsObject == null)
                continue;
            // Set before a dying arm is dropped, so the pass that drops the last arm still counts
            // it, and the loss is noticed on a later call.
            hasArm = true;
            if (place.PartsObject.IsDying)
                place.PartsObject = null;
        }

        // The flag makes the mind hear of a loss once, until another arm has been seen. If the
        // golem isn't idle the flag stays down, and a later call tries again.
        if (hasArm)
            isBreakArmCheck = false;
        else if (!isBreakArmCheck && IsOwn && CurrentStateType == CharacterStateType.Idle)
        {
            isBreakArmCheck = true;
            TellMindOfDamage();
        }
    }

    void ShowMissingArms()
    {
        isFirstCheck = true;
        // Looks at all four slots even outside AngryMode, so an empty upper slot is enough to draw
        // the lower arms onto the body.
        if (Enumerable.Range(0, HandMaxAngry).All(HasArm))
            return;
        VisibleArm(true);
        VisibleUpArm(true);
    }

    /// <summary>Also lets the golem itself be struck again.</summary>
    void SendArmsOut()
    {
        VisibleArm(false);
        VisibleUpArm(false);
        VisibleCollision(true);
    }

    void VisibleArm(bool isOnBody) => VisibleArms(0, isOnBody);

    void VisibleUpArm(bool isOnBody)
    {
        // Outside AngryMode the upper slots keep their look, colliders and IsVisible as they are.
        if (AngryMode)
            VisibleArms(HandMaxNormal, isOnBody);
    }

    void VisibleArms(int first, bool isOnBody)
    {
        // Handles one pair: first = 2 covers slots 2 and 3.
        for (var slot = first; slot < first + 2; slot++)
        {
            SetVisibleArmTexture(slot, isOnBody);
            PartsBreakList[slot].IsVisible = !isOnBody;
        }
    }

    void SetVisibleArmTexture(int slot, bool isOnBody)
    {
        var arm = PartsBreakList[slot].PartsObject;
        if (arm != null)
        {
            SetVisibleArm(slot, isOnBody);
            VisibleHandTexture(HandMode.Open, slot);
            arm.VisibleAction(!isOnBody);
            return;
        }

        // An empty slot looks the same whether arms are in or out: the arm stays on the body with
        // a broken hand and can't be struck.
        PartsVisibleChange(ArmSkins[slot].Arm, true);
        VisibleCollitionObject(PartsBreakList[slot].CollisionObject, false);
        VisibleHandTexture(HandMode.Break, slot);
    }

    /// <summary>
    /// Unlike VisibleArms, this leaves the place's IsVisible unchanged.
    /// </summary>
    void VisibleResetArm(int slot, bool isOut)
    {
        if (slot < HandMaxAngry)
        {
            SetVisibleArm(slot, !isOut);
            VisibleHandTexture(HandMode.Open, slot);
        }

        if (PartsBreakList[slot].PartsObject != null)
            PartsBreakList[slot].PartsObject!.VisibleAction(isOut);
    }

    void SetVisibleArm(int slot, bool isOnBody)
    {
        PartsVisibleChange(ArmSkins[slot].Arm, isOnBody);
        VisibleCollitionObject(PartsBreakList[slot].CollisionObject, isOnBody);
    }

    void VisibleHandTexture(HandMode mode, int slot)
    {
        // At most one form shows; None hides all three.
        PartsVisibleChange(ArmSkins[slot].Open, mode == HandMode.Open);
        PartsVisibleChange(ArmSkins[slot].Close, mode == HandMode.Close);
        PartsVisibleChange(ArmSkins[slot].Break, mode == HandMode.Break);
    }

    void HandCloseChange(bool isClosed)
    {
        // An empty slot keeps its broken hand, whatever isClosed says.
        for (var slot = 0; slot < HandMaxAngry; slot++)
            VisibleHandTexture(!HasArm(slot) ? HandMode.Break : isClosed ? HandMode.Close : HandMode.Open, slot);
    }

    void SetActiveHandFlg(int slot, bool isActive)
    {
        if (PartsBreakList[slot].PartsObject != null)
            PartsBreakList[slot].PartsObject!.IsActiveParts = isActive;
    }

    void SettingActiveAllHand(bool isActive)
    {
        for (var slot = 0; slot < HandMaxAngry; slot++)
            SetActiveHandFlg(slot, isActive);
    }

    void PopChildArm()
    {
        if (IsOwn)
            RespawnNpc.Send(SyncId);
    }

    /// <summary>Whoever sees that all are lost asks for new ones.</summary>
    void PopAllChildArm()
    {
        // Counts slots in use, so outside AngryMode an upper arm doesn't hold the request back.
        if (!ArmsOut().Any())
            RespawnNpc.Send(SyncId);
    }
}
