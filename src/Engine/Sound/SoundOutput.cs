/*
 * Opens one SDL playback stream of stereo floats at the mixer's rate and keeps it fed. Open starts
 * the audio subsystem, creates the stream with Deliver as its callback and resumes it. SDL then
 * calls Deliver whenever the stream wants data, and Deliver has Sound.Mix fill Buffer part by part
 * and puts each part into the stream. Close destroys the stream before it gives the subsystem
 * back.
 */
using System;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Engine;

/// <summary>The machine's sound device. It asks for sound on a thread of its own.</summary>
static unsafe class SoundOutput
{
    static readonly float[] Buffer = new float[4096];
    static SDL_AudioStream* stream;

    public static bool IsOpen => stream != null;

    public static bool Open()
    {
        if (stream != null)
            return true;

        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO))
            return false;

        var form = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 2, freq = SoundMixer.Rate };
        stream = SDL_OpenAudioDeviceStream(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, &form, &Deliver, 0);
        if (stream == null)
            SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);

        return stream != null && SDL_ResumeAudioStreamDevice(stream);
    }

    public static void Close()
    {
        if (stream == null)
            return;

        SDL_DestroyAudioStream(stream);
        stream = null;
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Deliver(nint context, SDL_AudioStream* target, int wanted, int total)
    {
        // SDL counts in bytes: 20000 wanted are 5000 samples, sent as 4096 and then 904.
        for (var left = wanted / sizeof(float); left > 0; left -= Buffer.Length)
        {
            var part = Buffer.AsSpan(0, Math.Min(left, Buffer.Length));
            Sound.Mix(part);
            fixed (float* samples = part)
                SDL_PutAudioStreamData(target, (nint)samples, part.Length * sizeof(float));
        }
    }
}
