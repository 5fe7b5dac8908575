using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Small bars that do as those of the player itself.</summary>
public sealed class GalleryChildSoundIndicator : BehaviourBase
{
    [Stored] public GallerySoundIndicator Parent;
    [Stored] public RectTransform[] Bars = [];

    public bool IsPlaying { get; set; }

    protected override void OnFrame()
    {
        for (var i = 0; i < Bars.Length; i++)
            Bars[i].LocalScale = IsPlaying ? Parent.Bars[i].LocalScale : Vector3.Zero;
    }
}
