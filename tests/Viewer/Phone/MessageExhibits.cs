/*
 * Opens the phone's talk app on threads made from the sample messages. It creates the managers,
 * groups the messages by NPC, adds one call that belongs to a quest, and registers the threads as
 * the reply to both the list and the read request. The quest manager then fetches the list in a
 * coroutine, and the app is created only in its callback, when the threads have arrived.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Yarv;
using Yarv.SampleWorld;
using Yarv.WebAPI.Model;

namespace Viewer;

/// <summary>Messages on the phone.</summary>
static class MessageExhibits
{
    /// <summary>What people have written; some of it has been read.</summary>
    /// <param name="opened">Of these messages the thread opens, or −1.</param>
    /// <param name="isRead">As a history.</param>
    public static Action<Stage> Talks(int opened = -1, bool isRead = false) => stage => TrialStage.Open(stage, () =>
    {
        TimeManager.CreateObject();
        GlobalDataManager.CreateObject();
        var rows = new ServerTables();
        var call = new MessageLog { Id = 99, MessageId = 40010, QuestId = 4001, QuestState = QuestState.Acceptable };
        // Without isRead the threads take turns: thread 0 is unread, thread 1 read, thread 2
        // unread. The call at the end stays unread even in a history, as isRead doesn't reach it.
        List<UserMessageGroup> threads =
        [
            .. rows.Message.GroupBy(static row => row.NpcId).Select((thread, i) => new UserMessageGroup
            {
                Id = i, NpcId = thread.Key,
                MessageLogs = [.. thread.Select(row => new MessageLog { Id = row.MessageId, MessageId = row.MessageId, IsRead = isRead || i % 2 == 1 })],
            }),
            new() { Id = 50, NpcId = 2, MessageLogs = [call] },
        ];
        SampleWeb.Open(
            ("/quest/contact-group-list", new QuestContactGroupListApiResponse
            {
                UserMessageGroups = threads, MasterScenarios = rows.Scenario, MasterOpenQuests = rows.Quest,
            }),
            ("/quest/message-read", new QuestMessageReadApiResponse { UserMessageGroups = threads, MasterScenarios = [], MasterOpenQuests = [] }));
        UIManager.I.Run(GlobalDataManager.I.QuestManager.UpdateQuestContactGroupList(() =>
        {
            var app = UIManager.I.CreatePanelToMain<PanelSmartPhoneTalkApp>(TalkScreens.Talks(stage.Kit).Object)!;
            // Set before Setup, whose callback opens the app, so the wish is known by then.
            app.RequestedOpenId = opened;
            app.Setup(null, null, () => app.Open());
        }));
    });
}
