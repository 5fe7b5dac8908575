namespace Yarv.SampleWorld;

/// <summary>Mist before a layer, in its measures.</summary>
/// <param name="Fade">Height of the parts above and below that thin out.</param>
/// <param name="Thickness">1 hides what lies behind.</param>
sealed record SceneryMist(float Top, float Bottom, float Fade, float Thickness);
