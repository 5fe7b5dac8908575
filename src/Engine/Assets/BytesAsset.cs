namespace Engine;

/// <summary>Any other file as an asset.</summary>
public sealed class BytesAsset : DataAsset
{
    [Stored] public byte[] Bytes { get; set; } = [];
}
