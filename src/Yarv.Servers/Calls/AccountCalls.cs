/*
 * Answers the calls by which a player registers, logs in, sends opinions and enters a birthday.
 * Registration and login are open calls that work on a Session, while the others are handed the
 * Player. Registration begins the session, and login later finds the player through it, brings
 * them up to date and lets Login build the answer, to which the handler adds the certificate's
 * thumbprint and, if wanted, a room with its ticket. Login changes the player's state while it
 * gathers the answer, so the order of its statements matters.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>Registration and login.</summary>
static class AccountCalls
{
    const int LeastChatAge = 13;
    const int LongestOpinion = 1000;
    const int KeptOpinions = 20;

    /// <param name="offerField">The login leads into the field, and not to the school.</param>
    public static void Add(CallTable calls, Registration registration, bool offerField, ServerCertificates certificates, Func<string> host)
    {
        calls.AddOpen((UserRegisterApi call, Session session) =>
        {
            // The same token goes to the registration and to the session, so both know the player
            // by one value.
            var token = PlayerStore.NewToken();
            var player = registration.Register(call.Param.Name, token);
            session.Begin(player, token);
            return new UserRegisterApiResponse { UserId = player.State.Id, Success = true };
        });

        calls.AddOpen((SchoolLoginApi call, Session session) =>
        {
            // Without a player the login ends here in one of two refusals: a session whose data
            // has moved says so and names the title as the next action, any other only says that
            // no user was found.
            var player = session.Find() ?? throw (session.HasMoved
                ? new Refusal(StatusCode.ErrUserNotFound, "このデータは、ほかの端末に\n引き継がれました。", ErrorActionType.Title)
                : new Refusal(StatusCode.ErrUserNotFound, "ユーザーが見つかりませんでした。"));
            // Has to come before Login, which copies the player's state into the answer.
            Registration.CatchUp(player);
            var answer = Login(call, player, host());
            answer.TrustedThumbprintList = [certificates.Server.Thumbprint];
            if (offerField)
            {
                // Comes after Login, which has settled the player's rooms; the invitation's ticket
                // and the room's description go out together.
                var (room, ticket) = player.Game.Rooms.Invite(player);
                (answer.Room, answer.RoomTicket) = (player.Game.Rooms.Describe(room), ticket);
            }

            return answer;
        });

        calls.Add((PushNotificationDeviceApi _, Player _) => new PushNotificationDeviceApiResponse());
        calls.Add((OpinionsSendApi call, Player player) => TakeOpinion(call.Param.Opinions ?? "", player.State.Opinions));
        calls.Add((UserSettingInputBirthdayApi call, Player player) => EnterBirthday(call.Param, player));
    }

    static OpinionsSendApiResponse TakeOpinion(string opinion, List<string> earlier)
    {
        // Checked before anything is stored: 1000 characters pass, 1001 are refused. Length counts
        // UTF-16 units, so many emoji count as two.
        if (opinion.Length > LongestOpinion)
            throw new Refusal(StatusCode.ErrHelpOpinionsTooLong, $"{LongestOpinion}文字以内で入力してください。");
        earlier.Add(opinion);
        // Each call adds one opinion at the end, so dropping one from the front keeps the list at
        // its limit: the 21st pushes out the oldest.
        if (earlier.Count > KeptOpinions)
            earlier.RemoveAt(0);
        return new();
    }

    /// <summary>Who is old enough may write to others.</summary>
    static UserSettingInputBirthdayApiResponse EnterBirthday(UserSettingInputBirthdayApiParam entry, Player player)
    {
        var now = player.Game.Clock.Now;
        // These bounds also protect the DateTime constructor below, which throws for a month such
        // as 13.
        if (entry.Month is < 1 or > 12 || entry.Year < 1900 || entry.Year > now.Year)
            return new() { Success = false };
        // Only year and month are entered, so the first of the month stands for the day. The
        // current month therefore passes, while the next one is still refused.
        var birthday = new DateTime(entry.Year, entry.Month, 1);
        if (birthday > now)
            return new() { Success = false };
        player.State.Setting.Birthday = birthday;
        // The age is asked only after the birthday has been set, and the result goes into both the
        // settings and the answer.
        return new() { Success = true, CanMessage = player.State.Setting.CanMessage = player.IsAged(LeastChatAge) };
    }

    /// <summary>The whole state. It comes at every start and on every return to the field.</summary>
    static SchoolLoginApiResponse Login(SchoolLoginApi call, Player player, string host)
    {
        player.Game.Rooms.Settle(player);
        player.MayMissInvitation = true;
        var state = player.State;
        var (clock, terms) = (player.Game.Clock, player.Game.World.Terms);
        var bonuses = player.Attendance.Greet();
        var (entry, prize) = player.Attendance.DrawLot();
        var banners = player.GachaDraws.Banners;
        var isNewEvent = player.Attendance.HasEventBegun;
        player.PhoneThreads.Receive();
        // Worked out anew at each login, so somebody who was too young when entering the birthday
        // gets the permission later without entering it again.
        state.Setting.CanMessage = player.IsAged(LeastChatAge);
        // Must stay ahead of the next line, which overwrites LastLogin: its default value is what
        // marks a first login, and that gives news id 0.
        state.NewsId = state.LastLogin == default ? 0 : player.Game.World.NewsId;      // newcomers have enough to read
        state.LastLogin = clock.Now;
        // The stored play time never shrinks: with 500 seconds stored, a reported 300 changes
        // nothing, and 800 replaces it.
        state.PlayTimeSeconds = Math.Max(state.PlayTimeSeconds, call.Param.PlayTimeSeconds);
        var quests = player.Quests.Held;
        // One row for each held quest, in the same order; the scenarios in the answer are derived
        // from these rows too.
        var questRows = quests.ConvertAll(quest => player.Game.World.Quests[quest.QuestId]);

        return new()
        {
            Now = clock.Now,
            User = player.ToUser(),
            UserIdHash = state.PublicId,
            CurrentGold = state.Gold,
            UserSetting = state.Setting,
            PolicyAgreement = new PolicyAgreement { Agreement = state.AgreedTerms >= terms.Version, Change = terms.Change },

            UserItems = state.Items,
            UserFoods = state.Foods,
            UserEquipments = state.Equipments,
            UserRecipes = state.Recipes,
            UserCoreCompletedCount = player.Capsules.CompleteCount,
            UserCharacterAbilities = [.. state.Characters.SelectMany(character => character.Abilities)],
            UserCharacterJobs = [.. state.Characters.SelectMany(character => character.Jobs)],

            MasterDungeonGroupSchedules = player.Game.World.DungeonSchedules,
            UserOpenQuests = quests,
            MessageCount = player.PhoneThreads.NewsCount,
            NextCheckTime = player.PhoneThreads.NextTime,
            UserEnableStamps = [.. player.Game.World.Stamps.Where(stamp => state.StampIds.Contains(stamp.Id))],
            Tickets = RevivalOperations.OwedTickets(player),
            FollowUsers = [.. player.Friends.Followed.Select(player.Friends.Describe)],
            FollowerUsers = [.. player.Friends.Followers.Select(player.Friends.Describe)],
            CompletedHonoraryTitleIds = state.TitleIds,
            UnnotifiedHonoraryTitlesIds = state.UnseenTitleIds,
            UserUnlockPlayerCharacters = player.Game.World.CapsuleCharacters,
            MasterScenarios = questRows.ConvertAll(player.Quests.StoryOf),
            MasterOpenQuests = questRows,
            LoginBonusData = bonuses,
            MasterLoginBonuses = player.Game.World.LoginBonuses,
            MasterLoginBonusPresents = player.Game.World.LoginBonusPresents,
            LotteryEntryInfo = entry,
            ReceivedLotteryReward = prize,
            MasterNewsId = state.NewsId,
            PopupNewsUrls = isNewEvent ? banners.ConvertAll(banner => WebPages.Url(host, WebviewType.Event).Url + banner.EventId) : [],
            MasterDecoGimmicks = player.Game.World.Seasons.ConvertAll(season => InYear(clock.Now.Year, season)),
            ProvinceSchedules = player.Journeys.Events,
            BannerInfoList = banners,
            ActiveBonusGroupIds = [],
            UserCharactersActiveBonusGroupIds = [],
            EventDungeons = DungeonList.OfEvents(player),
        };
    }

    /// <summary>
    /// Moves a season into the given year as a new row and leaves the world's own row unchanged.
    /// Both ends shift by the years counted from the start, so a season across New Year keeps its
    /// span: December 2020 to January 2021, asked for 2025, becomes December 2025 to January 2026.
    /// </summary>
    static MasterDecoGimmick InYear(int year, MasterDecoGimmick season) => new()
    {
        Id = season.Id,
        BeforeObject = season.BeforeObject,
        AfterObject = season.AfterObject,
        StartAt = season.StartAt.AddYears(year - season.StartAt.Year),
        EndAt = season.EndAt.AddYears(year - season.StartAt.Year),
    };
}
