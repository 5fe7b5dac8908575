/*
 * Checks which provinces ProvinceScheduler reports as open, next and listed while the clock moves
 * on. Times are hours from the start, and State puts all three answers into one line.
 */
using System.Linq;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

public sealed class ProvinceTests : ServiceTest
{
    [Fact]
    public void Provinces_open_and_close_by_their_schedules()
    {
        MasterDataManager.CreateObject();
        var now = TimeManager.CreateObject().UtcNow();
        var schedules = ProvinceScheduler.I;
        schedules.SetData([Open(1, -9, -5), Open(2, 7, 9), Open(3, -1, 2), Open(4, 5, 6), Open(5, 5, 8)]);
        Assert.Equal("open 3, next 4, listed 2 Future, 3 Now, 4 Future, 5 Future", State());
        Time.Pass(2 * 3600);
        // Province 3 ends at this very moment: it still counts as the current one but is no longer
        // listed.
        Assert.Equal("open 3, next 4, listed 2 Future, 4 Future, 5 Future", State());
        Time.Pass(5 * 3600);
        // At 7 hours both 2 and 5 are open, and the one that was set first is reported.
        Assert.Equal("open 2, next none, listed 2 Now, 5 Now", State());
        // Province 1 is long over but still counts as an event province; 6 has no schedule.
        Assert.Equal((true, false), (schedules.IsEventProvince(1), schedules.IsEventProvince(6)));

        ProvinceSchedule Open(int id, int from, int to) => new() { ProvinceId = id, StartAt = now.AddHours(from), EndAt = now.AddHours(to) };

        string State() => $"open {Name(schedules.GetCurrentEventProvince())}, next {Name(schedules.GetRecentlyEventProvince())}, "
            + $"listed {string.Join(", ", schedules.GetEventProvinecDataList().Select(province => $"{province.Data.ProvinceId} {province.State}"))}";

        static string Name(ProvinceSchedule? schedule) => schedule?.ProvinceId.ToString() ?? "none";
    }
}
