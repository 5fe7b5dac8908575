/*
 * Offers fishing to the player's own character while it stands in the area. OnUpdateToCharacter
 * opens the balloon through IsOffered and, on the fishing trigger, puts this area into
 * Human.FishingArea, where the cast finds its direction and where to report the catch.
 * targetCharacter and balloon hold the open offer and are set and cleared together; Withdraw
 * undoes it when the character leaves, the state changes from active, or the area is cached or
 * destroyed.
 */
using System;
using System.Linq;
using Engine;
using Yarv.MMO;
using Yarv.MMO.Room.API;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A place at the water where the player's character can cast its line.</summary>
public sealed class FishingArea : PlacementObject
{
    float easyRate = 0.7f;
    float normalRate = 0.2f;
    Character? targetCharacter;
    ActionBalloon? balloon;

    /// <summary>What can be caught, by quest; 0 stands for any.</summary>
    public FishingReward[] RewardDatas { get; private set; } = [default];

    /// <summary>The water lies to the left.</summary>
    public bool IsLeftFishing { get; private set; }

    /// <summary>Of all fish, the share that is easy to land.</summary>
    public float EasyNormalBorder => easyRate;

    /// <summary>The share that isn't hard.</summary>
    public float NormalHardBorder => easyRate + normalRate;

    public override int BoolParamNum => base.BoolParamNum + 1;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        var told = data.Read<FishingAreaParams>();
        IsLeftFishing = told.IsLeft;
        // Capped at 1 first, since the Clamp below throws if its upper limit is under 0.
        easyRate = MathF.Min(told.EasyBorder, 1);
        // The data holds borders, the field a share: borders 0.6 and 0.9 give 0.3, and a normal
        // border below the easy one gives 0.
        normalRate = System.Math.Clamp(told.NormalBorder - easyRate, 0, 1 - easyRate);
        // Without rows there is still one, all zeros, so RewardDatas is never empty.
        RewardDatas = told.Catches is [] ? [default] : [.. told.Catches.Select(static row => new FishingReward(row.Quest, row.Easy, row.Normal, row.Hard))];
        if (GlobalDataManager.IsValid)
            GlobalDataManager.I.QuestManager.OnInitFishingArea(this, RewardDatas.SelectMany(static row => row.Groups));
    }

    public override void ChangeState(PlacementObjectState state, bool sendParams)
    {
        base.ChangeState(state, sendParams);
        if (state != PlacementObjectState.Active)
            Withdraw();
        if (sendParams)
            SendParamater();
    }

    /// <summary>Tells the room what was caught, which is no state of the area.</summary>
    public void SendParamater(Fish.Difficulty caught)
    {
        // Reports only for a synchronised area, and only while the player is in the main map.
        if (IsSync && MmoManager.IsValid && MmoManager.I.IsEnterMapMain)
            StatusGimmick.Report(FieldId, SyncId, (int)caught);
    }

    public override void FinalForCache()
    {
        Withdraw();
        base.FinalForCache();
    }

    protected override bool IsTouchEvent(Collider2D coll) => base.IsTouchEvent(coll) && coll.OwnCharacter() != null;

    protected override bool IsExitEvent(Collider2D coll) => base.IsExitEvent(coll) && coll.OwnCharacter() != null;

    protected override void OnExitEvent(Collider2D coll) => Withdraw();

    /// <summary>Events and changes of the character take the offer away. It comes back after them.</summary>
    protected override void OnUpdateToCharacter(Character target)
    {
        // During fishing the offer stays as it is, so the running cast keeps its area.
        if (!target.IsMainCharacter || target is not Human human || human.CurrentStateType == CharacterStateType.Fishing)
            return;
        // After a change of character the former one must lose its fishing flag before the new one
        // gets the offer.
        if (targetCharacter != null && targetCharacter != target)
            Withdraw();
        // IsOffered must be asked first, because it also opens the balloon; behind the trigger
        // check, the offer would show only after the press.
        if (IsOffered(target) && target.StateParam.Trigger.Fishing && target.CurrentStateType == CharacterStateType.Idle)
            human.FishingArea = this;
    }

    protected override void OnDestroyed()
    {
        Withdraw();
        base.OnDestroyed();
    }

    bool IsOffered(Character character)
    {
        if (MyState != PlacementObjectState.Active || character.IsDead()
            || LocalPlayer.User() is not { IsEvent: false, IsChangingChara: false } user || user.ActionBalloon == null)
            return false;
        // An open balloon counts as this area's if the area has opened it before; otherwise
        // something else is using it and it is left alone.
        if (user.ActionBalloon.IsOpen())
            return balloon != null;
        (targetCharacter, balloon) = (character, user.ActionBalloon);
        character.StateParam.IsFishing = true;
        balloon.Open(ActionBalloonType.Fishing);
        return true;
    }

    /// <summary>
    /// May run repeatedly: once the fields are null, it does nothing.
    /// </summary>
    void Withdraw()
    {
        if (targetCharacter != null)
        {
            targetCharacter.StateParam.IsFishing = false;
            // Another area may have taken the character meanwhile, and its claim must stay.
            if (targetCharacter is Human human && human.FishingArea == this)
                human.FishingArea = null;
        }

        if (balloon != null)
            balloon.Close(ActionBalloonType.Fishing);
        (targetCharacter, balloon) = (null, null);
    }

    /// <summary>The groups from which the room draws, by what was caught.</summary>
    public readonly record struct FishingReward(int QuestId, int EasyRewardGroupId, int NormalRewardGroupId, int HardRewardGroupId)
    {
        internal (int QuestId, int RewardGroupId)[] Groups =>
            [(QuestId, EasyRewardGroupId), (QuestId, NormalRewardGroupId), (QuestId, HardRewardGroupId)];
    }
}
