using System;
using Engine;

namespace Yarv;

/// <summary>Takes a picture of a human's face as it looks now.</summary>
public sealed class CaptureFaceIconController
{
    /// <summary>Null until the picture is taken: the face icon of the character's record stands for it.</summary>
    public RenderTexture? RenderTexture { get; private set; }

    /// <summary>New clothes ask for a new picture.</summary>
    public bool IsAutoUpdateEquipArmorTiming { get; set; } = true;

    public void Capture(Action? onComplete) => onComplete?.Invoke();

    public void Cleanup()
    {
    }
}
