using System;
using System.Collections;
using System.Numerics;
using Engine;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// Something to be collected from. The player's character works on it until the room gives a reward. Once the room says that it is used up, it
/// is so for everybody, until it has grown back.
/// </summary>
public partial class CollectionObjectBase : PlacementObject
{
    [Stored] public CollectionType CollectionType = CollectionType.All;

    /// <summary>From the object to where balloons hang over it.</summary>
    [Stored] public Vector3 WeaponTypeBalloonOffset = new(0, 1.2f, 0);

    /// <summary>Seen only while something can be had.</summary>
    [Stored] public SceneObject[] ActivateInActiveObjects = [];

    /// <summary>Seen only while somebody of this player works on it.</summary>
    [Stored] public SceneObject[] ActivateInCollectingObjects = [];

    /// <summary>Shown when the player has taken the last; 0 for none.</summary>
    [Stored] public int OnCompletedAllEffectId;

    /// <summary>Shows a chest, which has a picture for closed and one for open.</summary>
    [Stored] public SpriteRenderer? MySpriteRenderer;

    readonly RepopCountdown countdown = new();
    Routine? regrowth;

    /// <summary>The group of what can be had.</summary>
    public int CollectionItemId { get; private set; }

    /// <summary>The quest that the object belongs to; 0 for none.</summary>
    public int QuestId { get; private set; }

    /// <summary>There is something to be had.</summary>
    public bool IsActiveState => MyState == PlacementObjectState.Active;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        var told = data.Read<CollectionObjectBaseParams>();
        (CollectionItemId, QuestId) = (told.Rewards, told.Quest);
        if (IsActiveState)
            OnStateActive();
        else
            DeactivateOnStateCompleted();
        if (OnCompletedAllEffectId > 0)
            EffectManager.I.PreInstantiateAsync(OnCompletedAllEffectId, 1);
    }

    public override void ChangeState(PlacementObjectState state, bool sendParams)
    {
        MyState = state;
        StopRegrowth();
        LeaveBalloon();
        if (state == PlacementObjectState.Active)
        {
            OnStateActive();
            return;
        }

        if (isReported)
            return;     // the character may yet get something; the work shows it at its end
        work?.Stop();
        ShowUsedUp();
    }

    /// <summary>Also learns when the object will have grown back.</summary>
    public override void ParseParameters(StatusGimmickApiParam param)
    {
        base.ParseParameters(param);
        if (regrowth is null && (PlacementObjectState)param.State != PlacementObjectState.Wait && param.Expires > TimeManager.I.UtcNow())
            regrowth = StageManager.I.Run(GrowBack(param.Expires));
    }

    public override Vector3 GetBalloonPosition() => Transform.Position + WeaponTypeBalloonOffset;

    public override void FinalForCache()
    {
        Leave();
        base.FinalForCache();
    }

    protected override void OnDestroyed()
    {
        Leave();
        countdown.Release();
        ReleaseSounds();
        base.OnDestroyed();
    }

    protected override void UpdateImage(PlacementObjectState state)
    {
    }

    /// <summary>Shows that there is something to be had.</summary>
    protected virtual void OnStateActive() => Show(ActivateInActiveObjects, true);

    /// <summary>Shows that there is nothing left.</summary>
    protected virtual void DeactivateOnStateCompleted()
    {
        Show(ActivateInActiveObjects, false);
        Show(ActivateInCollectingObjects, false);
    }

    /// <summary>The player has taken the last.</summary>
    protected virtual void OnCompleteAll()
    {
        if (OnCompletedAllEffectId > 0)
            EffectManager.I.Create(OnCompletedAllEffectId, Transform.Position);
    }

    protected void ShowChest(bool isOpen)
    {
        if (MySpriteRenderer != null)
            MySpriteRenderer!.Sprite = Sprites[isOpen ? 1 : 0];
    }

    /// <summary>What is emptied says so, whatever it was.</summary>
    protected void ShowEmptied()
    {
        if (OnCompletedAllEffectId == 0)
            EffectManager.I.Create(Effects.Appears, Transform.Position);
    }

    protected static void Show(SceneObject[] parts, bool isShown)
    {
        foreach (var part in parts)
            part.Active = isShown;
    }

    void ShowUsedUp()
    {
        if (hasCollected)
            OnCompleteAll();
        hasCollected = false;
        DeactivateOnStateCompleted();
    }

    void Leave()
    {
        StopRegrowth();
        work?.Stop();
        LeaveBalloon();
        (hasCollected, prevCollectPosition) = (false, null);
    }

    /// <summary>Goes by the room's clock, should the room be silent then.</summary>
    IEnumerator GrowBack(DateTime time)
    {
        countdown.Show(GetBalloonPosition(), time);
        while (TimeManager.I.UtcNow() < time)
            yield return Yielders.Get(1);
        ChangeState(PlacementObjectState.Active, false);
    }

    void StopRegrowth()
    {
        regrowth?.Stop();
        regrowth = null;
        countdown.Hide();
    }
}
