/*
 * Runs the gallery's full-stage displays as coroutines: a picture loads its sheets, fades in,
 * turns from sheet to sheet and fades out, while a film plays in a panel of its own over a dark
 * cover. Each of these coroutines holds the input lock until it ends, and OnClickNextImage checks
 * that lock before it starts another. ShowPicture fills the shared sheets and resets
 * currentSheetNum, and TurnSheet moves that index on. Hiding a picture keeps its sheets loaded;
 * the next picture or the panel's destruction releases them.
 */
using System.Collections;
using System.Linq;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

// One film or picture, as large as the stage.
public sealed partial class PanelSmartPhoneGallery
{
    const double PictureFadeTime = 0.2;
    const double DarkTime = 0.5;
    const float SoundFadeTime = 0.4f;

    [Stored] public AlphaGroup IllustDisplayRoot;

    /// <summary>Shows one sheet of a picture.</summary>
    [Stored] public GalleryScaling IllustDisplay;

    /// <summary>Covers the stage until the film shows.</summary>
    [Stored] public Image MovieDisplayBg;

    /// <summary>Those of the picture that is shown.</summary>
    AssetHolder<Sprite>[] sheets = [];

    int currentSheetNum;
    /// <summary>
    /// The film started last, kept so that OnCompleteCloseTween can stop it.
    /// </summary>
    Routine? film;

    /// <summary>Turns to the next sheet. Behind the last one the picture closes.</summary>
    public void OnClickNextImage()
    {
        // With three sheets, indexes 0 and 1 turn the page; at index 2 the test 2 + 1 < 3 fails
        // and the picture closes.
        if (!InputLocker.IsLocked)
            Run(currentSheetNum + 1 < sheets.Length ? TurnSheet() : HidePicture());
    }

    void OnClickIllustButton(GalleryButtonBase button)
    {
        button.SetNewImage(false);
        Run(ShowPicture(button.Data));
    }

    void OnClickMovieButton(GalleryButtonBase button)
    {
        button.SetNewImage(false);
        film = Run(PlayFilm(button.Data.FileName + AssetPath.Movie.Extension));
    }

    IEnumerator ShowPicture(MasterGallery picture)
    {
        using var input = InputLocker.Hold(this);
        ReleaseDisplayImageAsset();
        sheets = [.. Enumerable.Range(0, picture.SheetNum).Select(_ => new AssetHolder<Sprite>())];
        foreach (var (number, sheet) in sheets.Index())
        {
            var name = AssetPath.Gallery.GetSheetName(picture.FileName, number);
            sheet.LoadUI(AssetPath.Gallery.Picture.Of(name));
        }

        // HasAsset can only be judged when no sheet is loading any more.
        while (sheets.Any(static sheet => sheet.IsLoading))
            yield return null;
        // Sheets that failed drop out and later ones move up: if the second of three fails, the
        // first and third get indexes 0 and 1. So each remaining Asset can be used without a null
        // check.
        sheets = [.. sheets.Where(static sheet => sheet.HasAsset)];
        if (sheets.Length == 0)
            yield break;
        currentSheetNum = 0;
        (IllustDisplayRoot.Alpha, IllustDisplayRoot.Object.Active) = (0, true);
        IllustDisplay.Show(sheets[0].Asset!);
        yield return IllustDisplayRoot.FadeTo(1, PictureFadeTime);
    }

    IEnumerator TurnSheet()
    {
        using var input = InputLocker.Hold(this);
        yield return IllustDisplay.Picture.ColourTo(Color.White.Faded(0), PictureFadeTime);
        // The swap happens while the picture is fully faded out, so it isn't seen. The index moves
        // before it is used; OnClickNextImage has checked that this sheet exists.
        IllustDisplay.Show(sheets[++currentSheetNum].Asset!);
        yield return IllustDisplay.Picture.ColourTo(Color.White, PictureFadeTime);
    }

    IEnumerator HidePicture()
    {
        using var input = InputLocker.Hold(this);
        yield return IllustDisplayRoot.FadeTo(0, PictureFadeTime);
        IllustDisplayRoot.Object.Active = false;
    }

    /// <summary>All other sounds rest until the film has ended, also when it is broken off.</summary>
    IEnumerator PlayFilm(string movieName)
    {
        using var input = InputLocker.Hold(this);
        var sounds = SoundManager.I;
        // Read before the fade to 0, because the finally block fades back to this value.
        var volume = sounds.GetBGMVolume();
        sounds.BGMFade(0, SoundFadeTime);
        sounds.StopEnvironmentAll();
        (MovieDisplayBg.Colour, MovieDisplayBg.Object.Active) = (Color.Black.Faded(0), true);
        try
        {
            yield return MovieDisplayBg.FadeTo(1, DarkTime);
            yield return ShowPanel<PanelMovie>(panel =>
            {
                panel.AddSkipButton();
                panel.PlayMovie(movieName, null, panel.Leave);
            }).Attend();
        }
        finally
        {
            // The cover may already be gone when the film is broken off.
            if (MovieDisplayBg != null)
                MovieDisplayBg.Object.Active = false;
            sounds.BGMFade(volume, SoundFadeTime);
            sounds.PlayEnvironmentAll();
        }
    }

    void ReleaseDisplayImageAsset()
    {
        foreach (var sheet in sheets)
            sheet.Release();
        // With the array emptied, a second call has nothing to release.
        sheets = [];
    }
}
