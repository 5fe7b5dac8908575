/*
 * Plays the logos of waves, quests and titles, with the test itself as the stage they run on. The
 * stage's calls and the callbacks of the logos write into told, so its order shows which logo
 * began or ended first, and hidden counts how often the characters' information was hidden and not
 * yet shown again. Logos load from bundles that StoreLogo fills, so a test waits for IsPlayingLogo
 * before it looks at one. The animation lasts one second, which the passes of 0.8, 0.4 and 1.2
 * seconds are measured against.
 */
using System.Collections.Generic;
using System.Linq;
using System.Net.Http;
using Yarv.Network;
using Yarv.Networking;
using Yarv.WebAPI.Model;

namespace Yarv.Tests;

public sealed class LogoTests : PanelTest, ILogoStage
{
    readonly List<string> told = [];
    /// <summary>
    /// Must be back at 0 once a logo is gone; above that, something would stay hidden.
    /// </summary>
    int hidden;
    bool isPlaying = true;
    bool isTutorial;

    public LogoTests()
    {
        StoreLogo("wave_startui");
        StoreLogo("wave_clearui");
        StoreLogo("quest_startui");
        // UI finds its stage through this static property, so it has to be set before a logo is
        // played.
        ILogoStage.Running = this;
    }

    bool ILogoStage.IsPlaying => isPlaying;

    bool ILogoStage.IsTutorial => isTutorial;

    void ILogoStage.OnBeginPlayLogo(LogoType type) => told.Add($"begin {type}");

    void ILogoStage.HideCharacterInformation(bool isHidden) => hidden += isHidden ? 1 : -1;

    void ILogoStage.CallHonoraryTitle() => told.Add("phone");

    [Fact]
    public void A_logo_ends_with_its_animation_and_gives_everything_back()
    {
        SceneObject? logo = null;
        UI.PlayLogo(LogoType.Start, true, made => logo = made, () => told.Add($"end {UI.IsPlayingLogo}"), "ab");
        // The information is hidden with the call itself, while the logo is still loading.
        Assert.Equal((1, false), (hidden, UI.IsPlayingLogo));
        Until(() => UI.IsPlayingLogo);
        // The title gets a space between its letters, so "ab" reads "a b".
        Assert.Equal(("a b", 180f), (logo!.Get<LogoWithTitle>()!.Title.Text, logo!.Transform.LocalPosition.Y));

        Pass(0.8);
        Assert.True(UI.IsPlayingLogo);
        Pass(0.4);
        // "end False" shows that the callback runs after the logo has stopped counting as playing,
        // so it may start another.
        Assert.Equal(["begin Start", "end False"], told);
        // A destroyed engine object compares equal to null, though the variable was set.
        Assert.True(logo == null && hidden == 0);
    }

    [Fact]
    public void A_new_wave_ends_the_logo_of_the_last_one()
    {
        UI.PlayWaveLogo(WaveEventState.PhaseStart, false, () => told.Add("end"));
        Until(() => UI.IsPlayingLogo);
        UI.PlayWaveLogo(WaveEventState.PhaseEnd, false);
        // No frame passes between the call and this check: the old logo's callback runs first,
        // then the new logo begins.
        Assert.Equal(["begin WaveStart", "end", "begin WaveClear"], told);
    }

    [Fact]
    public void Logos_of_quests_wait_for_their_turn()
    {
        var quest = new ScenarioUpdateInfo { State = ScenarioUpdateType.Start, Title = "" };
        isPlaying = false;
        UI.PlayQuestLogo(quest);
        Frames(3);
        // A quest's logo holds back while the stage isn't playing.
        Assert.Empty(told);

        // The wave's logo doesn't wait for the stage, and so overtakes the quest's.
        UI.PlayWaveLogo(WaveEventState.PhaseStart, false);
        Until(() => UI.IsPlayingLogo);
        isPlaying = true;
        Frames(3);
        // The stage is ready now, but the quest's logo still waits for the one on the screen.
        Assert.Equal(["begin WaveStart"], told);
        Pass(1.2);
        Assert.Equal("begin Start", told[^1]);

        // In the tutorial no logo begins, yet the callback comes at once, so whoever waits for it
        // goes on.
        isTutorial = true;
        UI.PlayQuestLogo(quest, () => told.Add("end"));
        Assert.Equal("end", told[^1]);
    }

