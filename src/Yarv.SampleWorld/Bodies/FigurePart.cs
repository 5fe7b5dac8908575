namespace Yarv.SampleWorld;

/// <summary>The triangles of one part of a figure within the list of the whole.</summary>
/// <param name="Start">Where they stand in the list.</param>
public sealed record FigurePart(string Name, int Start, int[] Indices);
