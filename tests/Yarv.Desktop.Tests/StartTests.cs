/*
 * Leads a player from the start of the game to the field, by the plain way and through refused
 * calls, stopped servers, lost or damaged files and random taps. A test first queues what is to go
 * wrong in NextReplies, then calls Start or Register, and answers the dialogs by the text on their
 * buttons. EnterField is for a way that passes the title, ArriveInField for one that doesn't.
 * Calls then shows how often a request was made, and Logged what the game complained of.
 */
using System;
using System.Linq;
using System.Numerics;
using System.Text.Json;
using System.Threading.Tasks;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

public sealed class StartTests : GameTest
{
    const string Shop = "お店";

    [Fact]
    public void A_new_player_gives_a_name_and_is_in_the_field_where_the_next_start_leads_at_once()
    {
        Register("ひなた");
        ArriveInField();
        Assert.Equal("ひなた", UserManager.I.MyUserModel!.Name);

        Start();
        // Waits for either outcome, so that a start which stops at the title fails at the
        // assertion below and not by running out of time.
        Until(() => IsInField || Sees(Title), "the field");
        Assert.False(Sees(Title));
        Assert.Empty(Logged);
    }

    [Fact]
    public void An_account_outlives_a_login_that_fails()
    {
        Register("そうた");
        ArriveInField();

        // Queued before Start, because the login that it spoils comes during the start.
        NextReplies.Refuse("/school/login", Refusal(StatusCode.ErrUnknown));
        Start();
        Tap("OK");
        Tap("OK");
        EnterField();
        Assert.Equal("そうた", UserManager.I.MyUserModel!.Name);
        // One registration over both starts shows that the failed login did not cost the account.
        Assert.Single(Calls("/user/register"));
    }

    [Fact]
    public void Only_a_player_whom_the_servers_dont_know_registers_again()
    {
        Register("つむぎ");
        ArriveInField();

        // Same call and same two taps as for the unknown error; only the status code differs, and
        // it alone leads on to a new name.
        NextReplies.Refuse("/school/login", Refusal(StatusCode.ErrUserNotFound));
        Start();
        Tap("OK");
        Tap("OK");
        EnterName("りく");
        ArriveInField();
        Assert.Equal("りく", UserManager.I.MyUserModel!.Name);
    }

    [Fact]
    public void A_player_whose_data_are_damaged_may_begin_anew()
    {
        Register("つむぎ");
        ArriveInField();

        var refusal = Refusal(StatusCode.ErrUserNotFound);
        // Replaces the Close that Refusal sets, so the player gets a question to answer with いいえ
        // instead of an OK.
        refusal.ActionType = ErrorActionType.RetryTitle;
        NextReplies.Refuse("/school/login", refusal);
        Start();
        Tap("いいえ");
        EnterName("りく");
        ArriveInField();
        Assert.Equal("りく", UserManager.I.MyUserModel!.Name);
    }

    [Fact]
    public void A_first_start_asks_for_the_content_until_it_is_told()
    {
        NextReplies.Refuse("/school/version", Refusal(StatusCode.ErrUnknown));
        // Drops the version that is already held, so that this start has to ask for it and meets
        // the refusal.
        ResourceVersion.DestroyInstance();
        Start();
        Tap("OK");
        Read(Title);
    }

    [Fact]
    public void Whoever_decides_twice_or_fails_to_log_in_is_registered_once()
    {
        // The delay keeps the registration under way while 決定 is tapped again. The refused login
        // then brings the OK and one more 決定, and neither may register a second time.
        NextReplies.Delay("/user/register", TimeSpan.FromSeconds(1));
        NextReplies.Refuse("/school/login", Refusal(StatusCode.ErrUnknown));
        Register("ひなた");
        Tap("決定");
        Tap("OK");
        Tap("決定");
        ArriveInField();
        Assert.Single(Calls("/user/register"));
    }

    [Fact]
    public async Task A_start_waits_for_servers_that_dont_answer()
    {
        await StopServers();
        Start();
        // The servers come back only once the question is on the screen, so はい is what makes the
        // start go on.
        Until(() => Sees("リトライ"), "リトライ");
        await StartServers();
        Tap("はい");
        Read(Title);
    }

    [Fact]
    public async Task A_lost_file_leads_to_the_title_and_the_game_goes_on()
    {
        var find = await Lose("ui/prefab/panelbattle");
        Register("ひなた");
        Read("ファイルが存在しません");
        // Called before OK, since the way through the title to the field needs the file that Lose
        // took.
        find();
        Tap("OK");
        EnterField();
    }

