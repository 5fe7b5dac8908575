using System;
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>Friends, and what players tell about themselves.</summary>
static class PeopleCalls
{
    const int PageSize = 10;
    const int LongestComment = 30;
    const int Recommended = 10;

    public static void Add(CallTable calls)
    {
        calls.Add((FollowFollowApi call, Player player) => Follow(player, call.Param.ToUserIds ?? []));
        calls.Add((FollowUnfollowApi call, Player player) =>
        {
            var ids = call.Param.ToUserIds ?? [];
            ids.ForEach(player.Friends.Unfollow);
            return new FollowUnfollowApiResponse { Success = true, UnfollowUserIds = ids };
        });
        calls.Add((FollowFollowListApi call, Player player) =>
        {
            var (page, last, users) = PageOf(player.Friends.Followed, call.Param.Page);
            return new FollowFollowListApiResponse { UserFollows = users, Page = page, MaxPage = last, HasNext = page < last };
        });
        calls.Add((FollowFollowerListApi call, Player player) =>
        {
            player.State.NewFollowers = 0;
            var followers = player.Friends.Followers;
            var (page, last, users) = PageOf(followers, call.Param.Page);
            return new FollowFollowerListApiResponse { UserFollows = users, Page = page, MaxPage = last, HasNext = page < last, Count = followers.Count };
        });
        calls.Add((FollowSearchUserNameApi call, Player player) =>
        {
            var name = call.Param.Name ?? "";
            var found = player.Friends.Everybody.Where(other => other.State.Name.Contains(name, StringComparison.OrdinalIgnoreCase)).Select(player.Friends.Describe).ToList();
            var (page, last, users) = PageOf(found, Math.Max(call.Param.Page, 1));
            return new FollowSearchUserNameApiResponse { UserFollows = users, Page = page, MaxPage = last, HasNext = page < last, Count = found.Count };
        });
        calls.Add((FollowSearchRecommendApi _, Player player) => new FollowSearchRecommendApiResponse
        {
            UserFollows = [.. player.Friends.Everybody.Where(other => !player.State.FollowIds.Contains(other.State.Id)).Take(Recommended).Select(player.Friends.Describe)],
            Page = 1,
            MaxPage = 1,
        });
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
        calls.Add((AchievementUnlockedListApi _, Player _) => new AchievementUnlockedListApiResponse { UnlockedAchievemetIds = [] });
    }

    static FollowFollowApiResponse Follow(Player player, List<int> ids)
    {
        List<UserFollow> followed = [.. ids.Select(player.Friends.Follow).OfType<UserFollow>()];
        return new()
        {
            UserFollows = followed, Tickets = [], Success = followed.Count > 0,
            StatusCode = followed.Count > 0 ? default : StatusCode.ErrFriendFollowMax,
            StatusMessage = followed.Count > 0 ? "" : "これいじょうフォローできません。",
        };
    }

    /// <param name="page">0 for everybody.</param>
    static (int Page, int Last, List<UserFollow> Users) PageOf(List<UserFollow> all, int page) => page == 0
        ? (1, 1, all)
        : (page, Math.Max((all.Count + PageSize - 1) / PageSize, 1), [.. all.Skip((page - 1) * PageSize).Take(PageSize)]);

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
            LastLogin = state.LastLogin,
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
        var state = player.State;
        var comment = (wish.AppealComment ?? "").Trim();
        if (comment.Length > LongestComment || comment.Any(static letter => char.IsControl(letter) || letter == '<'))
            throw new Refusal(StatusCode.ErrUserName, "ひとことに使えない文字が含まれています。");
        if (wish.HonoraryTitleId != 0 && !state.TitleIds.Contains(wish.HonoraryTitleId))
            throw new Refusal(StatusCode.ErrUserName, "この称号は、まだ持っていません。");
        (state.Name, state.AppealComment, state.HonoraryTitleId) = (Registration.CheckName(wish.Name), comment, wish.HonoraryTitleId);
        return new() { Success = true, User = player.ToUser() };
    }

    static UserCharaProfileData Tell(Player player, OwnedCharacter character)
    {
        var world = player.Game.World;
        var row = world.Profiles.GetValueOrDefault(world.PlayerCharacters[character.PlayerCharaId].BaseCharaId) ?? new MasterProfileCharacter();
        return new()
        {
            UserCharaId = character.Id,
            RomanizationName = row.RomanizationName ?? "",
            VoiceActor = Free(row.VoiceActor), SchoolYear = Free(row.SchoolYear), Birthday = Free(row.Birthday), BloodType = Free(row.BloodType),
            Affiliation = Free(row.Affiliation), BodyHeight = Free(row.BodyHeight), Age = Free(row.Age), Hobby = Free(row.Hobby), Merit = Free(row.Merit),
            Family = Free(row.Family), Dream = Free(row.Dream), Config1 = Free(row.Config1), Config2 = Free(row.Config2), Config3 = Free(row.Config3),
            Config4 = Free(row.Config4), Config5 = Free(row.Config5),
        };

        static ProfileData Free(string? value) => new() { ItemValue = value ?? "", CondName = "", IsRelease = true };
    }
}
