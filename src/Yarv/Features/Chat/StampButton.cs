using Engine;

namespace Yarv;

/// <summary>A stamp that the player can send.</summary>
public sealed class StampButton : Component
{
    [Stored] public LoadAsyncImage Picture;

    /// <summary>Of its picture.</summary>
    public int StampId { get; private set; }

    public void Setup(int stampId)
    {
        StampId = stampId;
        Picture.LoadAsync(AssetPath.Stamp.Of(stampId));
    }
}
