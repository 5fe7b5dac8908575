using Engine;

namespace Yarv.SampleWorld;

/// <param name="Chosen">Lies over the row's paper when it is chosen; at first it isn't.</param>
public sealed record RowParts(RectTransform Root, Image Chosen, ItemParts Item, Label Title, Label Note, Label Price);
