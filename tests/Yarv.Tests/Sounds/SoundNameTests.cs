/*
 * Checks the parts of the sound code that work without playing anything: the names of voice lines
 * and their banks, the group of an effect, the stack of group volumes and the binder that maps
 * lines to banks. The base class gives each test a temporary folder, where the binder's file is
 * written.
 */
using System.IO;

namespace Yarv.Tests;

public sealed class SoundNameTests : ServiceTest
{
    /// <summary>
    /// The prefix decides how much of the line's name remains: scenario and event lines keep only
    /// the first number, and tips share one bank. The result is in lower case.
    /// </summary>
    [Theory]
    [InlineData("GEV_00001234_0007", "gev_00001234")]
    [InlineData("SCV_0102_00000012_0003", "scv_0102")]
    [InlineData("ETV_0007_00000012_0003", "etv_0007")]
    [InlineData("TPS_00000005", "tips")]
    [InlineData("Narrator_0003", "narrator")]
    public void A_line_tells_its_bank(string line, string bank) => Assert.Equal(bank, VoiceName.GetVoiceCueSheetName(line));

    [Fact]
    public void Lines_of_events_and_of_other_places_have_names()
    {
        // The numbers change places: 12, 7, 3 becomes 0007, 00000012, 0003. The optional fourth is
        // appended without leading zeros.
        Assert.Equal(
            ("ETV_0007_00000012_0003", "ETV_0007_00000012_0003_5", "etv_0007_00000012"),
            (VoiceName.GetEventVoice(12, 7, 3), VoiceName.GetEventVoice(12, 7, 3, 5), VoiceName.GetEventAsset(12, 7)));
        Assert.Equal(("VOC_00000012_0003", "voc_00000012"), (VoiceName.GetOtherVoice(12, 3), VoiceName.GetOtherAsset(12)));
        // The last two arguments are joined, so 1 and 2 become 0102.
        Assert.Equal(("gev_00000012", "scv_0102_00000012"), (VoiceName.GetGeneralAsset(12), VoiceName.GetScenarioAsset(12, 1, 2)));
    }

    /// <summary>
    /// Only effects whose name is "se_" and a number have a group of their own; a name without a
    /// number and a jingle fall back to the default.
    /// </summary>
    [Theory]
    [InlineData(SoundType.SE, "se_10000000", SoundGroup.Battle)]
    [InlineData(SoundType.SE, "se_20000000", SoundGroup.OutGame)]
    [InlineData(SoundType.SE, "se_00000001", SoundGroup.OutGame)]
    [InlineData(SoundType.SE, "SE101", SoundGroup.Default)]
    [InlineData(SoundType.SE, "se_abc", SoundGroup.Default)]
    [InlineData(SoundType.Jingle, "se_10000000", SoundGroup.Default)]
    public void An_effect_tells_its_group(SoundType type, string cue, int group) => Assert.Equal(group, SoundGroup.GetId(type, cue));

    [Fact]
    public void Group_volumes_come_back_in_turn()
    {
        var volumes = new SoundVolumeController();
        volumes.SetGroupVolume(SoundGroup.Battle, 0);
        volumes.SetGroupVolume(SoundGroup.Battle, 0.5f);
        float Next()
        {
            var volume = volumes.GetGroupVolume(SoundGroup.Battle);
            volumes.ResetGroupVolume(SoundGroup.Battle);
            return volume;
        }

        // The volumes form a stack: the newest comes first, each reset uncovers the one before,
        // and an empty stack gives 1 however often it is reset.
        Assert.Equal([0.5f, 0, 1, 1], [Next(), Next(), Next(), Next()]);
    }

    [Fact]
    public void A_binder_finds_its_lines_again_and_refuses_damaged_files()
    {
        var path = Path.Combine(Engine.Files.Folder, "voices.binder");
        var written = new SoundBinder();
        written.AddCueSheetFile("GEV_00000012", ["GEV_00000012_0001", "GEV_00000012_0002"]);
        written.AddCueSheetFile("GEV_00000012@01", ["GEV_00000012_0002", "GEV_00000012_0003"]);
        written.WriteFile(path);
        var binder = new SoundBinder();
        binder.LoadFile(path);

        // Both banks hold this line, and the one added first wins.
        Assert.Equal("GEV_00000012", binder.GetCueSheetName("GEV_00000012_0002"));
        Assert.Equal("GEV_00000012@01", binder.GetCueSheetName("GEV_00000012_0003"));
        Assert.Null(binder.GetCueSheetName("GEV_00000012_0004"));

        var whole = File.ReadAllBytes(path);
        byte[] endless = [4, 0, 0, 0, 64, 255, 255, 255, 127];      // announces more banks than fit into memory
        // The cases are an empty file, one that lacks its last nine bytes, two with their first
        // four bytes replaced, and one with a huge count. Assert.Throws accepts only the exact
        // exception type, so an overflow or a failed allocation would not pass.
        foreach (var damaged in new[] { [], whole[..^9], [255, 255, 255, 127, .. whole[4..]], [3, 0, 0, 0, .. whole[4..]], endless })
        {
            File.WriteAllBytes(path, damaged);
            Assert.Throws<InvalidDataException>(() => new SoundBinder().LoadFile(path));
        }
    }
}