    [Fact]
    public void Of_two_quests_at_a_time_each_has_its_moment()
    {
        UI.PlayStartLogo("a", () => told.Add("end a"));
        UI.PlayStartLogo("b", () => told.Add("end b"));
        Until(() => told.Contains("end b"));
        // The second logo begins after the first one's callback, so neither cuts the other short.
        Assert.Equal(["begin Start", "end a", "begin Start", "end b"], told);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Nothing_stays_hidden_when(bool theBattleEnds)
    {
        // Under another asset name the logo can't be found in its bundle, so loading fails.
        if (!theBattleEnds)
            StoreLogo("quest_startui", "another");
        UI.PlayLogo(LogoType.Start, true, null, () => told.Add("end"));
        if (theBattleEnds)
        {
            Until(() => UI.IsPlayingLogo);
            UI.ReleaseStartClearLogo();
        }

        Until(() => hidden == 0);
        // A logo that fails to load still tells its caller, while one released with the battle
        // goes without a word. Both must undo the hiding.
        Assert.Equal(!theBattleEnds, told.Contains("end"));
        Assert.False(UI.IsPlayingLogo);
    }

    [Fact]
    public void A_logo_that_never_moves_does_not_stay()
    {
        // Without an Animator there is no animation whose end could be waited for, so the logo has
        // to end in another way.
        StoreLogo("quest_startui", moves: false);
        UI.PlayLogo(LogoType.Start, true, null, () => told.Add("end"));
        Until(() => told.Contains("end"));
        Assert.Equal((0, false), (hidden, UI.IsPlayingLogo));
    }

    [Fact]
    public void A_logo_that_goes_with_its_screen_has_ended_too()
    {
        StoreLogo("shogo");
        var screen = new SceneObject("Phone", UI.MainCanvasTransform);
        UI.PlayHonoraryTitleLogo("ab", screen.Transform, null, () => told.Add("end"));
        Until(() => UI.IsPlayingLogo);
        // The logo hangs below this screen and is destroyed with it. Its callback must come all
        // the same, or the caller would wait forever.
        EngineObject.Destroy(screen);
        Frames(3);
        Assert.Equal(["begin HonoraryTitle", "end"], told);
    }

    [Fact]
    public void Earned_titles_wait_for_the_field_and_are_reported_once_all_were_shown()
    {
        StoreLogo("shogo");
        MasterDataManager.CreateObject().MasterHonoraryTitleList.Set([new() { Id = 1, Name = "one" }, new() { Id = 2, Name = "two" }]);
        NetworkManager.CreateObject();
        var web = new TestWeb();
        Credentials.ApiClient = new HttpClient(web);
        // The reply has to be ready before the titles are shown, as the report goes out by itself
        // afterwards.
        web.Replies.Enqueue(static () => TestWeb.Answer(new HonoraryTitleChangeNotifyStateApiResponse()));
        isPlaying = false;
        UI.PlayGetTitleLogos([1, 2]);
        UI.PlayGetTitleLogos([2, 3]);       // nobody knows the third
        Pass(2);
        Assert.Empty(told);

        isPlaying = true;
        Until(() => web.Requests.Count > 0);
        // Two logos, for titles 1 and 2, have begun by the time of the report. The repeated 2 and
        // the unknown 3 add none.
        Assert.Equal(2, told.Count(static what => what == "begin HonoraryTitleBattle"));
        Assert.False(UI.IsPlayingLogo);
    }

    /// <summary>
    /// Stores a logo with a title and a one-second clip that moves it. Another asset name makes the
    /// logo impossible to find, and moves: false leaves out the Animator.
    /// </summary>
    static void StoreLogo(string name, string? asset = null, bool moves = true)
    {
        var logo = Template<LogoWithTitle>(name, titled => titled.Title = new SceneObject("title", titled.Transform).Add<Label>());
        var graph = new StateGraph(name);
        var clip = new Clip("play", 1).Move("title", x: Clip.Smooth((0, 0), (1, 1)));
        graph.State("Play", clip: clip);
        var table = new ClipTable(graph);
        if (moves)
            logo.Add<Animator>().Table = table;
        var bundle = AssetPath.Logo.GetAssetBundleName(name);
        var writer = new BundleWriter();
        writer.Add($"{bundle}/{asset ?? AssetPath.Logo.GetAssetName(name)}", logo);
        // The table refers to the graph and the graph to the clip, so they go into the same bundle
        // as the logo.
        foreach (EngineObject part in (EngineObject[])[graph, clip, table])
            writer.Add($"{bundle}/{part.GetType().Name}", part);
        ShippedBundles.Add(bundle, writer);
    }
}
