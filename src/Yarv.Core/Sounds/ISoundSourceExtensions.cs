/*
 * Lets holders skip the null check: a missing source is passed over silently, which
 * PreloadSoundHolder.Play relies on for effects it never loaded.
 */
namespace Yarv;

/// <summary>The same for sounds that may be none.</summary>
public static class ISoundSourceExtensions
{
    public static void SafePlay(this ISoundSource? source) => source?.Play();

    public static void SafePlay(this ISoundSource? source, string cueName) => source?.Play(cueName);

    public static void SafeStop(this ISoundSource? source) => source?.Stop();

    public static void SafeRelease(this ISoundSource? source) => source?.Release();
}
