/*
 * Checks how SettingManager stores values and reads them back. The keys given to the base class
 * are deleted before and after each test, so both tests begin without stored values.
 */
namespace Yarv.Tests;

public sealed class SettingTests() : ServiceTest("target_frame_rate", "drop_item_num", "camera_zoom_mode", "is_visible_dabpad")
{
    [Fact]
    public void A_change_is_stored_at_once_and_on_the_disk_a_second_later()
    {
        var settings = new SettingManager();
        settings.TargetFrameRate = 40;
        // 40 is not stored at all, while 60 below is.
        Assert.False(Settings.Has("target_frame_rate"));

        settings.TargetFrameRate = 60;
        settings.CameraZoomMode = ZoomMode.Normal;
        // No time passes before the file is read, so the notice itself must bring the settings to
        // the disk.
        World.Notify(Notice.Quit);

        Assert.Equal((60, -1.7f), (new SettingManager().TargetFrameRate, new SettingManager().CameraZoomOffset));
        Assert.Contains("target_frame_rate", System.Text.Encoding.UTF8.GetString(Files.Read("settings.json")));
    }

    [Fact]
    public void Stored_values_that_mean_nothing_do_no_harm()
    {
        Settings.Set("drop_item_num", 2);
        Settings.Set("camera_zoom_mode", 7);

        var settings = new SettingManager();

        // 2 is read as false, and the unknown zoom mode 7 gives an offset of 0.
        Assert.Equal((false, 0f), (settings.DropItemNum, settings.CameraZoomOffset));
    }
}
