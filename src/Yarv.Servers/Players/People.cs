using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>Who is there for the player, what they want of him, and what they say.</summary>
sealed class People(Player player)
{
    /// <summary>How often the player has heard each person since the servers were started.</summary>
    readonly Dictionary<int, int> talks = [];

    /// <summary>The latest quest of whose end each person has told.</summary>
    readonly Dictionary<int, int> news = [];

    WorldData World => player.Game.World;

    /// <summary>What is still to be done in the quests under way.</summary>
    IEnumerable<TargetParam> Wanted => player.Quests.Open.Where(player.Quests.IsTaken)
        .SelectMany(quest => quest.TargetParams.Zip(player.Quests.LeftOf(quest)))
        .Where(static target => target.Second > 0).Select(static target => target.First);

    public List<NpcPopup> All => [.. World.Npcs.Keys.Select(SignOf)];

    public NpcPopup SignOf(int npcId) => new() { NpcId = npcId, PopupState = IsPresent(npcId) ? WishOf(npcId) : PopupState.None };

    /// <summary>How many quests the boards have that the player could take.</summary>
    public List<BoardPopup> Boards(IEnumerable<int> boardIds)
    {
        var free = player.Quests.Open.Where(quest => !player.Quests.IsTaken(quest)).CountBy(static quest => quest.BoardId).ToDictionary();
        return [.. boardIds.Select(id => new BoardPopup { BoardId = id, AcceptableNum = free.GetValueOrDefault(id) })];
    }

    public bool IsPresent(int npcId) => World.Npcs.TryGetValue(npcId, out var npc) && npc.TutorialStatus <= player.State.TutorialStatus
        && (npc.QuestId == 0 || player.State.ClearedQuestIds.Contains(npc.QuestId));

    /// <summary>A quest sends the player to that person.</summary>
    public bool IsAwaited(int npcId) =>
        Wanted.Any(target => target.TargetType == TargetType.TalkNpc && target.TargetValue == npcId) || ClothesFor(npcId).Count > 0;

    /// <summary>The pieces in which quests want the player to talk to that person.</summary>
    public List<int> ClothesFor(int npcId) =>
    [
        .. Wanted.Where(target => target is { TargetType: TargetType.EquippedTalkNpc, NaviType: NaviType.Npc } && target.NaviValue == npcId)
            .Select(static target => target.TargetValue),
    ];

    /// <summary>What the person takes a report of, or else offers; null for nothing. Quests of boards leave people their lines.</summary>
    public MasterOpenQuest? QuestOf(int npcId) => Reported(npcId) ?? Offered(npcId);

    /// <summary>What the player sees when he talks to the person for the first time; null for nothing, and from then on.</summary>
    public int? EventOf(int npcId) => World.Npcs[npcId] is { EventId: > 0 and var id } && World.HasStory(id) && !player.State.SeenStoryIds.Contains(id) ? id : null;

    /// <summary>
    /// What is to be said of a quest under way; else what the latest one has brought, once, and then everybody's usual lines in turn.
    /// Null for who has none.
    /// </summary>
    /// <param name="isAwaited">The player has come for the answer, and hears it again.</param>
    public string? NextLine(int npcId, bool isAwaited)
    {
        var npc = World.Npcs[npcId];
        if (npc.News?.Find(IsUnderWay) is { } remark)
            return remark.Line;
        var latest = npc.News?.Where(static line => line.State == QuestState.Cleared).MaxBy(line => player.State.ClearedQuestIds.IndexOf(line.QuestId));
        if (latest is not null && player.State.ClearedQuestIds.Contains(latest.QuestId) && (isAwaited || news.GetValueOrDefault(npcId) != latest.QuestId))
        {
            news[npcId] = latest.QuestId;
            return latest.Line;
        }

        if (npc.Lines is not { Count: > 0 } lines)
            return null;
        var said = talks.GetValueOrDefault(npcId);
        talks[npcId] = said + 1;
        return lines[said % lines.Count];
    }

    bool IsUnderWay(WorldNpcNews line) => player.Quests.Find(line.QuestId) is { } quest && player.Quests.Describe(quest).QuestState == line.State;

    PopupState WishOf(int npcId)
    {
        if (Reported(npcId) is not null)
            return PopupState.Clearable;
        if (Offered(npcId) is { } quest)
            return quest.QuestCategory switch
            {
                QuestCategory.Main or QuestCategory.Story => PopupState.MainAcceptable,
                QuestCategory.Event => PopupState.EventAcceptable,
                _ => PopupState.SideAcceptable,
            };
        if (IsAwaited(npcId))
            return PopupState.Target;
        var isWaiting = player.Quests.Open.Any(quest => quest.StartType == QuestStartType.Talk && quest.StartNpcId == npcId && player.Quests.IsTaken(quest));
        return isWaiting ? PopupState.Questing : PopupState.Talk;
    }

    MasterOpenQuest? Reported(int npcId) => player.Quests.Open.FirstOrDefault(quest =>
        quest.FinishType == QuestFinishType.Talk && quest.FinishNpcId == npcId && player.Quests.IsTaken(quest)
        && player.Quests.LeftOf(quest).TrueForAll(static left => left == 0));

    MasterOpenQuest? Offered(int npcId) => player.Quests.Open.FirstOrDefault(quest =>
        quest.StartType == QuestStartType.Talk && quest.StartNpcId == npcId && !player.Quests.IsTaken(quest));
}
