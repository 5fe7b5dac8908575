using System;

namespace Yarv.SampleWorld;

/// <summary>One sound effect.</summary>
/// <param name="Cues">All names under which it plays, separated by spaces.</param>
/// <param name="Make">Makes one take of it.</param>
/// <param name="Volume">Below 1 for what is heard all the time.</param>
/// <param name="Takes">How many unlike takes there are to choose from.</param>
sealed record Effect(string Cues, Func<int, float[]> Make, float Volume = 1, int Takes = 1);
