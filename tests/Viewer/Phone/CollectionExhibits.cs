/*
 * Opens the phone's gallery with prepared answers and, if wanted, goes on from its menu to a
 * picture, a person or the music. The app is started by PeopleExhibits.App, which gets Answer for
 * the data and one of the public methods here as the next step.
 */
using System;
using System.Linq;
using Yarv;
using Yarv.SampleWorld;
using Yarv.WebAPI.Model;

namespace Viewer;

/// <summary>The phone's gallery of a player who has found some of it.</summary>
static class CollectionExhibits
{
    /// <param name="goOn">From the menu.</param>
    public static Action<Stage> Open(Action<PanelSmartPhoneGallery>? goOn = null) => PeopleExhibits.App(GalleryScreen.Build, Answer, goOn);

    public static void ShowPicture(PanelSmartPhoneGallery app)
    {
        app.OnClickIllust();
        // The list is opened first, and its first button is pressed only later, when it has had
        // time to fill.
        app.After(1, () => PeopleExhibits.First<GalleryButtonBase>(app).OnClick());
    }

    public static void ShowPerson(PanelSmartPhoneGallery app)
    {
        app.OnClickChara();
        app.After(0.6, () => PeopleExhibits.First<CharacterParameterUI>(app).OnClickButton());
    }

    public static void PlayMusic(PanelSmartPhoneGallery app)
    {
        // Calls the panel's own click methods, so the music starts as it would by hand.
        app.SoundSelectPanel.OnClickPopup();
        app.SoundSelectPanel.OnClickBgmPlay();
    }

    static void Answer()
    {
        var tables = new MasterTables();
        // Picture 101 is read and the other three are new. The first three pupils are active, and
        // each has the first of his jobs enabled, so both states of each kind can be seen.
        SampleWeb.Open(
            ("/gallery/change-gallery-type-read", new GalleryChangeGalleryTypeReadApiResponse()),
            ("/gallery/list", new GalleryListApiResponse
            {
                UserGallerys = [.. ((int[])[101, 103, 104, 201]).Select(static id => new UserGallery { GalleryId = id, IsRead = id == 101 })],
                UserCharacters = [.. tables.PlayerCharacter.Select((row, i) => new UserCharacter
                {
                    Id = 1 + i, PlayerCharaId = row.Id, BaseCharaId = row.BaseCharaId, IsActivate = i < 3 ? 1 : 0,
                    Jobs = [.. tables.PlayerCharacterJob.Where(job => job.PlayerCharaId == row.Id).Select(static (job, place) =>
                        new UserCharacterJob { PlayerCharacterJobId = job.Id, IsEnabled = place == 0 ? 1 : 0 })],
                })],
            }));
    }
}
