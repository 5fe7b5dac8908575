/*
 * Requests the player's collection, fills the top menu with counts and marks for what is new, and
 * switches between that menu and the pages for films, pictures and characters. Setup starts
 * Prepare, whose answer fills userGalleries and userCharacters; the menu and the pages read these
 * lists, so the answer has to come first. A menu button leads to OpenPage, which swaps the menu
 * for the page and reports its type as read. OnTouchClose leads back one level at a time.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// What the player has collected: pictures and films, people with their voices, and music. From the menu a page opens for each but the
/// music, which plays at the lower edge meanwhile.
/// </summary>
public sealed partial class PanelSmartPhoneGallery : PanelSmartPhoneBase
{
    [Stored] public RectTransform TopMenuRoot;
    [Stored] public GalleryMenuButton CharaMenu;
    [Stored] public GalleryMenuButton IllustMenu;
    [Stored] public GalleryMenuButton MovieMenu;

    [Stored] public GalleryCharaList CharaMenuRoot;
    [Stored] public GalleryEntryList IllustMenuRoot;
    [Stored] public GalleryEntryList MovieMenuRoot;

    [Stored] public GalleryCharaDisplay CharaDisplayRoot;
    [Stored] public GallerySoundSelectPanel SoundSelectPanel;

    List<UserGallery> userGalleries = [];
    List<UserCharacter> userCharacters = [];

    IEnumerable<GalleryMenuButton> Menu => [CharaMenu, IllustMenu, MovieMenu];

    public override void Setup(PanelSmartPhone? panel, Transform? root, Action? onComplete)
    {
        Setup(panel, root);
        Run(Prepare(onComplete));
    }

    public void OnClickMovie() => OpenEntries(GalleryType.Movie, MovieMenu, MovieMenuRoot, OnClickMovieButton);

    public void OnClickIllust() => OpenEntries(GalleryType.Illust, IllustMenu, IllustMenuRoot, OnClickIllustButton);

    public void OnClickChara()
    {
        CharaMenuRoot.Setup(userCharacters, OnClickCharaButton);
        Run(OpenPage(GalleryType.Chara, CharaMenu, CharaMenuRoot, null));
    }

    /// <summary>Goes back by one step, whatever is open.</summary>
    public override void OnTouchClose()
    {
        // Tested from the innermost layer outwards. While a picture is open the top menu is hidden
        // too, so testing the menu first would leave the page beneath the picture instead of
        // closing the picture.
        if (SoundSelectPanel.IsPopuped)
            SoundSelectPanel.OnClickClose();
        else if (CharaDisplayRoot.Object.Active)
            CharaDisplayRoot.OnClickClose();
        else if (IllustDisplayRoot.Object.Active)
            Run(HidePicture());
        else if (!TopMenuRoot.Object.Active)
            ReturnTopMenu();
        else
            base.OnTouchClose();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        // OnTouchClose takes the active flags of the two display roots as the sign of what is
        // open, so they have to start inactive.
        Component[] closed = [MovieMenuRoot, IllustMenuRoot, CharaMenuRoot, IllustDisplayRoot, CharaDisplayRoot, MovieDisplayBg];
        foreach (var part in closed)
            part.Object.Active = false;
    }

    protected override void OnStartClose(bool isAllClose)
    {
        // The badge counts menu buttons, not entries: new films and new characters but no new
        // pictures give 2. Pages opened before have lost their mark in OpenPage and no longer
        // count.
        if (Owner != null)
            Owner.UpdateBadge(PhoneAppType.Gallery, Menu.Count(static button => button.IsNew));
        base.OnStartClose(isAllClose);
    }

    protected override void OnCompleteCloseTween()
    {
        base.OnCompleteCloseTween();
        film?.Stop();
        SoundSelectPanel.StopBGM();
    }

    protected override void OnDestroyed()
    {
        ReleaseDisplayImageAsset();
        base.OnDestroyed();
    }

    /// <summary>
    /// Builds a new list on each call, sorted by SerialNumber; a type without rows gives an empty
    /// list.
    /// </summary>
    static IReadOnlyList<MasterGallery> RowsOf(GalleryType type) =>
        [.. MasterDataManager.I.MasterGalleries.Values.Where(row => row.Type == (int)type).OrderBy(static row => row.SerialNumber)];

    IEnumerator Prepare(Action? onComplete)
    {
        var request = NetworkManager.Request(new GalleryListApi());
        yield return request;
        // Without an answer the app closes and onComplete doesn't run, so the caller can't count
        // on it.
        if (request.Response is not { } answer)
        {
            if (Owner != null)
                Owner.CloseCurrentApp(true);
            yield break;
        }

        (userGalleries, userCharacters) = (answer.UserGallerys, answer.UserCharacters);
        // ShowMenu reads userGalleries, so both lists have to be assigned before this.
        ShowMenu(MovieMenu, GalleryType.Movie);
        ShowMenu(IllustMenu, GalleryType.Illust);
        CharaMenu.ReleaseText.Text = GalleryCharaList.CountOf(userCharacters);
        // For characters the answer brings a flag of its own, whereas ShowMenu works out the mark
        // for films and pictures from the unread entries.
        CharaMenu.IsNew = answer.UnreadChara;
        SoundSelectPanel.Setup(RowsOf(GalleryType.Bgm));
        onComplete?.Invoke();
    }

    void ShowMenu(GalleryMenuButton button, GalleryType type)
    {
        var rows = RowsOf(type);
        button.ReleaseText.Text = GalleryEntryList.CountOf(rows, userGalleries);
        // An unread entry counts only if its GalleryId is among the rows of this type, so an
        // unread film doesn't mark the picture button.
        button.IsNew = userGalleries.Exists(entry => !entry.IsRead && rows.Any(row => row.Id == entry.GalleryId));
    }

    void OpenEntries(GalleryType type, GalleryMenuButton button, GalleryEntryList page, Action<GalleryButtonBase> onClick) =>
        Run(OpenPage(type, button, page, page.SetupRoutine(RowsOf(type), userGalleries, onClick)));

    /// <summary>
    /// The steps fill the page while input is still locked. They are null for characters, whose
    /// list OnClickChara has set up beforehand.
    /// </summary>
    IEnumerator OpenPage(GalleryType type, GalleryMenuButton button, Component page, IEnumerator? steps)
    {
        using var input = InputLocker.Hold(this);
        (TopMenuRoot.Object.Active, page.Object.Active) = (false, true);
        // Runs on the UIManager instead of this panel, and the page doesn't wait for it. The mark
        // has to be tested before it is cleared below, so a page without news sends no request.
        if (button.IsNew)
            UIManager.I.Run(NetworkManager.Request(new GalleryChangeGalleryTypeReadApi { Param = { ReadGalleyType = [(int)type] } }));
        button.IsNew = false;
        yield return steps;
    }

    /// <summary>
    /// Cleans up all three pages, as no field records which one is open.
    /// </summary>
    void ReturnTopMenu()
    {
        MovieMenuRoot.Cleanup();
        IllustMenuRoot.Cleanup();
        CharaMenuRoot.Cleanup();
        TopMenuRoot.Object.Active = true;
    }

    void OnClickCharaButton(UserCharacter character) => Run(CharaDisplayRoot.Open(character, userCharacters, RowsOf(GalleryType.Voice)));
}
