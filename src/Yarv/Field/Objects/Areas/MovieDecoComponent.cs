using System.Numerics;
using Dravik;
using Engine;
using Yarv.Asset;

namespace Yarv;

/// <summary>Shows a film in the place of its object's picture. The film runs only while it can be seen.</summary>
[Needs(typeof(Movie))]
public sealed class MovieDecoComponent : BehaviourBase
{
    [Stored] public string MovieName = "";

    Movie movie = null!;
    SpriteRenderer screen = null!;
    bool isAsked;
    bool isSeen;

    protected override void OnCreated()
    {
        base.OnCreated();
        (movie, screen) = (Get<Movie>()!, Get<SpriteRenderer>()!);
    }

    protected override void OnVisible()
    {
        isSeen = true;
        var path = AssetPath.Movie.GetAssetPath(MovieName);
        if (isAsked || !AssetManager.Has(path))
            return;
        isAsked = true;
        AssetManager.DownloadSingle(path, AssetLoadPriority.High, cache => movie.Play(MediaAsset.GetMoviePath(cache)));
    }

    protected override void OnInvisible() => isSeen = false;

    protected override void OnFrame()
    {
        movie.Pause = !isSeen;
        if (movie.Ready && screen.Sprite!.Texture != movie.Picture)
            screen.Sprite = Fill(screen.Sprite, movie.Picture!);
    }

    /// <summary>The film is as wide as the picture before it, and stands on the same foot.</summary>
    static Sprite Fill(Sprite before, Texture film) =>
        new("film", film, new Rect(0, 0, film.Width, film.Height), new Vector2(0.5f, before.Pivot.Y), film.Width / before.Area.Width);
}
