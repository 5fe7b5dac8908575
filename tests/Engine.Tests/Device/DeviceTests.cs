/*
 * Checks which addresses are opened, that the device id lasts, and how the crash log grows. The
 * constructor points Files.Folder at a temporary folder of this test and rereads the settings.
 * Dispose puts the opener and the folder back before it deletes the temporary one.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Text;

public sealed class DeviceTests : EngineTest
{
    readonly string folder = Directory.CreateTempSubdirectory().FullName;
    readonly string filesBefore = Files.Folder;
    readonly Action<string> openerBefore = Device.Opener;

    public DeviceTests()
    {
        Files.Folder = folder;
        Settings.Reread();
    }

    public override void Dispose()
    {
        base.Dispose();
        Device.Opener = openerBefore;
        Settings.Reread();
        Files.Folder = filesBefore;
        Directory.Delete(folder, true);
    }

    [Theory]
    [InlineData("https://example.com/news?id=1", true)]
    [InlineData("mailto:help@example.com?subject=%E5%95%8F", true)]
    [InlineData("file:///bin/sh", false)]
    [InlineData("/bin/sh", false)]
    [InlineData("steam://run/1", false)]
    [InlineData("--help", false)]
    public void Only_pages_and_mails_are_opened(string address, bool opened)
    {
        List<string> seen = [];
        // The list takes the place of the opener, so an address that passes is only written down.
        Device.Opener = seen.Add;
        Device.Open(address);
        Assert.Equal(opened ? [address] : [], seen);
    }

    [Fact]
    public void The_device_keeps_its_id()
    {
        var id = Device.Id;
        // Flush and Reread together make the second id come from what was stored, not from what
        // was still held.
        Settings.Flush();
        Settings.Reread();
        Assert.Equal((id, 32), (Device.Id, id.Length));
    }

    [Fact]
    public void Reports_are_collected_with_the_latest_notes()
    {
        CrashLog.Note("Scene", "Boot");
        CrashLog.Report("first");
        CrashLog.Note("Scene", "School");
        CrashLog.Report("second");
        var log = Encoding.UTF8.GetString(Files.Read(CrashLog.FileName));
        Assert.Matches("(?s)Scene: Boot\nfirst\n.*Scene: School\nsecond\n", log);

        // 2 << 20 is 2,097,152 bytes. The next report must begin a new log, hence the length below
        // 1000, and keep the big one as ".old".
        Files.Write(CrashLog.FileName, new byte[2 << 20]);
        CrashLog.Report("third");
        Assert.True(Files.Length(CrashLog.FileName) < 1000);
        Assert.True(Files.Exists(CrashLog.FileName + ".old"));
    }
}
