using System;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>What the player has been shown, and how far he has come in his lessons.</summary>
static class LessonCalls
{
    /// <summary>The tutorial status of who knows whom he plays.</summary>
    public const int CharacterChosen = 10;

    /// <summary>The event that leads from one lesson to the next.</summary>
    const int Guide = 20000010;

    /// <summary>What it says last.</summary>
    const int Farewell = 10000005;

    /// <summary>The shop, the craft room, the dungeons, the draw and the phone explain themselves when the player first comes to them.</summary>
    static readonly int[] FirstVisits = [10000006, 10000007, 10000009, 10000011, 10001007];

    public static void Add(CallTable calls)
    {
        calls.Add((QuestCheckVistrelHistoryApi call, Player player) => new QuestCheckVistrelHistoryApiResponse
        {
            Success = true,
            IsReadIds = [.. (call.Param.Ids ?? []).Select(id => new VistrelHistory { Id = id, IsRead = HasSeen(player, id) })],
        });
        calls.Add((QuestRegistVistrelReadApi call, Player player) =>
        {
            foreach (var entry in (call.Param.Ids ?? []).Where(entry => player.Game.World.HasStory(entry.Id)))
            {
                player.State.SeenStoryIds.Remove(entry.Id);
                if (entry.IsRead)
                    player.State.SeenStoryIds.Add(entry.Id);
            }

            return new QuestRegistVistrelReadApiResponse { Success = true };
        });

        calls.Add((UserChangeTutorialStatusApi call, Player player) =>
        {
            Reach(player, call.Param.Status);
            return new UserChangeTutorialStatusApiResponse { Success = true };
        });
        calls.Add((UserAddFirstCharaApi call, Player player) =>
        {
            player.Decks.Lead(call.Param.InitialPlayerCharaId);
            Reach(player, CharacterChosen);
            return new UserAddFirstCharaApiResponse { UserCharacters = player.Characters.ToRecords(), UserDeck = player.Decks.Current };
        });
    }

    static void Reach(Player player, int status) => player.State.TutorialStatus = Math.Max(player.State.TutorialStatus, status);

    /// <summary>
    /// What the content lacks counts as seen, or screens would wait for it. Who is past all lessons needs no guide, and who didn't want one needs
    /// no explanations.
    /// </summary>
    static bool HasSeen(Player player, int storyId) => !player.Game.World.HasStory(storyId) || player.State.SeenStoryIds.Contains(storyId)
        || storyId == Guide && player.State.TutorialStatus >= LocalServersOptions.AfterLessons
        || FirstVisits.Contains(storyId) && !player.State.SeenStoryIds.Contains(Farewell);
}
