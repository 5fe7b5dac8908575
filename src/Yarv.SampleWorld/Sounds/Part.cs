namespace Yarv.SampleWorld;

/// <summary>
/// What one instrument plays in a section, written on a grid. Each mark is one step; bars end with "|". A pattern that is shorter than the
/// section starts over.
/// <code>
/// C#5      a note           135    tones of the chord, counted from Low upwards
/// -        goes on          r q    the chord's bass and its fifth
/// .        is silent        x o    a drum, loud and soft
/// G5,A5    share one step
/// </code>
/// </summary>
/// <param name="Pan">−1 is left, 1 is right.</param>
/// <param name="Up">Semitones by which written notes are played higher, to double a melody.</param>
/// <param name="Low">Lowest key of the piano for tones of the chord; 60 is the middle C.</param>
sealed record Part(Instrument Instrument, string Pattern, float Level = 1, float Pan = 0, int Low = 60, int Up = 0);
