using Engine;

namespace Yarv;

/// <summary>What dresses <see cref="PanelEventListBoard"/> for one kind of event.</summary>
public sealed class PanelFrame
{
    [Stored] public SceneObject Root;

    /// <summary>Runs down the board, again and again.</summary>
    [Stored] public RectTransform BgGradationLight;
}
