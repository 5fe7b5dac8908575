/*
 * Gives the phone its badges, and the titles with their effects. Badges are worked out anew on
 * each call from the player's state, so they fall when that state changes and not when they are
 * shown. For titles that happens here: the ids that the client reports leave UnseenTitleIds.
 */
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>The phone, which opens only once it knows its badges.</summary>
static class PhoneCalls
{
    /// <summary>The apps that have a badge. The phone keeps the old one of those that are left out.</summary>
    static readonly PhoneAppType[] Apps =
    [
        PhoneAppType.AdventureNotebook, PhoneAppType.Inventory, PhoneAppType.Present, PhoneAppType.Friend, PhoneAppType.Status,
        PhoneAppType.HonoraryTitle, PhoneAppType.Gallery,
    ];

    public static void Add(CallTable calls)
    {
        // AdventureNotebook has no case and gets 0. Status counts the characters beyond
        // ListedCharacters: 5 owned and 3 listed give 2. Friend falls to 0 once PeopleCalls has
        // listed the followers.
        calls.Add((OmbrPhoneGetBadgeListApi _, Player player) => new OmbrPhoneGetBadgeListApiResponse
        {
            MasterNewsId = player.State.NewsId,
            ActiveBadgeList = [.. Apps.Select(app => new PhoneBadgeStatus
            {
                AppType = app,
                BadgeType = PhoneBadgeType.Count,
                BadgeParam = app switch
                {
                    PhoneAppType.Inventory => player.Inventory.Unread.Count,
                    PhoneAppType.Friend => player.State.NewFollowers,
                    PhoneAppType.Present => player.State.Presents.Count,
                    PhoneAppType.Gallery => player.Collection.CountNewPages(),
                    PhoneAppType.HonoraryTitle => player.State.UnseenTitleIds.Count,
                    PhoneAppType.Status => player.State.Characters.Count - player.State.ListedCharacters,
                    _ => 0,
                },
            })],
        });
        // The effects are those of all titles the player has, not just of the one he wears.
        calls.Add((HonoraryTitleListApi _, Player player) => new HonoraryTitleListApiResponse
        {
            UserTitleMissionStatuses = player.Titles.Show(),
            EnchantEffects = [.. player.Game.World.Titles.SelectMany(static column => column)
                .Where(title => player.State.TitleIds.Contains(title.Id)).SelectMany(static title => title.EnchantEffects)],
        });
        calls.Add((HonoraryTitleChangeNotifyStateApi call, Player player) =>
        {
            // Just the ids reported go, so a title won in the meantime keeps its badge.
            player.State.UnseenTitleIds.RemoveAll((call.Param.NotifiedHonoraryTitleIds ?? []).Contains);
            return new HonoraryTitleChangeNotifyStateApiResponse();
        });
    }
}
