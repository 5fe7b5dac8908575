using System;
using SkiaSharp;

namespace Yarv.SampleWorld;

/// <summary>A film is as long as its music.</summary>
/// <param name="Arrange">Sets the stage up for a picture, by the seconds since the first one.</param>
sealed record Film(string Name, Tune Music, Action<FilmStage, SKCanvas, float> Arrange);
