namespace Yarv.SampleWorld;

/// <summary>One note of a <see cref="Tune"/>, in seconds.</summary>
/// <param name="Delay">Of the later notes of a strummed chord.</param>
readonly record struct Note(Part Part, int Pitch, float Start, float Seconds, float Level, float Delay = 0);
