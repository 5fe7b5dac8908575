using System;
using System.Collections;
using Engine;

namespace Yarv;

/// <summary>The entrance of dungeons that are always there. Who goes in for the first time may be told something before.</summary>
public sealed class LightInstanceDungeonObject : LightDungeonObject
{
    /// <summary>As the record counts the kinds of lists.</summary>
    static readonly DungeonType[] Kinds = [DungeonType.Normal, DungeonType.Daily, DungeonType.Tower, DungeonType.OasisCoop];

    DungeonType dungeonType;
    int firstTimeTalkId;
    int talkConditionQuestId;
    Routine? visit;

    protected override bool AvoidUnlockEffect => true;

    /// <summary>There is a talk, and the player does its quest, if it belongs to one.</summary>
    bool HasTalk => firstTimeTalkId != 0 && (talkConditionQuestId == 0 || GlobalDataManager.I.QuestManager.CheckRequiredQuest(talkConditionQuestId));

    /// <summary>Lets the player choose where to go. Ends when he is back in the field.</summary>
    /// <inheritdoc cref="DungeonEntrance.Open"/>
    public static Routine OpenDungeonDialog(DungeonType dungeonType, int dungeonGroupId, Action? onNothing = null) =>
        BattleSceneManager.I.RunOnStage(DungeonEntrance.Open(dungeonType, dungeonGroupId, onNothing));

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        var told = data.Read<LightInstanceDungeonObjectParams>();
        dungeonType = Kinds[System.Math.Clamp(told.List, 0, Kinds.Length - 1)];
        (firstTimeTalkId, talkConditionQuestId) = (told.Talk, told.TalkQuest);
    }

    protected override void OpenDungeons()
    {
        if (visit is null or { Ended: true })
            visit = BattleSceneManager.I.RunOnStage(Visit());
    }

    IEnumerator Visit()
    {
        if (HasTalk)
            using (BattleSceneManager.I.Panel.InputLocker.Hold(this))
                yield return TalkManager.I.TellOnce(firstTimeTalkId);
        yield return DungeonEntrance.Open(dungeonType, DungeonGroupId);
    }
}
