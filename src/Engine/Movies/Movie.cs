using System;
using System.IO;
using System.Threading.Tasks;

namespace Engine;

/// <summary>
/// Plays a film into a texture. Its sound is the clock, so both stay together, and pictures for which there is no time are left out. A film
/// that can't be played has ended at once.
/// </summary>
public sealed class Movie : Component
{
    const string Category = "bgm";

    /// <summary>Begins again after its last picture.</summary>
    [Stored] public bool Loops;

    /// <summary>From 0 to 1.</summary>
    [Stored] public float Volume = 1;

    Task<MovieFile?> opening = Task.FromResult<MovieFile?>(null);
    Task<(int Width, int Height)>? decoding;
    Color32[] pixels = [];
    Playback sound = Playback.None;
    int shown = -1;
    int pausedAt = -1;

    /// <summary>Null before <see cref="Ready"/>.</summary>
    public Texture? Picture { get; private set; }

    /// <summary>The first picture can be seen.</summary>
    public bool Ready => Picture != null;

    public bool Playing { get; private set; }

    /// <summary>It has been played, or stopped, or couldn't be played.</summary>
    public bool Ended { get; private set; }

    /// <summary>In seconds.</summary>
    public float Position => (pausedAt < 0 ? sound.Position : pausedAt) / 1000f;

    /// <summary>The film stands still until it is switched off again.</summary>
    public bool Pause
    {
        get => pausedAt >= 0;
        set
        {
            if (value == Pause || !Ready || !Playing)
                return;
            if (value)
            {
                pausedAt = sound.Position;
                sound.Stop();
            }
            else
                Sound(pausedAt);
        }
    }

    /// <param name="file">Path of a <see cref="MovieFile"/>.</param>
    public void Play(string file)
    {
        Stop();
        (Playing, Ended, Picture, shown) = (true, false, null, -1);
        opening = Task.Run(() => Open(file));
    }

    public void Stop()
    {
        sound.Stop();
        (Playing, Ended, pausedAt) = (false, true, -1);
    }

    protected override void OnFrame()
    {
        if (!Playing || !opening.IsCompleted)
            return;
        if (opening.Result is not { } film)
        {
            Stop();
            return;
        }

        if (decoding is { IsCompleted: true })
            Show(decoding.Result);
        if (Ready && !Pause && !sound.Playing)
            End();
        else if (decoding is null && Math.Min((int)(Position * film.Rate), film.Pictures.Count - 1) is var next && next != shown)
        {
            shown = next;
            decoding = Task.Run(() => Decode(film.Pictures[next].Span));
        }
    }

    protected override void OnDestroyed()
    {
        sound.Stop();
        if (Picture != null)
            Destroy(Picture);
    }

    static MovieFile? Open(string file)
    {
        try
        {
            return MovieFile.Read(File.ReadAllBytes(file));
        }
        catch (Exception e) when (e is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            Log.Error($"The movie {Path.GetFileName(file)} can't be played: {e.Message}");
            return null;
        }
    }

    /// <summary>A film that has never come beyond its first picture can't be repeated either.</summary>
    void End()
    {
        if (Loops && shown > 0)
            Sound(0);
        else
            Stop();
    }

    /// <summary>One picture at a time, into the same memory.</summary>
    (int Width, int Height) Decode(ReadOnlySpan<byte> picture)
    {
        try
        {
            return Engine.Picture.Decode("Movie", picture, ref pixels);
        }
        catch (InvalidDataException e)
        {
            Log.Warning($"A picture of the movie is left out: {e.Message}");
            return default;
        }
    }

    /// <summary>The sound begins with the first picture.</summary>
    void Show((int Width, int Height) size)
    {
        decoding = null;
        if (Picture == null)
        {
            if (size == default)
            {
                Stop();
                return;
            }

            Picture = new Texture("Movie", size.Width, size.Height);
            Sound(0);
        }

        if (size != (Picture.Width, Picture.Height))
            return;
        pixels.CopyTo(Picture.Pixels);
        Picture.Apply();
    }

    void Sound(int start)
    {
        pausedAt = -1;
        try
        {
            var track = new SoundData(opening.Result!.Sound, streamed: true);
            sound = Engine.Sound.Mixer.Play(new BankCue(Category, 1, 0, 0, [track]), new PlaySettings(Volume, Start: start));
        }
        catch (InvalidDataException e)
        {
            Log.Error($"The movie has no sound to go by: {e.Message}");
        }
    }
}
