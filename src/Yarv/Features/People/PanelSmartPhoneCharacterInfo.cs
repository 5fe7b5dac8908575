/*
 * Lists the playable characters in the phone and slides in a page about the one that is tapped.
 * Setup requests the list, List makes a row for each, and a row's tap runs OpenPage, which
 * requests the profile the first time and takes it from a dictionary afterwards. ClosePage slides
 * the page out again. A flag for the open page decides whether the app's close button leads back
 * to the list or closes the app, and input is locked while a page comes or goes.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>All who can be played, the player's own first. Each of these has a page.</summary>
public sealed class PanelSmartPhoneCharacterInfo : PanelSmartPhoneBase
{
    /// <summary>
    /// Where the page waits out of view; at 0 it is fully in.
    /// </summary>
    const float MainPageBackPosX = 800;
    const double SlideTime = 0.2;

    [Stored] public RectTransform CharacterListUI;

    /// <summary>Slides in from the right.</summary>
    [Stored] public RectTransform MainPage;

    [Stored] public ScrollView ContentScrollRect;

    /// <summary>Template of a character in the list.</summary>
    [Stored] public CharacterParameterUI CharacterListIcon;

    [Stored] public CharacterProfileParams ProfileParams;
    [Stored] public CharacterStatusView StatusParams;

    /// <summary>What there is to tell about him, in the order of <see cref="LinesOf"/>.</summary>
    [Stored] public ProfileParamData[] Lines = [];

    /// <summary>How many are the player's own, out of all.</summary>
    [Stored] public Label CharacterNumText;

    /// <summary>
    /// Keyed by BaseCharaId and kept as long as the panel. A request without an answer adds
    /// nothing, so the next tap asks again.
    /// </summary>
    readonly Dictionary<int, ProfileDataContent> userCharaInfoDic = [];
    /// <summary>
    /// Becomes true once the page has slid in, and false as soon as it starts to leave.
    /// </summary>
    bool isOpenCharaPage;

    public override void Setup(PanelSmartPhone? panel, Transform? root, Action? onComplete)
    {
        Setup(panel, root);
        Run(Prepare());

        IEnumerator Prepare()
        {
            // The request is waited for before onComplete, so that the caller isn't told of
            // completion while it is still running.
            yield return NetworkManager.Request(new CharaListApi(), answer => List(answer.UserCharacters));
            onComplete?.Invoke();
            if (panel != null)
                panel.UpdateBadge(PhoneAppType.Status, 0);
        }
    }

    /// <summary>The page's own button, and the app's while a page is open.</summary>
    public void OnTouchBack() => Run(ClosePage());

    public override void OnTouchClose()
    {
        if (isOpenCharaPage)
            OnTouchBack();
        else
            base.OnTouchClose();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        CharacterListIcon.Object.Active = MainPage.Object.Active = false;
        MainPage.AnchoredPosition = MainPage.AnchoredPosition with { X = MainPageBackPosX };
    }

    /// <summary>
    /// The order is a contract with Lines, as both are paired by position. There are 15 entries;
    /// pairing stops at the shorter side, and an entry may be null.
    /// </summary>
    static ProfileData?[] LinesOf(UserCharaProfileData profile) =>
    [
        profile.SchoolYear, profile.Birthday, profile.BloodType, profile.Affiliation, profile.BodyHeight, profile.Age, profile.Hobby, profile.Merit,
        profile.Family, profile.Dream, profile.Config1, profile.Config2, profile.Config3, profile.Config4, profile.Config5,
    ];

    void List(List<UserCharacter> characters)
    {
        // Characters without master data are left out, because OpenPage relies on finding it. If 5
        // and 2 are the player's own and 3 is not, the rows are 2, 5, 3.
        var known = characters.Where(static character => MasterDataManager.I.MasterDataBaseCharas.Get(character.BaseCharaId) is not null)
            .OrderByDescending(static character => character.IsActivate).ThenBy(static character => character.BaseCharaId).ToList();
        foreach (var character in known)
        {
            var row = Instantiate(CharacterListIcon, CharacterListIcon.Transform.Parent);
            row.Object.Active = true;
            row.SetUp(character, character.IsActivate == 0, () => Run(OpenPage(character)));
        }

        // Two own characters among three rows give "2 / 3".
        CharacterNumText.Text = $"{known.Count(static character => character.IsActivate != 0)} / {known.Count}";
    }

    IEnumerator OpenPage(UserCharacter character)
    {
        // Held until the coroutine ends, also when it leaves early, so no second row can be tapped
        // meanwhile.
        using var input = InputLocker.Hold(this);
        if (!userCharaInfoDic.TryGetValue(character.BaseCharaId, out var content))
        {
            var call = NetworkManager.Request(new CharaProfileApi { Param = { UserCharaId = character.Id } });
            yield return call;
            // Without an answer the list simply stays.
            if (call.Response is not { } answer)
                yield break;
            content = new(character, MasterDataManager.I.MasterDataBaseCharas.Get(character.BaseCharaId)!, answer.UserCharaProfileData);
            userCharaInfoDic.Add(character.BaseCharaId, content);
        }

        MainPage.Object.Active = true;
        StatusParams.Setup(character);
        foreach (var (line, entry) in Lines.Zip(LinesOf(content.UserCharaProfile)))
            line.Setup(entry);
        yield return ProfileParams.Setup(content);
        // One page serves all characters, so the scroll position left by the previous one is
        // reset.
        ContentScrollRect.Normalized = System.Numerics.Vector2.One;
        yield return MainPage.AnchorTo(Axis.X, 0, SlideTime).Ease(Ease.InOutQuad);
        // The list is hidden after the slide, as it can be seen beside the page until then.
        CharacterListUI.Object.Active = false;
        isOpenCharaPage = true;
    }

    IEnumerator ClosePage()
    {
        using var input = InputLocker.Hold(this);
        // Back before the slide begins, so that the leaving page uncovers it.
        CharacterListUI.Object.Active = true;
        isOpenCharaPage = false;
        yield return MainPage.AnchorTo(Axis.X, MainPageBackPosX, SlideTime).Ease(Ease.InOutQuad);
        MainPage.Object.Active = false;
    }
}
