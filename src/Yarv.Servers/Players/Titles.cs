using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.Servers;

/// <summary>Counts what the missions of the titles ask for. Titles that raise the same stat are earned one after the other.</summary>
sealed class Titles(Player player)
{
    /// <param name="value">What it was done to, such as the kind of enemy.</param>
    /// <returns>The titles that are earned by it. They stay unseen until the client has shown them.</returns>
    public List<int> Count(TargetType type, int value = 0, int times = 1)
    {
        foreach (var mission in player.Game.World.Missions)
            if (mission.TargetType == type && (mission.TargetValue == 0 || mission.TargetValue == value))
                ProgressOf(mission.MissionId).Progress += times;

        List<int> earned = [];
        foreach (var column in player.Game.World.Titles)
            earned.AddRange(column
                .TakeWhile(title => player.State.TitleIds.Contains(title.Id) || IsDone(title))
                .Select(title => title.Id)
                .Except(player.State.TitleIds));
        player.State.TitleIds.AddRange(earned);
        player.State.UnseenTitleIds.AddRange(earned);
        return earned;
    }

    /// <summary>All titles by the stat that they raise. What follows the first unearned one of a column is still to come.</summary>
    public List<UserTitleMissionStatusList> Show() => [.. player.Game.World.Titles.Select(column =>
    {
        var isOpen = true;
        return new UserTitleMissionStatusList
        {
            MissionEnchantType = column.Key,
            UserTitleMissionStatuses = [.. column.Select(title =>
            {
                var isEarned = player.State.TitleIds.Contains(title.Id);
                var status = isEarned ? UserMissionStatus.Clear : isOpen ? UserMissionStatus.During : UserMissionStatus.Lock;
                isOpen &= isEarned;
                return new UserTitleMissionStatus
                {
                    HonoraryTitleId = title.Id, IsNew = player.State.UnseenTitleIds.Contains(title.Id),
                    UserMissionGroup = new() { Status = status, ChildUserMissions = [.. title.MasterMissions.Select(mission => ProgressOf(mission.Id))] },
                };
            })],
        };
    })];

    /// <summary>What the game service may know of the player.</summary>
    public List<string> ListAchievements() =>
        [.. player.Game.World.Achievements.Where(deed => ProgressOf(deed.MissionId).Progress >= deed.NeedNum).Select(static deed => deed.Achievement)];

    bool IsDone(MasterHonoraryTitle title) =>
        title.MasterMissions.Count > 0 && title.MasterMissions.TrueForAll(mission => ProgressOf(mission.Id).Progress >= mission.NeedNum);

    UserMission ProgressOf(int missionId)
    {
        var missions = player.State.Missions;
        var found = missions.Find(mission => mission.MissionId == missionId);
        if (found is null)
            missions.Add(found = new UserMission { MissionId = missionId });
        return found;
    }
}
