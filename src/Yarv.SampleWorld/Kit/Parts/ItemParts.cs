using Engine;

namespace Yarv.SampleWorld;

/// <param name="Chosen">Shown round the frame of what is chosen; at first it isn't.</param>
public sealed record ItemParts(RectTransform Root, Image Ground, Image Icon, Image Chosen);
