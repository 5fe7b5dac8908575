namespace Engine;

/// <summary>A text file as an asset.</summary>
public sealed class TextAsset : DataAsset
{
    [Stored] public string Text { get; set; } = "";
}
