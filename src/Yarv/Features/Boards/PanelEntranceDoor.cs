
namespace Yarv;

/// <summary>What hangs on the inside of a door.</summary>
[Template("PanelEntranceDoor")]
public sealed class PanelEntranceDoor : FadingPanel
{
    protected override double FadeTime => 0.2;

    public void OnClickClose() => Close();
}
