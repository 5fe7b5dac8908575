using System.Collections;
using Engine;

namespace Yarv;

/// <summary>Whoever walks in calls the waves. The room lets them come, and says when they are over.</summary>
public sealed class WaveEventObject : PlacementObject
{
    [Stored] public BoxCollider2D Area;

    public override bool IsToldAgain => HasChanged;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        var told = data.Read<WaveEventObjectParams>();
        (Area.Size, Area.Offset) = (told.Size, told.Offset);
    }

    public override void ChangeState(PlacementObjectState state, bool sendParams)
    {
        if (state == MyState || sendParams && !SendParamater(state))
            return;
        MyState = state;
        if (state == PlacementObjectState.Completed && UIManager.IsValid)
            UIManager.I.Run(TellEnd());     // it outlives the object
    }

    /// <summary>Who stands inside when play begins counts, too.</summary>
    protected override void OnUpdateToCharacter(Character target)
    {
        if (MyState == PlacementObjectState.Wait && target.IsOwnCharacter && !target.IsDead())
            ChangeState(PlacementObjectState.Active, true);
    }

    static IEnumerator TellEnd()
    {
        while (UIManager.I.IsWaveEventShown || UIManager.I.IsPlayingLogo)
            yield return null;
        EventManager.I.CheckAndPlayDungeonEvent(DungeonEventSetting.Trigger.KnockDownBoss, 0);
    }
}
