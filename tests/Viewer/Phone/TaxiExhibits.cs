/*
 * Opens the taxi's map and the event board on canned travel replies. Map goes through
 * PeopleExhibits.App with the Answer of this class, which depends on the province. Board opens no
 * phone app, so it creates the managers itself, registers the replies for province 1 and fills the
 * schedules before it runs the panel's coroutine.
 */
using System;
using System.Linq;
using Yarv;
using Yarv.SampleWorld;
using Yarv.WebAPI.Model;

namespace Viewer;

/// <summary>The taxi's map, with a player who knows most stops.</summary>
static class TaxiExhibits
{
    /// <param name="prepare">Runs before the map is set up.</param>
    public static Action<Stage> Map(int province = 1, Action<PanelSmartPhoneTaxi>? prepare = null, Action<PanelSmartPhoneTaxi>? onOpened = null) => stage =>
        PeopleExhibits.App(kit => TaxiScreen.Build(kit), () => Answer(province), onOpened, prepare)(stage);

    /// <summary>
    /// Made to be passed as onOpened. It fails if no such icon is active yet.
    /// </summary>
    public static void TapStop(PanelSmartPhoneTaxi taxi) => PeopleExhibits.First<TaxiIconOasis>(taxi).OnClick();

    public static Action<Stage> Board(LightingEventSignageObject.Type type) => stage => TrialStage.Open(stage, () =>
    {
        TimeManager.CreateObject();
        GlobalDataManager.CreateObject();
        TimeManager.I.SetSyncNow(DateTime.UtcNow);
        Answer(province: 1);
        GlobalDataManager.I.ArrivalProvinces = [new() { ProvinceId = 2 }];
        // Two spans for province 3 that meet: the first runs from now to day 5, the second from
        // day 5 to day 35. One is thus open while the next is still to come.
        ProvinceScheduler.I.SetData([Open(0, 5), Open(5, 35)]);
        DungeonScheduler.I.SetMasterData(new ServerTables().DungeonSchedule);
        UIManager.I.Run(PanelEventListBoard.OpenPanel(type, 0));

        static ProvinceSchedule Open(int from, int to) =>
            new() { ProvinceId = 3, StartAt = DateTime.UtcNow.AddDays(from), EndAt = DateTime.UtcNow.AddDays(to) };
    });

    static void Answer(int province)
    {
        // All provinces in the table count as reached, all stops are known, grouped by province,
        // and all zone ids are open. Only UserZones is narrowed to the given province, which is
        // also where the journey resumes.
        var tables = new MasterTables();
        SampleWeb.Open(
            ("/travel/arrival-province-list", new TravelArrivalProvinceListApiResponse
            {
                UserArrivalProvinces = [.. tables.Province.Select(static row => new UserArrivalProvince { Id = row.Id, ProvinceId = row.Id })],
                ResumeProvinceId = province, ResumePos = [30, 5],
            }),
            ("/travel/list", new TravelListApiResponse
            {
                UserFastTravels = [.. tables.FastTravelJoin.GroupBy(static stop => stop.ProvinceId).Select(static stops => new UserFastTravel
                {
                    ProvinceId = stops.Key, FastTravelIds = [.. stops.Select(static stop => stop.Id)],
                })],
            }),
            ("/quest/get-user-field-list", new QuestGetUserFieldListApiResponse
            {
                UserZones = [.. tables.Zone.Where(zone => zone.ProvinceId == province)], OpenZoneIds = [.. tables.Zone.Select(static zone => zone.Id)],
            }));
    }
}
