/*
 * Fetches the abilities of a set of characters from the server and shows them for one character at
 * a time, split into tabs. SetupUserCharacters has to run before Setup, because Setup starts Load,
 * which asks for exactly those characters. Load ends in Show, which sets the selected character,
 * its grouped abilities and the tab that the other methods read. A tap on an icon goes through
 * Show again, while a tap on a tab needs just ShowTab and ShowList. Taps on either are ignored
 * while isPresenting is set.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Dravik;
using Engine;
using Yarv.MMO.Room.API;
using Yarv.Network;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// What characters can do, by the grade that brings it. What has come or risen since the player last looked is presented first, a tab at a
/// time. The phone opens it for the party, and the field for the character that is played.
/// </summary>
[Template("OmbrPhone/PanelSmartPhoneNewAbility")]
public sealed partial class PanelSmartPhoneNewAbility : PanelSmartPhoneBase
{
    /// <summary>
    /// The music is requested and stopped under this same priority, so both calls have to keep
    /// using it.
    /// </summary>
    const int BGM_PRIORITY = SoundManager.SCREEN_BGM_PRIORITY;
    const float BgmVolume = 0.3f;
    const float BgmFadeTime = 0.5f;
    const double FooterTime = 0.2;
    const float FooterAway = -200;
    const double HintTime = 0.5;

    /// <summary>The lesson in which the player learns a blow, and sees this screen for the first time.</summary>
    const int AbilityGetEventId = 12000316;

    static readonly int[] FirstAbilities = [11100101, 11200101, 11400101, 11600101];

    /// <summary>The first one shows whose abilities are seen, the others who comes next.</summary>
    [Stored] public CharacterIcon[] CharacterIcons = [];

    [Stored] public Label CharacterName;
    [Stored] public Image AbilityGetImage;
    [Stored] public Label GradeNumText;
    [Stored] public Image GradeProgressImage;

    /// <summary>The tabs.</summary>
    [Stored] public RectTransform Footer;

    [Stored] public RowLayout ButtonRootLayout;
    [Stored] public SceneObject JobButton;

    // By tab.
    [Stored] public SceneObject[] TabOnButtons = [];
    [Stored] public SceneObject[] TabOffButtons = [];
    [Stored] public NumIcon[] TabBadges = [];

    readonly AssetHolder<Sprite> abilityGetSprite = new();
    List<UserCharacter> userCharacters = [];
    /// <summary>
    /// Null until Load has its answer, and still null if the request brought none; icon taps do
    /// nothing in that state.
    /// </summary>
    AbilityListApiResponse? abilities;
    /// <summary>
    /// Taken from userCharacters itself, so that IndexOf finds it there when the icons are laid
    /// out.
    /// </summary>
    UserCharacter? selectUserCharacter;
    List<GradeAbility> selectGradeAbility = [];
    AbilityListViewType viewType;

    static bool IsLesson => EventManager.I.IsPlayingVistrelEvent && EventManager.I.PlayingEventId == AbilityGetEventId;

    /// <summary>
    /// Copies the sequence, so later changes to the caller's collection don't reach this screen.
    /// </summary>
    public void SetupUserCharacters(IEnumerable<UserCharacter> characters) => userCharacters = [.. characters];

    public override void Setup(PanelSmartPhone? panel, Transform? root, Action? onComplete)
    {
        Setup(panel, root);
        Run(Load(onComplete));
    }

    /// <summary>Shows the one behind an icon.</summary>
    public void OnClickCharacterButton(int num)
    {
        // The icons form a ring that begins at the selected character, so num is a distance and 0
        // is the character already shown. With four characters and the one at index 2 selected,
        // icon 3 leads to (2 + 3) % 4 = 1.
        if (!isPresenting && abilities is not null && num > 0 && num < userCharacters.Count)
            Show(userCharacters[(userCharacters.IndexOf(selectUserCharacter!) + num) % userCharacters.Count]);
    }

    public void TabButtonClick(AbilityListViewType type)
    {
        if (isPresenting || type == viewType)
            return;
        ShowTab(type);
        ShowList();
    }

    /// <summary>The player has to see what is new, or skip it.</summary>
    public override void OnTouchClose()
    {
        if (!isPresenting)
            base.OnTouchClose();
    }

    public override void OnPressBackKey()
    {
        // An open skip dialog takes the key first, so that one press closes the dialog and not the
        // screen.
        if (SkipDialog.Active)
            OnCloseSkipDialog();
        else
            base.OnPressBackKey();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        abilityListButtonPool.CreateHangingRootObject(Transform);
        gradeAbilityListPool.CreateHangingRootObject(Transform);
        Footer.AnchoredPosition = Footer.AnchoredPosition with { Y = FooterAway };
        SkipDialog.Active = JobContent.Active = NeedGradeContentsRoot.Object.Active = false;
        SkipButton.Transform.LocalScale = default;
        InformationBar.Alpha = NeedGradeInfo.Alpha = 0;
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        // The hint shows while the list is scrolled away from its top; the last hundredth still
        // counts as top.
        var isAtTop = AbilityScrollRect.Normalized.Y >= 0.99f;
        // A fade starts only from the fully opposite alpha, so a running one isn't restarted each
        // frame. At the top, alpha 1 starts the fade to 0, while 0.4 is left to finish.
        if (NeedGradeInfo.Alpha == (isAtTop ? 1 : 0))
            NeedGradeInfo.FadeTo(isAtTop ? 0 : 1, HintTime);
    }

    protected override void OnStartOpen()
    {
        base.OnStartOpen();
        SoundManager.I.BGMFade(BgmVolume, 0.2f);
        SoundManager.I.RequestBGM("BGM_skill", 1, 0.5f, BGM_PRIORITY);
    }

    protected override void OnStartClose(bool isAllClose)
    {
        base.OnStartClose(isAllClose);
        if (Owner != null && Owner.PanelHome != null)
            Owner.PanelHome.UpdateSkillButtonBadge();
        // The screen's music is faded to silence first, and GiveMusicBack then drops the request,
        // so the change of track isn't heard as a cut.
        if (SoundManager.IsValid)
            SoundManager.I.BGMFade(0, BgmFadeTime, GiveMusicBack);
    }

    protected override void OnDestroyed()
    {
        abilityGetSprite.Release();
        base.OnDestroyed();
    }

    /// <summary>In the phone it stays low, unless the phone goes too.</summary>
    void GiveMusicBack()
    {
        SoundManager.I.StopBGM(0, BgmFadeTime, BGM_PRIORITY);
        // Owner is checked when the fade has ended, not when closing began, so a phone that has
        // closed by then gives full volume.
        SoundManager.I.BGMFade(Owner != null && Owner.IsOpened ? BgmVolume : 1, BgmFadeTime);
    }

    IEnumerator Load(Action? onComplete)
    {
        using (InputLocker.Hold(this))
        {
            // Pending ability data goes out before the list is requested, so the answer can take
            // it into account.
            yield return FlushData.SendAndWait(FlushType.Ability);
            var request = NetworkManager.Request(new AbilityListApi { Param = { UserCharaIds = userCharacters.ConvertAll(static character => character.Id) } });
            yield return request;
            abilities = request.Response;
        }

        if (abilities is not null)
        {
            // Has to come before Show, which groups these same objects and counts what is new in
            // them.
            HideFromBeginners(abilities);
            // Swaps the given characters for the server's, matched by id and in the old order. One
            // that the answer lacks becomes null in Select and is dropped by OfType.
            userCharacters = [.. userCharacters.Select(old => abilities.UserCharacters.Find(character => character.Id == old.Id)).OfType<UserCharacter>()];
            if (userCharacters is [var first, ..])
                Show(first);
        }

        // Runs also when no answer came or no character is left, so the caller isn't kept waiting.
        onComplete?.Invoke();
    }

    /// <summary>Before the lesson, nothing counts as learned; in it, only the first blows do, and are new.</summary>
    static void HideFromBeginners(AbilityListApiResponse answer)
    {
        var isLesson = IsLesson;
        if (!isLesson && !AbilityController.IsBeforeLesson)
            return;
        foreach (var shown in answer.UserCharacterAbilityArray.SelectMany(static character => character.Abilities))
        {
            // Changes the answer in place. During the lesson a listed ability goes from previous
            // level 0 to level 1, which makes it new; any other stays at 0 and 0.
            var ability = shown.Ability;
            (ability.PrevLevel, ability.AbilityExp) = (0, 0);
            ability.AbilityLevel = (sbyte)(isLesson && FirstAbilities.Contains(ability.AbilityId) ? 1 : 0);
        }
    }

    void Show(UserCharacter character)
    {
        selectUserCharacter = character;
        // A character without an entry gets an empty list and, below, no experience missing to the
        // next grade.
        var known = abilities!.UserCharacterAbilityArray.Find(one => one.UserCharaId == character.Id);
        selectGradeAbility = GradeAbility.Group(known?.Abilities ?? []);
        // Special opens first only if it alone has news: 0 standard and 2 special lead there, but
        // 1 and 2, or 0 and 0, lead to Standard. The counts read selectGradeAbility, so it has to
        // be set before.
        ShowTab(CountNews(AbilityListViewType.Standard) == 0 && CountNews(AbilityListViewType.Special) > 0
            ? AbilityListViewType.Special
            : AbilityListViewType.Standard);
        ShowIcons();
        ShowPicture();
        CharacterName.Text = MasterDataManager.I.MasterDataBaseCharas.Get(character.BaseCharaId)?.Name ?? "";
        GradeNumText.Text = character.Grade.ToString();
        // The bar's whole is what was gained plus what is missing: 30 gained and 70 missing fill
        // 0.3. With nothing missing it is full, and a whole of 0 is shown as full instead of being
        // divided by.
        var whole = character.GradeExp + (known?.NeedExpToNextGrade ?? 0);
        GradeProgressImage.FillAmount = whole > 0 ? (float)character.GradeExp / whole : 1;
        UpdateBadges();
        SetupJobs();
        ShowList();
    }

    void ShowTab(AbilityListViewType type)
    {
        // Switches the buttons but doesn't rebuild the list, so callers follow it with ShowList.
        // Both button arrays are indexed by the enum's value.
        viewType = type;
        for (var i = 0; i < TabOnButtons.Length; i++)
            (TabOnButtons[i].Active, TabOffButtons[i].Active) = (i == (int)type, i != (int)type);
    }

    void ShowIcons()
    {
        var first = userCharacters.IndexOf(selectUserCharacter!);
        for (var i = 0; i < CharacterIcons.Length; i++)
        {
            // Places beyond the number of characters are hidden, so that the ring doesn't show
            // anyone twice. With four characters and index 2 first, the order is 2, 3, 0, 1.
            CharacterIcons[i].Object.Active = i < userCharacters.Count;
            if (i < userCharacters.Count)
                CharacterIcons[i].SetUp(userCharacters[(first + i) % userCharacters.Count]);
        }
    }

    void ShowPicture()
    {
        var (picture, id) = (AssetPath.Character.AbilityGet, CharacterDataSet.GetTextureId(selectUserCharacter!));
        // Hidden until the load is done, or the previous character's picture would stand beside
        // the new name.
        AbilityGetImage.Enabled = false;
        abilityGetSprite.Load(
            picture.Of(id), sprite => (AbilityGetImage.Sprite, AbilityGetImage.Enabled) = (sprite, true));
    }

    int CountNews(AbilityListViewType type) => selectGradeAbility.Sum(grade => grade.CountNews(type));

    void UpdateBadges()
    {
        // The job tab is given 0 whatever its abilities say, as CountNews isn't asked for it.
        for (var i = 0; i < TabBadges.Length; i++)
            TabBadges[i].SetNum(i == (int)AbilityListViewType.Job ? 0 : CountNews((AbilityListViewType)i));
    }
}
