/*
 * Saves an empty report and then a full one, and expects the load to give back the second by
 * value, not null.
 */
namespace Yarv.Tests;

public sealed class ClientErrorApiTests : ServiceTest
{
    [Fact]
    public void The_last_report_is_kept_as_it_was()
    {
        Assert.Null(ClientErrorApi.LoadFromJson());
        var report = new SavedErrorParam { UserId = 7, Condition = new string('長', 200) };
        ClientErrorApi.SaveToJson(new SavedErrorParam());
        ClientErrorApi.SaveToJson(report);
        Assert.Equal(report, ClientErrorApi.LoadFromJson());
    }
}
