/*
 * Fills one help page with a heading and a body chosen by its type: a text at once, a picture or
 * movie after its asset has loaded. SetUp hides the optional parts, then turns on what the type
 * needs. It reports through onComplete when the page can be shown, also when the asset is missing
 * or fails to load.
 */
using System;
using System.Collections;
using Dravik;
using Engine;
using Yarv.Asset;

namespace Yarv;

/// <summary>A page of the help dialog: a heading over a text, or over a picture or movie with its caption.</summary>
public sealed class HelpPageContent : BehaviourBase
{
    [Stored] public Label SubTitle;
    [Stored] public RawImage? TextureObject;

    /// <summary>Stands on the object of its picture.</summary>
    [Stored] public Movie? MovieObject;

    [Stored] public Label TextObject;
    [Stored] public Label? SubHelpTextObject;

    readonly AssetHolder<Texture> textureAsset = new();

    /// <param name="onComplete">The page can be shown.</param>
    public void SetUp(HelpFileData data, Action? onComplete = null)
    {
        SubTitle.Text = data.SubTitleName;
        // With all parts hidden first, each case only turns on what it needs, and an empty caption
        // stays hidden.
        Show(TextureObject, false);
        Show(MovieObject, false);
        Show(TextObject, false);
        Show(SubHelpTextObject, false);
        // Each case has to lead to onComplete, because HelpDialog keeps the page inactive until
        // then. A new page type needs its own case that does so.
        switch (data.PageType)
        {
            case HelpPageType.TEXT:
                TextObject.Text = data.HelpValue;
                Show(TextObject, true);
                // Runs while SetUp is still going on, so HelpDialog has to deactivate the page
                // before it calls SetUp, not after.
                onComplete?.Invoke();
                break;
            case HelpPageType.TEXTURE:
                ShowCaption(data.HelpSubText);
                LoadPicture(data.HelpValue, onComplete);
                break;
            case HelpPageType.MOVIE:
                ShowCaption(data.HelpSubText);
                LoadMovie(data.HelpValue, onComplete);
                break;
        }
    }

    protected override void OnDestroyed() => textureAsset.Release();

    static void Show(Component? part, bool shown)
    {
        if (part != null)
            part.Object.Active = shown;
    }

    void ShowCaption(string text)
    {
        if (text == "" || SubHelpTextObject == null)
            return;
        SubHelpTextObject.Text = text;
        Show(SubHelpTextObject, true);
    }

    /// <summary>As with pictures, the page does without it if need be.</summary>
    void LoadMovie(string file, Action? onComplete)
    {
        // A movie that the asset manager doesn't have completes the page at once, with heading and
        // caption alone.
        var path = AssetPath.Movie.GetAssetPath(file);
        if (AssetManager.Has(path))
            AssetManager.DownloadSingle(path, AssetLoadPriority.High, Begin, _ => onComplete?.Invoke());
        else
            onComplete?.Invoke();

        void Begin(AssetCache movie)
        {
            Show(MovieObject, true);
            // Comes before the movie starts, since in HelpDialog this call makes the page active.
            onComplete?.Invoke();
            if (MovieObject != null)
                Run(PlayMovie(MovieObject, MediaAsset.GetMoviePath(movie)));
        }
    }

    /// <summary>Nothing is seen before the first picture.</summary>
    static IEnumerator PlayMovie(Movie movie, string file)
    {
        var screen = movie.Get<RawImage>()!;
        screen.Enabled = false;
        movie.Play(file);
        // Ends with the first picture or when playing stops. In the second case Ready is false and
        // the screen stays off.
        while (!movie.Ready && movie.Playing)
            yield return null;
        (screen.Texture, screen.Enabled) = (movie.Picture, movie.Ready);
    }

    /// <summary>Without its picture a page still has its heading and caption.</summary>
    void LoadPicture(string name, Action? onComplete) =>
        textureAsset.Load(
            AssetPath.Help.HelpTextureOf(name),
            picture =>
            {
                if (TextureObject != null)
                {
                    TextureObject.Texture = picture;
                    Show(TextureObject, true);
                }

                // Comes after the picture is shown, so that HelpDialog measures the page's height
                // with the picture in it.
                onComplete?.Invoke();
            },
            _ => onComplete?.Invoke());
}
