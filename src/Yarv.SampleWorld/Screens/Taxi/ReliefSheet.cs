using System;
using SkiaSharp;

namespace Yarv.SampleWorld;

/// <summary>A sheet of thick card that lies on others.</summary>
/// <param name="Top">Height of its face above the sea.</param>
/// <param name="Thickness">How much of its edge shows.</param>
/// <param name="Details">Drawn on it.</param>
sealed record ReliefSheet(SKPath Shape, float Top, float Thickness, Tone Tone, Action<SKCanvas>? Details = null);
