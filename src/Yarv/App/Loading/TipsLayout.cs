using Engine;

namespace Yarv;

/// <summary>A page of tips. Characters get another one than things.</summary>
public sealed class TipsLayout
{
    [Stored] public SceneObject Root;
    [Stored] public Label Title;
    [Stored] public RawImage TipsImage;
    [Stored] public Label TipsMessage;

    /// <summary>One for each page that there can be.</summary>
    [Stored] public Image[] TabImages = [];

    /// <summary>Shown when there is more than one page.</summary>
    [Stored] public Image NextTextImage;
}
