/*
 * Turns a byte count into B, KB or MB for the label, and grows the window from nothing on opening
 * and shrinks it back on closing.
 */
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Tells a new player how much there is to download.</summary>
[Template("Title/PanelFirstDownloadDialog")]
public sealed class PanelFirstDownloadDialog : PanelBase
{
    const float OpenTime = 0.1f;
    /// <summary>
    /// A float, so that the division keeps its fraction: 1536 bytes give 1.50KB, while exactly 1024
    /// still show as 1024.00B.
    /// </summary>
    const float Kilo = 1024;

    [Stored] public RectTransform Window;
    [Stored] public Label DownloadSizeLabel;

    /// <param name="downloadSize">In bytes.</param>
    public void Setup(long downloadSize) => DownloadSizeLabel.Text = downloadSize switch
    {
        <= 1024 => $"{downloadSize:0.00}B",
        <= 1024 * 1024 => $"{downloadSize / Kilo:0.00}KB",
        _ => $"{downloadSize / Kilo / Kilo:0.00}MB",
    };

    public void OnPressOk() => Close();

    protected override Tween CreateOpenTween()
    {
        Window.LocalScale = Vector3.Zero;
        return Window.ScaleTo(1, OpenTime).Ease(Ease.OutQuad);
    }

    protected override Tween CreateCloseTween() => Window.ScaleTo(0, OpenTime).Ease(Ease.InQuad);
}
