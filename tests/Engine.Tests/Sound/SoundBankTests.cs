/*
 * Writes cues in the bank format, to memory or to a temporary file, and checks what comes back.
 * File makes the bytes for the tests of the format itself. The two Opened overloads go through
 * SoundBank.Open and spin until Loading ends, because the bank is filled on a worker. The emitter
 * tests use the cue overload too, whose file is already deleted when it returns the bank.
 */
using System;
using System.IO;
using System.Threading;

public class SoundBankTests
{
    static readonly SoundCue Bell = new()
    {
        Name = "bell",
        Category = "jingle",
        Volume = 0.7f,
        LoopStart = 4800,
        LoopEnd = 19200,
        Variants = [Tone.Ogg, Tone.Ogg],
    };

    [Fact]
    public void Cues_keep_their_settings_and_sounds()
    {
        var cue = Assert.Single(SoundBankFile.Read(File(Bell)));

        Assert.Equal((Bell.Name, Bell.Category, Bell.Volume), (cue.Name, cue.Category, cue.Volume));
        Assert.Equal((Bell.LoopStart, Bell.LoopEnd, Bell.Streamed), (cue.LoopStart, cue.LoopEnd, cue.Streamed));
        Assert.All(cue.Variants, variant => Assert.Equal(Tone.Ogg, variant.ToArray()));
    }

    /// <summary>
    /// Each length must stay below the size of the written file, or the slice itself would throw
    /// ArgumentOutOfRangeException before the reader is asked.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(7)]
    [InlineData(30)]
    [InlineData(5000)]
    public void A_cut_off_file_is_refused(int length) =>
        Assert.Throws<InvalidDataException>(() => SoundBankFile.Read(File(Bell)[..length]));

    [Fact]
    public void A_bank_opens_on_a_worker()
    {
        var bank = Opened(Bell);
        bank.Close();

        Assert.False(bank.Failed);
        Assert.Equal(2, bank.Find("bell")!.Variants.Count);
        Assert.Same(bank.Find("bell")!.Variants[0], bank.Find("bell")!.Variants[1]);      // equal recordings are decoded once
        Assert.Null(bank.Find("Bell"));
    }

    [Fact]
    public void A_missing_file_fails_and_ends_the_wait()
    {
        var bank = Opened("/nowhere/at.bank");
        bank.Close();

        Assert.True(bank.Failed);
    }

    internal static SoundBank Opened(params SoundCue[] cues)
    {
        var path = Path.GetTempFileName();
        System.IO.File.WriteAllBytes(path, File(cues));
        var bank = Opened(path);
        System.IO.File.Delete(path);
        return bank;
    }

    static SoundBank Opened(string path)
    {
        var bank = SoundBank.Open("test", path);
        // A failed load has to end Loading as well, or the missing file would use up the 30
        // seconds.
        Assert.True(SpinWait.SpinUntil(() => !bank.Loading, TimeSpan.FromSeconds(30)));
        return bank;
    }

    static byte[] File(params SoundCue[] cues)
    {
        var stream = new MemoryStream();
        SoundBankFile.Write(stream, cues);
        return stream.ToArray();
    }
}