    [Theory]
    [InlineData("はい")]
    [InlineData("いいえ")]
    public void Damaged_files_are_fetched_anew_whatever_the_player_answers(string answer)
    {
        Register("ひなた");
        ArriveInField();
        var files = Files.List("AssetBundles", subfolders: true);
        // One byte is left in each file, so it still exists and only a look at its content or
        // length tells the damage.
        foreach (var file in files)
            Files.Write(file, [1]);

        Start();
        // Answers as often as the question comes, and taps the title only while no question is
        // open.
        Until(() =>
        {
            if (Sees("リトライ"))
                Tap(answer);
            else if (Texts().Find(label => label.Text == Title) is { } title)
                Tap(title);
            return IsInField;
        }, "the field");
        var sounds = files.Single(file => file.Contains("/se.bank"));
        // A length above 1 tells a fetched file from the single byte written above. The field may
        // be reached before this file is back, hence a wait of its own.
        Until(() => Files.Exists(sounds) && Files.Length(sounds) > 1, sounds);
        Assert.DoesNotContain(Logged, line => line.StartsWith("Exception"));
    }

    [Fact]
    public void Nobody_gets_into_the_field_without_a_deck()
    {
        // Without a deck the start ends in a dialog, and after OK the player has to pass the title
        // again.
        NextReplies.Refuse("/deck/current", Refusal(StatusCode.ErrUnknown));
        Register("ひなた");
        Tap("OK");
        EnterField();
    }

    [Fact]
    public void The_pictures_of_the_first_download_stay_until_the_story_is_ready()
    {
        Register("ひなた");
        ArriveInField();
        UIManager.I.CreateFirstDownloadingPanel(static panel => panel.Show(PreDownload.Step.TerraEnd));
        Until(static () => UIManager.I.PanelFirstDownloading is { IsOpeningOrClosing: true }, "the pictures");
        Tap(new Vector2(Screen.Width, Screen.Height) / 2);      // the second touch of a hasty finger on OK
        Frames(60);
        Tap("これから始まる冒険は");
        Read("けれど恐れることはない");

        var pictures = UIManager.I.PanelFirstDownloading!;
        // Prepares a panel that is already open. The second text must still be there to tap
        // afterwards, so this may not set the pictures back to their first page.
        pictures.OnPrepareOpening();
        Frames(60);
        Tap("けれど恐れることはない");
        // The variable is never set again, so it equals null only by the object's own comparison
        // once it is gone. That is why IsFinished can still be read from it below.
        Until(() => pictures == null, "the end of the pictures");
        Assert.True(pictures!.IsFinished);
    }

    [Fact]
    public void Whoever_taps_on_everything_ends_in_the_field_with_one_account()
    {
        // A fixed seed makes the same sequence of random numbers in each run.
        var random = new System.Random(1);
        Start();
        Until(() =>
        {
            TapAnything(random);
            return IsInField;
        }, "the field");
        Assert.Single(Calls("/user/register"));
        Assert.DoesNotContain(Logged, IsFault);
    }

    [Fact]
    public void A_return_to_the_title_begins_once_and_leads_back()
    {
        Register("ひなた");
        ArriveInField();
        // The return has to work even when the time scale has been stopped.
        TimeManager.I.StopTimeScale();
        SceneManager.I.RebootTitle(true);
        SceneManager.I.RebootTitle(false);
        EnterField();
        // One login belongs to the registration and one to the return; a third would mean that the
        // second RebootTitle had begun a return of its own.
        Assert.Equal(2, Calls("/school/login").Count());
        Assert.DoesNotContain(Logged, line => !line.StartsWith("Info"));
    }

    [Fact]
    public void Whoever_has_chosen_a_character_first_is_registered_and_gets_into_the_field()
    {
        Start();
        Read(Title);

        // Sets the name and the state directly, past the usual entry of a name, so the choice of a
        // character comes before the registration.
        GlobalDataManager.I.UserName = "つむぎ";
        BootSceneManager.I.ChangeState<BootSceneManagerStateIntroduction>();
        Answer("まっすぐに、立てなおす！");
        Read("この子で はじめる！");
        // The text can be read while the panel's input is still locked, and a tap at that time
        // would be lost.
        Until(static () => UIManager.I.FindPanel<PanelIntroduction>() is { InputLocker.IsLocked: false }, "the character");
        Tap("この子で はじめる！");
        ArriveInField();
        Assert.Equal("つむぎ", UserManager.I.MyUserModel!.Name);
        Assert.Single(Calls("/user/register"));
    }

    [Fact]
    public void An_update_is_still_noticed_when_the_first_look_at_it_fails()
    {
        Register("ひなた");
        ArriveInField();
        var masters = MasterDataManager.I;
        var version = ResourceVersion.I.ServerMasterVersion;
        // Makes the masters look out of date. The refused look has to leave the -1 in place, as a
        // version noted too early would hide the update from the second look.
        masters.UpdateCurrentVersion(-1);
        NextReplies.Refuse("/school/version", Refusal(StatusCode.ErrUnknown));
        GlobalDataManager.I.UpdateAvailableFastTravelIds(true);
        Tap("OK");
        Assert.Equal(-1, masters.CurrentVersion);

        GlobalDataManager.I.UpdateAvailableFastTravelIds(true);
        Until(() => masters.CurrentVersion == version, "the version");
    }

