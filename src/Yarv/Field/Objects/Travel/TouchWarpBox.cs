using Engine;
using Yarv.MMO;
using Yarv.Proto.Game2room;

namespace Yarv;

/// <summary>
/// Leads to another field, or to a stop. The box only tells the room that it was touched: the room knows where it leads, and moves the
/// player.
/// </summary>
public sealed class TouchWarpBox : PlacementObject
{
    /// <summary>Seconds after which a touch that the room hasn't answered is forgotten.</summary>
    const float AnswerTime = 6;

    Animator? myAnimator;
    BattleSceneManager.BeforeWarpType warpType;
    float openTime;

    /// <summary>The room knows of the player's touch.</summary>
    bool IsOpen => openTime > 0;

    static bool IsPlaying => MmoManager.I.CurrentRoomType == RoomType.Dungeon
        ? GlobalDataManager.I.DungeonManager.IsStartDungeon
        : BattleSceneManager.IsInPlay;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        warpType = (BattleSceneManager.BeforeWarpType)data.Read<TouchWarpBoxParams>().Leaving;
        Shut();
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        if (!IsOpen)
            return;
        openTime -= (float)Clock.Delta;
        if (!IsOpen)
            Shut();
    }

    public override void FinalForCache()
    {
        base.FinalForCache();
        Shut();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        myAnimator = Get<Animator>();
    }

    /// <summary>Whoever stands in it when play begins is taken along, too.</summary>
    protected override void OnUpdateToCharacter(Character target)
    {
        if (IsOpen || !target.IsOwnCharacter || target.IsDead() || !IsPlaying
            || UserManager.I.MyUser.IsEvent || !MmoManager.IsSendable(MmoManager.I.MainRoom))
            return;
        BattleSceneManager.I.BeforeWarp = warpType;
        if (!SendParamater())
            return;
        openTime = AnswerTime;
        Show(true);
    }

    void Shut()
    {
        openTime = 0;
        Show(false);
    }

    void Show(bool isOpen)
    {
        if (myAnimator != null)
            myAnimator.Set(AnimationID.IsActive, isOpen);
    }
}
