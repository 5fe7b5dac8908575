/*
 * Lets players follow, find and look at one another, and change what they tell about themselves.
 * The followed, the followers and those found by name pass through PageOf, which cuts out a page
 * and has player.Friends describe who is on it. Following goes through player.Friends, while name,
 * comment and title are written straight to player.State. What can't be done ends in a Refusal or
 * in an answer that says so.
 */
using System;
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>Friends, and what players tell about themselves.</summary>
static class PeopleCalls
{
    /// <summary>
    /// Pages count from 1 and are rounded up: 25 players make (25 + 9) / 10 = 3 pages, and page 3
    /// skips 20 and holds 5. An empty list still has one page, so MaxPage doesn't fall to 0. A page
    /// behind the end comes back empty, under the number asked for.
    /// </summary>
    const int PageSize = 10;
    /// <summary>
    /// Counted in UTF-16 units after trimming, so one emoji can take two or more.
    /// </summary>
    const int LongestComment = 30;
    const int Recommended = 10;

    public static void Add(CallTable calls)
    {
        calls.Add((FollowFollowApi call, Player player) => Follow(player, call.Param.ToUserIds ?? []));
        calls.Add((FollowUnfollowApi call, Player player) =>
        {
            // The ids go back as they came, whether or not the player followed them.
            var ids = call.Param.ToUserIds ?? [];
            ids.ForEach(player.Friends.Unfollow);
            return new FollowUnfollowApiResponse { Success = true, UnfollowUserIds = ids };
        });
        calls.Add((FollowFollowListApi call, Player player) =>
        {
            var (page, last, users) = PageOf(player, [.. player.Friends.Followed], call.Param.Page);
            return new FollowFollowListApiResponse { UserFollows = users, Page = page, MaxPage = last, HasNext = page < last };
        });
        calls.Add((FollowFollowerListApi call, Player player) =>
        {
            // Opening the list clears the Friend badge, which PhoneCalls reads from this count.
            player.State.NewFollowers = 0;
            // Count in the answer is that of the whole list, not of the page.
            List<Player> followers = [.. player.Friends.Followers];
            var (page, last, users) = PageOf(player, followers, call.Param.Page);
            return new FollowFollowerListApiResponse { UserFollows = users, Page = page, MaxPage = last, HasNext = page < last, Count = followers.Count };
        });
        calls.Add((FollowSearchUserNameApi call, Player player) =>
        {
            // An empty name is contained in every name, so it finds everybody.
            var name = call.Param.Name ?? "";
            var found = player.Friends.Everybody.Where(other => other.State.Name.Contains(name, StringComparison.OrdinalIgnoreCase)).ToList();
            // To PageOf, 0 would mean everybody; raised to 1, a search stays paged.
            var (page, last, users) = PageOf(player, found, Math.Max(call.Param.Page, 1));
            return new FollowSearchUserNameApiResponse { UserFollows = users, Page = page, MaxPage = last, HasNext = page < last, Count = found.Count };
        });
        // Takes the first ten, in the order of Everybody, whom the player doesn't follow yet;
        // there may be fewer.
        calls.Add((FollowSearchRecommendApi _, Player player) => new FollowSearchRecommendApiResponse
        {
            UserFollows = [.. player.Friends.Everybody.Where(other => !player.State.FollowIds.Contains(other.State.Id)).Take(Recommended).Select(player.Friends.Describe)],
            Page = 1,
            MaxPage = 1,
        });
        // Without a match UserFollow is null, and the call isn't refused.
        calls.Add((FollowSearchFriendCodeApi call, Player player) => new FollowSearchFriendCodeApiResponse
        {
            UserFollow = player.Friends.Everybody.FirstOrDefault(other => other.State.OpenId == call.Param.FollowCode) is { } found ? player.Friends.Describe(found) : null,
        });
        calls.Add((FollowGetUserProfileApi call, Player player) => ShowProfile(player, call.Param.UserId));
        calls.Add((UserChangeNameApi call, Player player) => ChangeName(player, call.Param));
        calls.Add((CharaProfileApi call, Player player) => new CharaProfileApiResponse
        {
            UserCharaProfileData = Tell(player, player.Characters[call.Param.UserCharaId]), UserCharacterVoices = [], UserCharacterGoodSuperSkills = [],
            UserCharacterGoodSuperSkillIds = [],
        });
        calls.Add((AchievementUnlockedListApi _, Player player) =>
            new AchievementUnlockedListApiResponse { UnlockedAchievemetIds = player.Titles.ListAchievements() });
    }

    static FollowFollowApiResponse Follow(Player player, List<int> ids)
    {
        // Follow may give null, which OfType drops. One success is enough: if one of three ids is
        // followed, Success is true and the list holds that one. If none is, the answer carries
        // ErrFriendFollowMax, whatever the reason was.
        List<UserFollow> followed = [.. ids.Distinct().Select(player.Friends.Follow).OfType<UserFollow>()];
        return new()
        {
            UserFollows = followed, Tickets = [], Success = followed.Count > 0,
            StatusCode = followed.Count > 0 ? default : StatusCode.ErrFriendFollowMax,
            StatusMessage = followed.Count > 0 ? "" : "これいじょうフォローできません。",
        };
    }

    /// <param name="page">0 for everybody.</param>
    static (int Page, int Last, List<UserFollow> Users) PageOf(Player player, List<Player> all, int page) => page == 0
        ? (1, 1, all.ConvertAll(player.Friends.Describe))
        : (page, Math.Max((all.Count + PageSize - 1) / PageSize, 1), [.. all.Skip((page - 1) * PageSize).Take(PageSize).Select(player.Friends.Describe)]);

