namespace Yarv;

/// <summary>A sound that its holder plays as often as it likes and gives back with <see cref="Release"/>.</summary>
public interface ISoundSource
{
    /// <summary>Plays as soon as the sound has been loaded.</summary>
    void Play();

    void Play(string cueName);

    void Stop();

    /// <summary>Also stops what others play from the same place and bank.</summary>
    void StopAll();

    bool IsLoading();

    /// <summary>Also while it waits to be loaded.</summary>
    bool IsPlaying();

    bool IsLoop();

    /// <summary>Gives the sound back once it has ended. Loops have to be stopped.</summary>
    void Release();

    string GetCueName();

    void SetCueName(string cueName);

    float GetVolume();

    void SetVolume(float volume);

    /// <summary>Makes the sound come from its place in the field.</summary>
    void SetUse3D(bool use3d);

    /// <summary>See <see cref="SoundGroup"/>; −1 for a sound that was given back.</summary>
    int GetGroupId();

    void SetFadeOutTime(int milliseconds);

    void SetFadeInTime(int milliseconds);

    /// <summary>In hundredths of a semitone, from the next time on.</summary>
    void SetPitch(float pitch);
}
