using Engine;

namespace Yarv.SampleWorld;

/// <summary>Parts of a dialog's window that its panel fills.</summary>
public sealed record DialogParts(RectTransform Window, Label Title, Label Message);
