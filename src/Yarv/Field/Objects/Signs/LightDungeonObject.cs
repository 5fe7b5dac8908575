using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>The entrance of a group of dungeons. Who comes to an open one says so.</summary>
public abstract class LightDungeonObject : LightingSchoolMoveObject
{
    /// <summary>What is said there doesn't hide the sign.</summary>
    static readonly Vector3 BalloonLift = new(0, 2, 0);

    public int DungeonGroupId { get; private set; }

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        DungeonGroupId = data.Read<LightDungeonObjectParams>().Group;
    }

    public override Vector3 GetBalloonPosition() => base.GetBalloonPosition() + BalloonLift;

    protected override void OnTouchEvent(Collider2D coll)
    {
        base.OnTouchEvent(coll);
        IsOpen = DungeonScheduler.I.IsOpen(DungeonGroupId);
        if (IsOpen && coll.Get<Character>() is { } character)
            character.PlayOneShotVoice(CharacterVoiceUtils.voiceIdFindDungeon);
    }

    public override void Enter()
    {
        if (CommonEventAction.IsPlayingEventOrTalk())
            return;
        IsOpen = DungeonScheduler.I.IsOpen(DungeonGroupId);
        if (IsOpen)
            OpenDungeons();
        else
            TellClosed();       // it has closed while the player stood here
    }

    protected abstract void OpenDungeons();
}
