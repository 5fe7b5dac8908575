using System;
using System.Collections;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.Asset;

namespace Yarv;

/// <summary>Shows a film with subtitles. A tap asks whether to skip it, and the event with it.</summary>
[Template("PanelMovie")]
public sealed class PanelMovie : PanelDisableInput
{
    const double FadeTime = 0.5;

    [Stored] public RawImage MovieImage;
    [Stored] public Movie MovieController;
    [Stored] public RectTransform SubtitleRoot;

    /// <summary>One for each line that there can be.</summary>
    [Stored] public Label[] SubtitleTextMeshes = [];

    /// <summary>Takes taps where no event does.</summary>
    [Stored] public TapArea SkipArea;

    readonly TalkTypingSound typingSound = new();
    LineWriter lines = null!;
    Routine? writing;
    DialogControl? question;
    bool isSkipped;

    /// <summary>Nothing more is to be seen, whatever the reason.</summary>
    bool IsOver => isSkipped || MovieController.Ended;

    /// <summary>Opens a film over the field for an event. It closes after its last picture.</summary>
    /// <param name="onStart">Runs when it can be seen, or if there is nothing to be seen.</param>
    public static void Open(string movieName, Action onStart)
    {
        var told = false;
        UIManager.I.ShowPanel<PanelMovie>(panel =>
        {
            panel.OnCompleteOpen += static () => CameraManager.I.SetMainCameraEnable(false);
            panel.OnBeginClose += static () => CameraManager.I.SetMainCameraEnable(true);
            panel.PlayMovie(movieName, Tell, panel.Leave);
        }).OnEnded(Tell);

        void Tell()
        {
            if (!told)
                onStart();
            told = true;
        }
    }

    /// <summary>Waits until the film has come so far, or there is none any more.</summary>
    /// <param name="time">In seconds.</param>
    public static IEnumerator WaitFor(float time)
    {
        while (UIManager.I.FindPanel<PanelMovie>() is { } panel && panel.GetCurrentMoviePosition() <= time)
            yield return null;
    }

    /// <param name="onStart">Runs with the first picture.</param>
    /// <param name="onComplete">Always runs, also without a single picture.</param>
    public Routine PlayMovie(string movieName, Action? onStart, Action? onComplete) => Run(Play(movieName, onStart, onComplete));

    /// <summary>Ends the film and closes the panel.</summary>
    public void StopMovie()
    {
        MovieController.Stop();
        Close();
    }

    /// <summary>After the film, which can be over before its panel opens.</summary>
    public void Leave()
    {
        if (IsOpened || IsOpeningOrClosing)
            Close();
        else
            DestroyPanel();
    }

    public void Skip()
    {
        isSkipped = true;
        MovieController.Stop();
    }

    public bool IsPlaying() => !IsOver && !IsClosed;

    /// <summary>In seconds. A film that is over has passed everything.</summary>
    public float GetCurrentMoviePosition() => IsOver ? float.MaxValue : MovieController.Position;

    /// <param name="speed">Seconds for each character.</param>
    /// <param name="genderId">Of the speaker.</param>
    public void PlaySubtitle(string subtitle, float speed, int genderId, Vector2 offset = default)
    {
        if (IsOver)
            return;
        writing?.Stop();
        SubtitleRoot.AnchoredPosition = offset;
        lines.Show(subtitle);
        typingSound.Setup(genderId, true);
        writing = Run(Write(speed));
    }

    public void ClearSubtitle()
    {
        writing?.Stop();
        lines.Show("");
    }

    /// <summary>A tap ends the film without a question.</summary>
    public void AddSkipButton() => SkipArea.Object.Active = true;

    /// <summary>The player has tapped during an event.</summary>
    public void OnClick()
    {
        if (!isSkipped && question == null)
            question = UIManager.I.OpenDialog("スキップしますか？", DialogType.YesNo, () =>
            {
                Skip();
                EventManager.I.OnClickSkipButton();
            }, onCompleteClose: _ => question = null);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        lines = new LineWriter(SubtitleTextMeshes);
        lines.Show("");
        (MyCanvasGroup.Alpha, MovieImage.Colour, SkipArea.Object.Active) = (0, Color.White.Faded(0), false);
        EventManager.I.OnClickAction += OnClick;
    }

    protected override Tween CreateOpenTween() => MyCanvasGroup.FadeTo(1, FadeTime);

    protected override Tween CreateCloseTween() => MyCanvasGroup.FadeTo(0, FadeTime);

    protected override void OnDestroyed()
    {
        typingSound.Stop();
        if (question != null)
            question!.Close();
        if (EventManager.IsValid)
            EventManager.I.OnClickAction -= OnClick;
        base.OnDestroyed();
    }

    IEnumerator Play(string movieName, Action? onStart, Action? onComplete)
    {
        var path = AssetPath.Movie.GetAssetPath(movieName);
        if (AssetManager.Has(path))
        {
            string? file = null;
            yield return AssetManager.DownloadSingle(path, AssetLoadPriority.High, cache => file = MediaAsset.GetMoviePath(cache));
            if (file is not null && !isSkipped)
                MovieController.Play(file);
        }

        while (MovieController.Playing && !MovieController.Ready)
            yield return null;
        if (MovieController.Playing)
        {
            MovieImage.Texture = MovieController.Picture;
            onStart?.Invoke();
            yield return MovieImage.FadeTo(1, FadeTime);
        }

        while (MovieController.Playing)
            yield return null;
        isSkipped |= !MovieController.Ended;        // there was nothing to play
        EventManager.I.OnClickAction -= OnClick;
        onComplete?.Invoke();
    }

    IEnumerator Write(float speed)
    {
        typingSound.SetWriting(true);
        try
        {
            yield return lines.Write(speed);
        }
        finally
        {
            typingSound.Stop();
        }
    }
}