    /// <summary>
    /// Shows the other's state, but asks the player's own Friends when he was last seen. All titles
    /// of the world are listed, and IsActivate marks those that the other has.
    /// </summary>
    static FollowGetUserProfileApiResponse ShowProfile(Player player, int userId)
    {
        var other = player.Friends.Find(userId) ?? throw new Refusal(StatusCode.ErrUserNotFound, "ユーザーが見つかりませんでした。");
        var state = other.State;
        return new()
        {
            OpenId = state.OpenId,
            Name = state.Name,
            SelectUserCharaId = other.Decks.Leader.Id,
            HonoraryTitleId = state.HonoraryTitleId,
            AppealComment = state.AppealComment,
            LastLogin = player.Friends.LastSeen(other),
            HonoraryTitles = [.. player.Game.World.Titles.SelectMany(static column => column).Select(title => new HonoraryTitleData
            {
                HonoraryTitleId = title.Id, IsActivate = state.TitleIds.Contains(title.Id),
            })],
            ProfileCharacters = other.Characters.WithStrangers(),
        };
    }

    /// <summary>All three come together; what hasn't changed comes as it was.</summary>
    static UserChangeNameApiResponse ChangeName(Player player, UserChangeNameApiParam wish)
    {
        // Nothing is written before all checks have passed. CheckName, too, runs before the first
        // assignment, since the right side of a tuple is evaluated first; a name it refuses leaves
        // all three values as they were.
        var state = player.State;
        var comment = (wish.AppealComment ?? "").Trim();
        // A comment of 30 passes, one of 31 is refused. A missing one has become empty here and
        // replaces the old one.
        if (comment.Length > LongestComment || Registration.HasUnreadable(comment))
            throw new Refusal(StatusCode.ErrUserName, "ひとことに使えない文字が含まれています。");
        // 0 needs no ownership and is stored as it is.
        if (wish.HonoraryTitleId != 0 && !state.TitleIds.Contains(wish.HonoraryTitleId))
            throw new Refusal(StatusCode.ErrUserName, "この称号は、まだ持っていません。");
        (state.Name, state.AppealComment, state.HonoraryTitleId) = (Registration.CheckName(wish.Name), comment, wish.HonoraryTitleId);
        return new() { Success = true, User = player.ToUser() };
    }

    static UserCharaProfileData Tell(Player player, OwnedCharacter character)
    {
        var world = player.Game.World;
        // Looked up by BaseCharaId, so player characters with the same base share a profile.
        // Without a row an empty one stands in, and its unset texts go out as "".
        var row = world.Profiles.GetValueOrDefault(world.PlayerCharacters[character.PlayerCharaId].BaseCharaId) ?? new MasterProfileCharacter();
        return new()
        {
            UserCharaId = character.Id,
            RomanizationName = row.RomanizationName ?? "",
            VoiceActor = Entry(row.VoiceActor, row.VoiceActorCond, row.VoiceActorVal),
            SchoolYear = Entry(row.SchoolYear, row.SchoolYearCond, row.SchoolYearVal),
            Birthday = Entry(row.Birthday, row.BirthdayCond, row.BirthdayVal),
            BloodType = Entry(row.BloodType, row.BloodTypeCond, row.BloodTypeVal),
            Affiliation = Entry(row.Affiliation, row.AffiliationCond, row.AffiliationVal),
            BodyHeight = Entry(row.BodyHeight, row.BodyHeightCond, row.BodyHeightVal),
            Age = Entry(row.Age, row.AgeCond, row.AgeVal),
            Hobby = Entry(row.Hobby, row.HobbyCond, row.HobbyVal),
            Merit = Entry(row.Merit, row.MeritCond, row.MeritVal),
            Family = Entry(row.Family, row.FamilyCond, row.FamilyVal),
            Dream = Entry(row.Dream, row.DreamCond, row.DreamVal),
            Config1 = Entry(row.Config1, row.Config1Cond, row.Config1Val),
            Config2 = Entry(row.Config2, row.Config2Cond, row.Config2Val),
            Config3 = Entry(row.Config3, row.Config3Cond, row.Config3Val),
            Config4 = Entry(row.Config4, row.Config4Cond, row.Config4Val),
            Config5 = Entry(row.Config5, row.Config5Cond, row.Config5Val),
        };

        // A locked entry goes out without its text but with its condition, so that the client can
        // tell what is needed. With grade 3 wanted and a character of grade 2, ItemValue is "",
        // IsRelease false and CondVal 3. CondName is filled just for quests that the world knows.
        ProfileData Entry(string? value, int condition, int wanted)
        {
            var kind = (ProfileReleaseCond)condition;
            // A condition without a case here counts as met, so a new kind shows its entries to
            // everybody until it gets one.
            var isReleased = kind switch
            {
                ProfileReleaseCond.CharacterGrade => character.Grade >= wanted,
                ProfileReleaseCond.ClearQuestId => player.State.ClearedQuestIds.Contains(wanted),
                _ => true,
            };
            return new()
            {
                ItemValue = isReleased ? value ?? "" : "",
                CondType = kind,
                CondVal = wanted,
                CondName = kind == ProfileReleaseCond.ClearQuestId ? world.Quests.GetValueOrDefault(wanted)?.Name ?? "" : "",
                IsRelease = isReleased,
            };
        }
    }
}
