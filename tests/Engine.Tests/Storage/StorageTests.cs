/*
 * Runs Settings, Files and ShippedFiles on a temporary folder and checks what is really stored.
 * Settings gather changes in memory and write them after a quiet second of frame time or on the
 * Quit notice. Reread forgets the memory, so what is read after it comes from the disk. The
 * folders are static, so each test puts back what it has changed.
 */
using System;
using System.IO;
using System.Text;

public class StorageTests : EngineTest
{
    readonly string before = Files.Folder;
    readonly string folder = Directory.CreateTempSubdirectory("storage").FullName;

    public StorageTests()
    {
        Files.Folder = Path.Combine(folder, "data");
        Settings.Reread();
    }

    public override void Dispose()
    {
        base.Dispose();
        // Drops unsaved changes while Folder still points to the temporary place, so that they
        // don't end up in the folder used before.
        Settings.Reread();
        Files.Folder = before;
        Directory.Delete(folder, true);
    }

    [Fact]
    public void Settings_reach_the_disk_a_second_after_the_last_change()
    {
        Settings.Set("lines", 12);
        Settings.Set("volume", 0.1f);
        Settings.Set("name", "ユイ");
        for (var i = 0; i < 9; i++)
            Frame(0.1);
        // Deleting counts as a change and starts the second anew. One frame later a full second
        // has passed since the first Set, and still no file may exist.
        Settings.Delete("lines");
        Frame(0.1);
        Assert.False(Files.Exists("settings.json"));
        for (var i = 0; i < 10; i++)
            Frame(0.1);
        // The settings were written by now, so this change is the only one waiting, and Reread
        // loses it.
        Settings.Set("lost", 1);
        Settings.Reread();
        Assert.Equal((0.1f, "ユイ", 5, 0), (Settings.Float("volume"), Settings.Text("name"), Settings.Int("lines", 5), Settings.Int("lost")));
        Assert.Equal(7, Settings.Int("name", 7));
        Assert.False(Settings.Has("lines"));
    }

    [Fact]
    public void Secrets_are_kept_but_not_readable_in_the_file()
    {
        Settings.SetSecret("token", "abc-123");
        World.Notify(Notice.Quit);
        Settings.Reread();
        Assert.Equal("abc-123", Settings.Text("token"));
        Assert.DoesNotContain("abc-123", Encoding.UTF8.GetString(Files.Read("settings.json")));
        if (!OperatingSystem.IsWindows())
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(Files.PathOf("settings.key")));
        // With the key gone its copy still opens the secret. Without both, the default is returned
        // and nothing is thrown, even though no Reread comes between.
        Files.Delete("settings.key");
        Assert.Equal("abc-123", Settings.Text("token"));
        Files.Delete("settings.key.copy");
        Assert.Equal("none", Settings.Text("token", "none"));
    }

    [Fact]
    public void Damaged_settings_come_from_their_copy_and_begin_anew_only_without_one()
    {
        Settings.Set("a", 7);
        World.Notify(Notice.Quit);
        Files.Write("settings.json", "{ \"a\": "u8);
        Settings.Reread();
        Assert.Equal(7, Settings.Int("a", 3));
        // Reading from the copy has not mended the damaged main file, so with both spoiled the
        // settings start empty and the default 3 comes back.
        Files.Write("settings.json.copy", new byte[9]);
        Settings.Reread();
        Assert.Equal(3, Settings.Int("a", 3));
    }

    [Fact]
    public void Files_are_written_whole_moved_listed_and_deleted()
    {
        Files.Write("cache/Item.12", [1, 2, 3]);
        Files.Write("cache/item.13", [1]);
        using (var stream = Files.Create("tmp/a"))
            stream.Write([4, 5]);
        // Move replaces the file that is already there. The using block has closed the stream by
        // then, so its bytes are complete.
        Files.Move("tmp/a", "cache/Item.12");
        Assert.Equal([4, 5], Files.Read("cache/Item.12"));
        Assert.Equal(2, Files.Length("cache/Item.12"));
        // Upper and lower case count, also on a disk that ignores them; for the same reason the
        // pattern below leaves out "item.13".
        Assert.False(Files.Exists("cache/ITEM.12"));
        Assert.Equal(["cache/Item.12"], Files.List("cache", "Item.*"));
        Files.Delete("cache");
        Assert.Empty(Files.List("cache"));
    }

    /// <summary>
    /// Backslashes and drive letters only lead out of the folder on Windows, but these names have
    /// to be refused on other platforms as well.
    /// </summary>
    [Theory]
    [InlineData("/etc/passwd")]
    [InlineData("a/../../b")]
    [InlineData("..\\b")]
    [InlineData("C:b")]
    public void Names_that_lead_out_of_the_folder_are_refused(string name) =>
        Assert.Throws<ArgumentException>(() => Files.Write(name, []));

    [Fact]
    public void Shipped_files_come_in_a_later_frame()
    {
        var shipped = ShippedFiles.Folder;
        ShippedFiles.Folder = folder;
        File.WriteAllBytes(Path.Combine(folder, "a.bundle"), [7]);
        var request = ShippedFiles.Read("a.bundle");
        var missing = ShippedFiles.Read("b.bundle");
        // Even a file that exists isn't there at once: the answer arrives while Until lets frames
        // pass. A missing one ends its wait with an Error, not with an exception.
        Assert.False(request.Done);
        Until(() => !request.Waiting && !missing.Waiting);

        Assert.Equal([7], request.Bytes);
        Assert.Equal("No file 'b.bundle' was shipped.", missing.Error);
        ShippedFiles.Folder = shipped;
    }
}
