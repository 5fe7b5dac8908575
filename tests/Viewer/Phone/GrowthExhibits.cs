using System;
using System.Linq;
using Yarv.SampleWorld;
using Yarv.WebAPI.Model;

namespace Viewer;

/// <summary>What a player has earned, and what waits for him.</summary>
static class GrowthExhibits
{
    public static readonly Action<Stage> Presents = PeopleExhibits.App(PresentScreen.Build, static () => SampleWeb.Open(("/present/list", new PresentListApiResponse
    {
        Page = 1, MaxPage = 3, TotalNum = 64,
        UserPresents = [.. new MasterTables().Item.Take(12).Select(static (item, i) => new UserPresent
        {
            Id = i + 1, Info = i % 2 == 0 ? "入学おめでとう！" : "文化祭の のこりです", ExpireAt = i == 1 ? DateTime.UtcNow.AddDays(3) : default,
            Item = new GeneralItem { Category = ItemCategory.Item, Type = item.Type, Id = item.Id, Amount = i + 1 },
        })],
    })));

    /// <summary>The first title of each stat is earned, the second under way.</summary>
    public static readonly Action<Stage> Titles = PeopleExhibits.App(TitleTreeScreen.Build, static () => SampleWeb.Open(("/honorary-title/list", new HonoraryTitleListApiResponse
    {
        UserTitleMissionStatuses = [.. new MasterTables().HonoraryTitle.GroupBy(static title => title.MissionEnchantType).Select(static column =>
            new UserTitleMissionStatusList { MissionEnchantType = column.Key, UserTitleMissionStatuses = [.. column.Select(Status)] })],
    })));

    static UserTitleMissionStatus Status(MasterHonoraryTitle title, int row) => new()
    {
        HonoraryTitleId = title.Id,
        UserMissionGroup = new()
        {
            Status = row == 0 ? UserMissionStatus.Clear : UserMissionStatus.During,
            ChildUserMissions = [new UserMission { MissionId = title.MasterMissions[0].Id, Progress = title.MasterMissions[0].NeedNum * (2 - row) / 2 }],
        },
    };
}
