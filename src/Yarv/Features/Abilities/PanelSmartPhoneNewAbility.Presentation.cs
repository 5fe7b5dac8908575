/*
 * Presents what is new on a tab and then marks it as seen. List calls PreparePresentation before
 * the tab fades in and Present after it; Present goes through the grades, first for new abilities
 * and then for raised ones. Skip can cut this short: it stops the listing, shows the rows as seen
 * and tells in a dialog what was missed. Both ways end in EndPresentation, which gives the list
 * back to the player, plays a voice and reports to the server. isPresenting tells whether there is
 * still something to end.
 */
using System.Collections;
using System.Linq;
using System.Text;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;
using Random = Engine.Random;

namespace Yarv;

// What is new on a tab. The player uncovers new abilities by himself, and watches the others rise.
public sealed partial class PanelSmartPhoneNewAbility
{
    const string UncoverText = "あたらしい アビリティを タップ！";
    const string RaisedText = "アビリティが レベルアップ！";
    const double BarTime = 0.3;
    const double ButtonTime = 0.25;
    const double CoverTime = 0.3;

    // What the character says of new abilities, and of better ones.
    static readonly (int First, int Last) NewVoices = (177, 180);
    /// <summary>
    /// Both ends of a pair are included; PlayCharacterVoice adds 1 to the last for that.
    /// </summary>
    static readonly (int First, int Last) BetterVoices = (181, 187);

    [Stored] public YarvButton SkipButton;

    /// <summary>Says what to do, or what happens.</summary>
    [Stored] public AlphaGroup InformationBar;

    [Stored] public Label InformationText;

    /// <summary>Lists what a player has skipped.</summary>
    [Stored] public SceneObject SkipDialog;

    [Stored] public ScrollView SkipScrollRect;
    [Stored] public Label AbilityText;

    /// <summary>From the making of a list with something new until all of it has been seen.</summary>
    bool isPresenting;

    /// <summary>
    /// Stays as it was when the presentation began, so that the voice at its end can still go by
    /// it.
    /// </summary>
    bool hasNew;

    public void OnTouchSkipButton()
    {
        // Skip holds the lock while it runs, so a second tap starts nothing.
        if (isPresenting && !InputLocker.IsLocked)
            Run(Skip());
    }

    public void OnCloseSkipDialog() => SkipDialog.Active = false;

    /// <summary>
    /// Turns the callback of the fade into something a routine can wait for.
    /// </summary>
    static IWaitable Cover(TransitionType type) =>
        new Dravik.WaitForCallback(done => ScreenTransitionManager.I.Fade(type, Color.Black, CoverTime, done));

    void PreparePresentation()
    {
        hasNew = gradeAbilityLists.Exists(static list => list.HasNew);
        ContentsCanvasGroup.Interactable = false;
        foreach (var row in AllButtons)
        {
            // EndPresentation takes back both this and the grey.
            row.IgnoreTap = true;
            row.TurnGrey();
        }

        // Sheets of other grades come off when it is their turn.
        if (viewType == AbilityListViewType.Standard && gradeAbilityLists.Find(static list => list.HasNew) is { } first)
            foreach (var row in first.AbilityButtons)
                row.TakeSheetOff();
        // New abilities come first, so their text wins if there are raised ones too; Present
        // changes it later.
        InformationText.Text = hasNew ? UncoverText : RaisedText;
        InformationBar.FadeTo(1, BarTime);
    }

    IEnumerator Present()
    {
        var isLesson = IsLesson;
        // In a lesson the button stays away.
        if (!isLesson)
            SkipButton.Transform.ScaleTo(1, ButtonTime);
        // The array settles which grades are visited before uncovering changes any row.
        foreach (var list in gradeAbilityLists.Where(static list => list.HasNew).ToArray())
        {
            // Uncover takes its first page as already in view, so the list has to be brought up
            // before.
            yield return ScrollTo(list);
            if (isLesson)
                EventManager.I.SetVariable("AbilitySetupComplete", true);
            yield return list.Uncover();
        }

        var raised = gradeAbilityLists.FindAll(static list => list.HasRaised);
        // If nothing was new, the bar has shown this text from the start.
        if (hasNew && raised.Count > 0)
        {
            yield return InformationBar.FadeTo(0, BarTime);
            InformationText.Text = RaisedText;
            yield return InformationBar.FadeTo(1, BarTime);
        }

        // All rows go dark again, so that RaiseLevels can light one at a time.
        foreach (var row in AllButtons)
            row.TurnGrey();
        foreach (var list in raised)
        {
            yield return ScrollTo(list);
            yield return list.RaiseLevels();
        }

        // There is a first list, because a presentation needs at least one with something new or
        // raised.
        yield return ScrollTo(gradeAbilityLists[0]);
        EndPresentation();
    }