    [Fact]
    public void A_closed_place_tells_why()
    {
        const string reason = "そうじ中";
        Register("ひなた");
        EnterShop();
        UserManager.I.MyUserModel!.TutorialStatus = 150;        // the boss rush comes later
        // The buttons take over the changed tutorial status only when they are told to.
        foreach (var button in UIManager.I.PanelGlobalMenu!.Buttons)
            button.SyncEnabled();
        Tap("ラッシュ");
        Read(reason);
        Tap("とじる");
        Until(() => !Sees(reason), "the end of the dialog");
        Assert.True(Sees(Shop));
    }

    [Fact]
    public void Frames_in_the_school_allocate_nothing_while_the_player_looks_on()
    {
        Register("ひなた");
        EnterShop();
        ((RecordingDevice)GraphicsDevice.Current).Records = false;
        SoundManager.I.StopBGM(0, 0);        // a thread of its own reads it where there is a loudspeaker
        SoundManager.I.StopEnvironmentAll();
        // Measures again until one stretch comes out at zero, so what is allocated while the play
        // settles doesn't count.
        Until(static () => AllocatedBy(20) == 0, "steady play");
    }

    [Fact]
    public void A_file_names_other_servers_to_play_on()
    {
        (Servers with { Host = "https://localhost:1", TableCipherKey = new byte[32] }).Use();
        // Another host is in use by now, so registering shows that the servers read from the file
        // have taken its place. Servers itself still holds the right ones, since a with expression
        // changes only a copy.
        Files.Write("servers.json", JsonSerializer.SerializeToUtf8Bytes(Servers, JsonSerializerOptions.Web));
        ProgramOptions.Parse(["--servers", Files.PathOf("servers.json")])!.Servers!.Use();
        Register("ひなた");
        ArriveInField();
    }

    [Theory]
    [InlineData(2)]
    [InlineData(11)]
    public async Task Whatever_goes_wrong_while_a_player_taps_on_everything_the_game_goes_on(int seed)
    {
        var random = new System.Random(seed);
        string[] calls = ["/user/register", "/school/login", "/school/version", "/school/master", "/deck/current", "/school/start-up", "/gold/list"];
        Start();
        for (var step = 0; step < 250; step++)
        {
            // Five of the 40 numbers bring a mishap, one step in eight, or about 31 in 250 steps.
            // The other numbers only tap.
            switch (random.Next(40))
            {
                case 0:
                    NextReplies.Refuse(calls[random.Next(calls.Length)], Refusal(StatusCode.ErrUnknown));
                    break;
                case 1:
                    NextReplies.Lose(calls[random.Next(calls.Length)]);
                    break;
                case 2:
                    await StopServers();
                    // Up to 99 frames pass without servers, so calls may fall into the gap.
                    Frames(random.Next(100));
                    await StartServers();
                    break;
                case 3:
                    foreach (var file in Files.List("AssetBundles", subfolders: true))
                        if (random.Next(8) == 0)
                            Files.Write(file, [1]);
                    break;
                case 4:
                    Start();
                    break;
            }

            TapAnything(random);
        }

        // No new mishap is made from here on, though a refusal queued earlier may still be met.
        // Tapping alone has to lead to the field.
        Until(() =>
        {
            TapAnything(random);
            return IsInField;
        }, "the field");
        Assert.DoesNotContain(Logged, line => line.StartsWith("Exception"));
    }

    /// <summary>
    /// Taps one of the visible texts, if there are any, writes a letter for a prompt that may be
    /// open, and holds the back key in one call of eight. The key stays as it is until the next
    /// call sets it anew.
    /// </summary>
    static void TapAnything(System.Random random)
    {
        if (Texts() is { Count: > 0 } texts)
            Tap(texts[random.Next(texts.Count)]);
        Write("あ");
        Input.BackHeld = random.Next(8) == 0;
    }

    /// <summary>
    /// Gives a new object each time, so a test may change its ActionType before queueing it.
    /// </summary>
    static ErrorInfo Refusal(StatusCode code) => new()
    {
        Id = (int)code,
        Message = "むりです",
        Type = ExceptionType.Positive,
        ActionType = ErrorActionType.Close,
    };

    static void EnterField()
    {
        LeaveTitle();
        ArriveInField();
    }

    static void EnterShop()
    {
        ArriveInField();
        Tap("売店");
        Read(Shop);
    }
}
