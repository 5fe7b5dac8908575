using Engine;

namespace Yarv;

/// <summary>A button that floats over a place of the field.</summary>
public sealed class PanelAreaButton : PanelBase
{
    [Stored] public YarvButton Button;

    /// <summary>The key is for the field below.</summary>
    public override bool CheckBackKeyReact() => false;
}
