using Engine;

namespace Yarv.SampleWorld;

/// <summary>Both fills show their share by their fill amount.</summary>
/// <param name="Lost">The pale part that follows slowly.</param>
public sealed record GaugeParts(RectTransform Root, Image Trough, Image Fill, Image Lost, Label? Number);