    /// <summary>Ends all behind a cover, and lists it instead.</summary>
    IEnumerator Skip()
    {
        using var input = InputLocker.Hold(this);
        try
        {
            // The presentation goes on during this fade and may end by itself, hence the check
            // that follows; otherwise it would be ended twice.
            yield return Cover(TransitionType.Out);
            if (!isPresenting)
                yield break;        // it has ended meanwhile
            listing?.Stop();
            // A scroll under way isn't part of the routine just stopped, and would go on moving
            // the content after it is set to the top below.
            Tween.Kill(AbilityScrollRect.Content!);
            foreach (var row in AllButtons)
                if (row.IsNew || row.IsRaised)
                    row.ShowAsSeen();
            AbilityText.Text = TellSkipped();
            SkipScrollRect.Normalized = System.Numerics.Vector2.One;
            SkipDialog.Active = true;
            AbilityScrollRect.Content!.AnchoredPosition = default;
            EndPresentation();
        }
        finally
        {
            // Lifts the cover also when the routine leaves early, and doesn't wait for it. The
            // manager may be gone by then.
            if (ScreenTransitionManager.IsValid)
                Cover(TransitionType.In);
        }
    }

    /// <summary>
    /// An ability that is both new and raised is told only once, as new. One that rose from 3 to 4
    /// reads "Lv 3→4", or "Lv 3→Max" if 4 is its highest level. The last line break is trimmed.
    /// </summary>
    string TellSkipped()
    {
        var text = new StringBuilder();
        foreach (var row in AllButtons.Where(static row => row.IsNew))
            text.Append($"「{row.OriginalAbilityName}」 を取得\n");
        foreach (var row in AllButtons.Where(static row => row.IsRaised && !row.IsNew))
            text.Append($"「{row.OriginalAbilityName}」 Lv {row.GetBeforeAbilityLevel}→{(row.IsLevelMax ? "Max" : row.Level)}\n");
        return text.ToString().TrimEnd();
    }

    void EndPresentation()
    {
        // From here on the arrows of the job pages work again, and a Skip that waits for its cover
        // finds nothing left to do.
        isPresenting = false;
        ContentsCanvasGroup.Interactable = true;
        InformationBar.FadeTo(0, BarTime);
        SkipButton.Transform.ScaleTo(0, ButtonTime);
        MoveFooter(true);
        foreach (var row in AllButtons)
        {
            row.IgnoreTap = false;
            row.SetDefaultColor();
        }

        UpdateBadges();
        PlayCharacterVoice();
        UpdatePrevLevelList();
    }

    void PlayCharacterVoice()
    {
        // Without a base row there is no voice to choose, so the character stays silent.
        if (MasterDataManager.I.MasterDataBaseCharas.Get(selectUserCharacter!.BaseCharaId) is not { } body)
            return;
        var (first, last) = hasNew ? NewVoices : BetterVoices;
        SoundManager.I.PlayOnce(SoundType.Voice, VoiceName.GetGeneralVoice(body.VoiceId, Random.Int(first, last + 1)));
    }

    /// <summary>Tells the server that the player has seen the tab, even if the app closes meanwhile.</summary>
    void UpdatePrevLevelList()
    {
        if (IsLesson && LocalPlayer.User() is { } user)
            user.MainAbilityController?.ApllyAllAbility();
        AbilityController.ClearUpdateBadges(selectUserCharacter!);
        AbilityType[] types = viewType == AbilityListViewType.Standard
            ? [AbilityType.Battle, AbilityType.Life]
            : [AbilityType.UniqueBattle, AbilityType.UniqueLife];
        // TellSeen gets all it needs as arguments and is run by UIManager, so it doesn't need this
        // panel to live on.
        UIManager.I.Run(TellSeen(selectUserCharacter!.Id, types));
    }

    static IEnumerator TellSeen(long userCharacterId, AbilityType[] types)
    {
        var request = NetworkManager.Request(new AbilityUpdatePrevLevelListApi
        {
            Param = { UserCharaId = userCharacterId, AbilityTypes = [.. types.Select(static type => (int)type)] },
        });
        yield return request;
        // Without a response there is nothing to take over, but the badge is still updated.
        foreach (var ability in request.Response?.UserCharacterAbilities ?? [])
            AbilityProductionManager.I.AddAbilityPreviewData(ability.UserCharaId, ability.AbilityId, ability.AbilityLevel, ability.PrevLevel);
        if (LocalPlayer.Hud() is { } hud)
            hud.NewAbilityButton.BadgeUpdate();
    }
}
