/*
 * Runs the SoundManager from request to audible output. The dictionary server plays the content
 * server: Deliver copies an entry into the game's files and reports its path, or null if there is
 * none. Hear mixes the next stretch of sound and returns its peak, which also moves playback on,
 * so waiting for a level lets the music run. Tests change the server's entries to make files
 * missing, damaged or available later, and recognise a cue by its level. Bank and LoadVoice build
 * the files for this.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Runtime.CompilerServices;
using Dravik;
using Yarv.Networking;

namespace Yarv.Tests;

public sealed class SoundTests : ServiceTest
{
    /// <summary>
    /// Must stand before the two presets: static fields are set in the order of the text, and Bank
    /// puts Tone into each cue. The tone peaks at about 0.5, so a cue's volume times 0.5 is the
    /// level that the tests expect.
    /// </summary>
    static readonly byte[] Tone = File.ReadAllBytes(Beside("../../Engine.Tests/Sound/tone.ogg"));
    static readonly byte[] PresetSE = Bank(("se_00000001", "se", 1, false));
    static readonly byte[] PresetBGM = Bank(("BGM_title", "bgm", 1, true));

    /// <summary>
    /// Belongs to one test instance, so a test may add, cut or remove banks without touching the
    /// others.
    /// </summary>
    readonly Dictionary<string, byte[]> server = new()
    {
        ["sound/bgm/bgm_field.bank"] = Bank(("BGM_field", "bgm", 0.5f, true)),
        ["sound/bgm/bgm_battle.bank"] = Bank(("BGM_battle", "bgm", 0.2f, true)),
        ["sound/se/se.bank"] = Bank(("se_20000001", "se", 1, false)),
    };

    readonly SoundManager sound;

    /// <summary>
    /// Runs once, after the static fields above are set, and packs the preset banks into the
    /// resources that come with the game.
    /// </summary>
    static SoundTests()
    {
        var bundle = new BundleWriter();
        bundle.Add("Sound/SE/PresetSE.bytes", new BytesAsset { Bytes = PresetSE });
        bundle.Add("Sound/BGM/PresetBGM.bytes", new BytesAsset { Bytes = PresetBGM });
        Resources.Open(bundle.ToArray());
    }

    public SoundTests() : base("BGMMaxVolume", "SEMaxVolume", "VoiceMaxVolume")
    {
        // Levels are compared with fixed numbers, so the player's own volumes must be at their
        // full value.
        Settings.Set("BGMMaxVolume", 1f);
        Settings.Set("SEMaxVolume", 1f);
        Credentials.Use(new Credential("https://localhost", "https://localhost", "https://localhost") { CertificatePins = [] });
        AssetManager.InitializeAssetManager();
        // Leaves only nine bytes of the preset on the disk before the manager is created, as a
        // broken installation would.
        Files.Write("Sound/SE/PresetSE.bytes", PresetSE.AsSpan(0, 9));
        sound = SoundManager.CreateObject();
        sound.ResourceManager.Download = Deliver;
    }

    public override void Dispose()
    {
        base.Dispose();
        // The mixer is static, so what still sounds is mixed away here and not heard by the next
        // test.
        Hear(1);
    }

    [Fact]
    public void Buttons_sound_before_anything_was_downloaded_even_after_a_broken_installation()
    {
        // The server has no preset bank, so this sound can only come from the resources.
        var click = sound.Load(SoundType.SE, "SE_CLICK");
        click.Play();
        // A sound counts as playing from the call on, even while its bank is loading.
        Assert.True(click.IsPlaying());
        Until(() => !click.IsLoading());
        Frame();

        Assert.True(Hear() > 0.1f);
        // The cut file has been replaced by the whole preset.
        Assert.Equal(PresetSE, Files.Read("Sound/SE/PresetSE.bytes"));
    }

    [Fact]
    public void The_most_important_music_plays_and_the_other_comes_back_after_it()
    {
        sound.RequestBGM("BGM_field", 0, 0);
        Until(() => Hear() > 0);
        // 0.5 of the tone times 0.5 of the cue.
        Assert.Equal(0.25f, Hear(), 0.03f);

        sound.RequestBGM("BGM_battle", 0.5f, 0, SoundManager.BATTLE_BGM_PRIORITY);
        // This takes the place of the field's music at the default priority and waits silently
        // behind the battle's.
        sound.RequestBGM("BGM_title", 0.5f, 0);
        Frames(10);
        Assert.True(sound.IsPlayingBGM("BGM_battle"));
        Assert.InRange(Hear(0.01), 0.05f, 0.22f);       // the old one fades out first

        // The battle cue has volume 0.2, so 0.1 means that its fade is over.
        Until(() => System.Math.Abs(Hear() - 0.1f) < 0.02f);
        sound.StopBGM(0, 0.4f, SoundManager.BATTLE_BGM_PRIORITY);
        // The title cue has volume 1 and nears 0.5 at the end of its fade. The field's could not
        // pass 0.25.
        Until(() => Hear() > 0.45f);
        Assert.True(sound.IsPlayingBGM("BGM_title"));

        sound.StopBGM(0.1f, 0);
        Until(() => Hear() == 0);
        Assert.False(sound.IsPlayingBGM());
    }

    [Theory]
    [InlineData(0, 0.2f, 0.3f)]
    [InlineData(SoundManager.BATTLE_BGM_PRIORITY, 0, 0.1f)]
    public void Music_of_a_place_goes_on_where_it_stopped_and_that_of_a_fight_begins_anew(int priority, float from, float to)
    {
        sound.RequestBGM("BGM_field", 0, 0, priority, startTime: 0.2f);
        // Short steps of 0.01 seconds keep listening from moving the music far past the position
        // that is checked.
        Until(() => Hear(0.01) > 0);
        sound.StopBGM(0, 0, priority);
        Until(() => Hear(0.01) == 0);
        sound.RequestBGM("BGM_field", 0, 0, priority);
        Until(() => Hear(0.01) > 0);
        // The second request names no start time. At priority 0 the music resumes behind the 0.2
        // seconds where it began; at the battle's priority it is back near the start.
        Assert.InRange(sound.GetCurrentBGMTime(), from, to);
    }

    /// <summary>Such as that of a player who gives up fishing as soon as he has begun, or comes back when the music has stopped.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_last_fade_of_the_music_counts_and_all_are_told_of_their_end(bool isStopped)
    {
        var ends = 0;
        sound.RequestBGM("BGM_field", 0, 0);
        Until(() => Hear() > 0);
        // Heads for volume 0.2 within a second and is overtaken by the second fade, yet its
        // callback must still run for the count to reach 2.
        sound.BGMFade(0.2f, 1, () => ends++);
        Frames(5);
        if (isStopped)
            sound.StopBGM(0, 0);
        Until(() => sound.IsPlayingBGM() != isStopped);
        sound.BGMFade(1, 0.2f, () => ends++);
        Until(() => ends == 2);
        // If the first fade were still at work, it would pull the volume away from 1 during these
        // frames.
        Frames(20);
        Assert.Equal(1, sound.GetBGMVolume());
    }

    [Fact]
    public void Music_that_was_loaded_before_plays_at_once_also_under_a_more_important_one()
    {
        sound.RequestBGM("BGM_battle", 0, 0, SoundManager.BATTLE_BGM_PRIORITY);
        Until(() => sound.IsPlayingBGM("BGM_battle"));
        var field = sound.DownloadBGM("BGM_field");
        Until(() => !field.IsLoading);
        // Another download would now fail, so the music has to come from what is already loaded.
        server.Remove("sound/bgm/bgm_field.bank");
        sound.PlayBGM(field, 0, 0);
        // PlayBGM is heard although the battle's music was requested with the battle's priority;
        // when it stops, that music returns.
        Until(() => sound.IsPlayingBGM("BGM_field"));
        Frames(2);
        Assert.Equal(0.25f, Hear(), 0.03f);

        sound.StopBGM(0, 0);
        // A count of 0 shows that the manager has let go of the loaded music as well.
        Until(() => sound.IsPlayingBGM("BGM_battle") && field.RefCount == 0);
    }

    [Fact]
    public void Music_that_can_not_be_had_leaves_silence_until_the_next_request()
    {
        sound.RequestBGM("BGM_lost", 0, 0, 5);
        // The download has failed, but the request stays noted under its priority.
        Until(() => !sound.IsPlayingBGM() && sound.IsRequestingBGM(5));
        server["sound/bgm/bgm_lost.bank"] = Bank(("BGM_lost", "bgm", 0.5f, true));
        // The new request makes the manager try again. The lost music can now be had, and its
        // priority of 5 puts it before the field's.
        sound.RequestBGM("BGM_field", 0, 0);

        Until(() => Hear() > 0);
        Assert.True(sound.IsPlayingBGM("BGM_lost"));
    }

    [Fact]
    public void Music_waits_while_its_damaged_file_is_fetched_anew()
    {
        var whole = server["sound/bgm/bgm_field.bank"];
        // The first delivery is cut to nine bytes. The replaced download puts the whole bank in
        // place before it reports, so the second attempt succeeds.
        server["sound/bgm/bgm_field.bank"] = whole[..9];
        sound.ResourceManager.Download = (name, onEnd) =>
        {
            Files.Write(name, server[name]);
            server[name] = whole;       // it may be asked for again before this call ends
            onEnd(Files.PathOf(name));
        };

        sound.RequestBGM("BGM_field", 0, 0);
        Until(() => Hear() > 0);
    }

    [Fact]
    public void One_cue_sounds_once_a_frame_and_its_source_goes_with_the_last_holder()
    {
        var holders = Enumerable.Range(0, 3).Select(_ => sound.Load(SoundType.SE, "se_20000001")).ToList();
        Until(() => !holders[0].IsLoading());
        holders.ForEach(holder => holder.Play());
        // Three plays in one frame sound like a single one; added up they would pass 0.5 by far.
        Assert.Equal(0.5f, Hear(0.05), 0.05f);

        holders.ForEach(holder => holder.Release());
        // Releasing does not remove the source at once: the holders still know their group here
        // and lose it, as -1, in a later frame.
        Assert.All(holders, holder => Assert.Equal(SoundGroup.OutGame, holder.GetGroupId()));
        Until(() => holders.TrueForAll(holder => holder.GetGroupId() == -1));
    }

    [Fact]
    public void A_quiet_sound_leaves_others_of_its_group_as_loud_as_they_were()
    {
        var (loud, quiet) = (sound.Load(SoundType.SE, "se_20000001"), sound.Load(SoundType.SE, "se_20000001"));
        Until(() => !loud.IsLoading());
        loud.Play();
        // Puts the two plays into different frames, so the second is not dropped as a repeat of
        // the first.
        Frame();
        quiet.SetVolume(0);
        quiet.Play();
        // Both holders share one cue and one group, but the volume of 0 belongs to the quiet one
        // alone.
        Assert.Equal(0.5f, Hear(0.05), 0.05f);
    }

    [Fact]
    public void A_sound_that_can_not_be_loaded_stays_silent_and_is_asked_for_again()
    {
        var line = sound.Load(SoundType.Voice, "TPS_00000005");
        line.Play();
        line.Release();
        // Deliver reports the missing bank within the call, so the load has already failed without
        // a frame passing.
        Assert.Equal((false, -1), (line.IsLoading(), line.GetGroupId()));

        server["sound/voice/tips.bank"] = Bank(("TPS_00000005", "voice", 1, false));
        // The failure is not remembered: the same name is requested again and finds the bank added
        // above.
        line = sound.Load(SoundType.Voice, "TPS_00000005");
        line.Play();
        Until(() => Hear() > 0.1f);
    }

    [Fact]
    public void Who_wants_silence_has_it_also_after_the_next_start()
    {
        sound.RequestBGM("BGM_field", 0, 0);
        Until(() => Hear() > 0);
        sound.VolumeManager.DeadeningSound();
        Until(() => Hear() == 0);
        // A new controller reads the stored volumes, as the next start of the game would.
        new SoundVolumeController().GetSettingVolumes(out var music, out var effects, out var voices);
        Assert.Equal((0, 0, 0), (music, effects, voices));
    }

    [Fact]
    public void A_clip_speaks_the_lines_of_its_scene()
    {
        server["sound/voice/scv_0102.bank"] = Bank(("SCV_0102_00000012_0003", "voice", 1, false));
        var speaker = new SceneObject("scene").Add<PlayVoiceHelper>();
        (speaker.PlaceId, speaker.OasisId, speaker.VoiceId) = (1, 2, 12);
        speaker.PlayVoice(3);
        Until(() => Hear() > 0.1f);
    }

    /// <summary>
    /// The compiler fills in the path of the calling source file, so the tests need the source tree
    /// at the place where they were built.
    /// </summary>
    static string Beside(string name, [CallerFilePath] string file = "") => Path.Combine(Path.GetDirectoryName(file)!, name);

    [Fact]
    public void A_voice_fades_while_it_speaks()
    {
        var voice = LoadVoice(("0076", 1));
        var ends = 0;
        // Nothing is playing yet, so this fade does nothing and its callback is not called either.
        voice.FadeVoice(0, 0, () => ends++);
        Frames(2);
        Assert.Equal(0, ends);      // there was nothing to fade

        voice.Play(76, false, false);
        Until(() => Hear() > 0.4f);
        voice.FadeVoice(0, 0.1, () => ends++);
        Until(() => ends > 0);
        // A fade to 0 only silences the voice; the looping line goes on until it is released.
        Assert.Equal((0f, true), (Hear(), voice.IsPlaying));
        voice.Release();
    }

    /// <summary>The line itself is loud, its second variant low.</summary>
    [Theory]
    [InlineData(0, 0.4f, 1)]
    [InlineData(1, 0.4f, 1)]
    [InlineData(2, 0.05f, 0.2f)]
    public void Timelines_let_their_character_speak(int variant, float least, float most)
    {
        CharacterManager.CreateObject();
        var speaker = TestCharacter.Create();
        speaker.VoiceController = LoadVoice(("0076", 1), ("0076_2", 0.2f));
        // Variants 0 and 1 both lead to the line itself, at about 0.5. Variant 2 leads to
        // "0076_2", whose volume of 0.2 gives about 0.1.
        new ActionObjectEventVoice { VoiceId = 76, VoiceSubId = variant }.OnReach(new ActionEventParam { Owner = speaker });
        var heard = 0f;
        Until(() => (heard = Hear()) > 0);
        // The first stretch may catch only the beginning of the line, so the louder of two counts.
        Assert.InRange(System.Math.Max(heard, Hear()), least, most);
        speaker.VoiceController.Release();
    }

    /// <summary>A boss enters as a copy.</summary>
    [Fact]
    public void The_copy_of_a_character_has_its_voice()
    {
        CharacterManager.CreateObject();
        var (boss, copy) = (TestCharacter.Create(), TestCharacter.Create());
        boss.VoiceController = LoadVoice(("0219", 1));
        boss.CopyForClone(copy);
        Until(() =>
        {
            if (!copy.VoiceController!.IsPlaying)
                copy.PlayVoice(CharacterVoiceUtils.voiceIdAngry, checkVisible: false, checkEvent: false);
            return Hear() > 0.4f;
        });
        // The copy's controller is released apart from the boss's.
        copy.VoiceController!.Release();
        boss.VoiceController.Release();
    }

    /// <summary>
    /// Puts a bank and its binder on the server, loads them as the voice of character 12 and
    /// returns once the loading coroutine has ended. The lines loop, so they sound until they are
    /// stopped, and the caller has to release the controller.
    /// </summary>
    CharacterVoiceController LoadVoice(params (string Line, float Volume)[] lines)
    {
        const string sheet = "GEV_00000012";
        // The name comes from the game's own path rules, so the entry lies where the controller
        // will ask for it.
        var bank = AssetPath.Sound.GetCueSheetFileName(SoundType.Voice, sheet);
        var binder = new SoundBinder();
        binder.AddCueSheetFile(sheet, [.. lines.Select(line => $"{sheet}_{line.Line}")]);
        // This file only serves to get the binder's bytes; the game fetches its copy from the
        // server under the bank's name with another extension.
        binder.WriteFile(Files.PathOf("binder"));
        server[bank] = Bank([.. lines.Select(line => ($"{sheet}_{line.Line}", "voice", line.Volume, true))]);
        server[Path.ChangeExtension(bank, ".binder")] = Files.Read("binder");
        var voice = new CharacterVoiceController(12, new SceneObject("speaker"));
        var loading = sound.Run(voice.Load());
        Until(() => loading.Ended);
        return voice;
    }

    /// <summary>
    /// Builds a bank in memory whose cues all hold the same tone and differ in name, category,
    /// volume and looping. A LoopEnd of 0 marks a cue that plays once.
    /// </summary>
    static byte[] Bank(params (string Name, string Category, float Volume, bool Loops)[] cues)
    {
        var file = new MemoryStream();
        SoundBankFile.Write(file, [.. cues.Select(cue => new SoundCue
        {
            Name = cue.Name,
            Category = cue.Category,
            Volume = cue.Volume,
            LoopStart = 4800,
            LoopEnd = cue.Loops ? 19200 : 0,
            Variants = [Tone],
        })]);
        return file.ToArray();
    }

    /// <summary>Highest level of the next sound.</summary>
    static float Hear(double seconds = 0.1)
    {
        // The length decides how far the sound moves on: 0.1 seconds give 9600 values. The cast
        // comes before the doubling, so the length is always even.
        var heard = new float[(int)(seconds * 48000) * 2];
        Sound.Mix(heard);
        return heard.Max(System.Math.Abs);
    }

    /// <summary>
    /// Stands in for the download. The file is written before onEnd is called, as the receiver may
    /// open it at once, and the whole runs within the call.
    /// </summary>
    void Deliver(string name, Action<string?> onEnd)
    {
        if (server.TryGetValue(name, out var bank))
            Files.Write(name, bank);
        onEnd(server.ContainsKey(name) ? Files.PathOf(name) : null);
    }
}
