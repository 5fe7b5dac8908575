using System;
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>What the player's phone has to say: quests that begin or end by it, a thread for each person.</summary>
sealed class PhoneThreads(Player player)
{
    List<UserMessageGroup> Threads => player.State.PhoneThreads;

    /// <summary>
    /// Threads with unread news that belongs to no quest: whoever opens one has read all of it. The client counts the others itself.
    /// </summary>
    public int NewsCount => Threads.Count(static thread => thread.MessageLogs.Exists(static message => message is { QuestId: 0, IsRead: false }));

    /// <summary>When somebody writes next; the zero time if nobody is about to.</summary>
    public DateTime NextTime => Expected.Select(TimeOf).Where(time => time > player.Game.Clock.Now).DefaultIfEmpty().Min();

    IEnumerable<WorldMessage> Expected => player.Game.World.Messages.Where(message => player.State.ClearedQuestIds.Contains(message.QuestId)
        && !Threads.Exists(thread => thread.NpcId == message.NpcId && thread.MessageLogs.Exists(known => known.MessageId == message.MessageId)));

    /// <summary>Adds what people write after the player's quests.</summary>
    /// <returns>Whether there was something.</returns>
    public bool Receive()
    {
        var news = Expected.Where(message => TimeOf(message) <= player.Game.Clock.Now).ToList();
        foreach (var message in news)
            Add(message.NpcId, new MessageLog { MessageId = message.MessageId });
        return news.Count > 0;
    }

    /// <summary>Unread threads come first, the oldest news on top; below them the others, the newest on top.</summary>
    public List<UserMessageGroup> List()
    {
        Receive();
        ForgetCalls();
        foreach (var quest in player.Quests.Held)
            Ring(player.Game.World.Quests[quest.QuestId]);
        var (unread, read) = (Threads.Where(IsUnread), Threads.Where(static thread => !IsUnread(thread)));
        return [.. unread.OrderBy(Newest), .. read.OrderByDescending(Newest)];
    }

    /// <summary>Whoever has read a message knows the earlier ones of its thread, too.</summary>
    public void MarkRead(ICollection<int> ids)
    {
        foreach (var thread in Threads)
            foreach (var message in thread.MessageLogs.Take(thread.MessageLogs.FindLastIndex(message => ids.Contains(message.Id)) + 1))
                message.IsRead = true;
    }

    /// <summary>The quest has begun, or ended. Its message calls nobody any more, nor does news before it, which can't be opened alone.</summary>
    public void MarkRead(int questId, QuestState state)
    {
        foreach (var messages in Threads.Select(static thread => thread.MessageLogs))
            foreach (var (i, message) in messages.Index().Where(entry => entry.Item.QuestId == questId && entry.Item.QuestState == state))
            {
                (message.IsRead, message.QuestState) = (true, state == QuestState.Acceptable ? QuestState.Questing : QuestState.Cleared);
                foreach (var news in messages.Take(i).Where(static earlier => earlier.QuestId == 0))
                    news.IsRead = true;
            }
    }

    DateTime TimeOf(WorldMessage message) =>
        message.QuestId == player.State.ClearedQuestIds[^1] ? player.State.QuestClearedAt.AddMinutes(message.Minutes) : default;

    static bool IsUnread(UserMessageGroup thread) => thread.MessageLogs[^1] is { IsRead: false };

    static int Newest(UserMessageGroup thread) => thread.MessageLogs[^1].Id;

    /// <summary>Nobody waits for an answer when the quest was given up, or what it asks for is gone again.</summary>
    void ForgetCalls()
    {
        foreach (var thread in Threads)
            thread.MessageLogs.RemoveAll(message => message is { QuestId: > 0, IsRead: false }
                && (player.Quests.Find(message.QuestId) is not { } quest || !IsCalling(quest, message.QuestState)));
        Threads.RemoveAll(static thread => thread.MessageLogs.Count == 0);
    }

    /// <param name="reason">The quest can be taken, or can end.</param>
    bool IsCalling(MasterOpenQuest quest, QuestState reason) => reason == QuestState.Acceptable
        ? quest.StartType is QuestStartType.Phone or QuestStartType.ForcePhone && !player.Quests.IsTaken(quest)
        : quest.FinishType is QuestFinishType.Phone or QuestFinishType.ForcePhone && player.Reports.IsDue(quest);

    void Ring(MasterOpenQuest quest)
    {
        if (IsCalling(quest, QuestState.Acceptable))
            Call(quest.StartNpcId, quest.StartMessageId, QuestState.Acceptable);
        else if (IsCalling(quest, QuestState.Clearable))
            Call(quest.FinishNpcId, quest.FinishMessageId, QuestState.Clearable);

        void Call(int npcId, int messageId, QuestState reason)
        {
            var isKnown = Threads.Find(thread => thread.NpcId == npcId)?.MessageLogs.Exists(
                message => message is { IsRead: false } && message.QuestId == quest.Id && message.QuestState == reason);
            if (isKnown != true)
                Add(npcId, new MessageLog { MessageId = messageId, QuestId = quest.Id, QuestState = reason });
        }
    }

    void Add(int npcId, MessageLog message)
    {
        var thread = Threads.Find(thread => thread.NpcId == npcId);
        if (thread is null)
            Threads.Add(thread = new UserMessageGroup { Id = player.NextId(), NpcId = npcId, MessageLogs = [] });
        message.Id = player.NextId();
        thread.MessageLogs.Add(message);
    }
}
