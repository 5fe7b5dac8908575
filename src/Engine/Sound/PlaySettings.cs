namespace Engine;

/// <summary>How a cue begins. Times are milliseconds.</summary>
/// <param name="Volume">Of the emitter at its place.</param>
/// <param name="Own">The sound's own volume.</param>
/// <param name="Pan">−1 is left, 1 is right.</param>
/// <param name="Pitch">In hundredths of a semitone.</param>
sealed record PlaySettings(float Volume = 1, float Pan = 0, float Pitch = 0, int Start = 0, int FadeIn = 0, int FadeOut = 0, float Own = 1);
