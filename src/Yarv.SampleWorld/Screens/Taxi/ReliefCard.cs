namespace Yarv.SampleWorld;

/// <summary>Something cut out that stands on the sheets.</summary>
/// <param name="Picture">Its anchor is the foot.</param>
/// <param name="Ground">Height of the sheet below it.</param>
sealed record ReliefCard(string Picture, float X, float Y, float Ground, float Scale = 1);
