namespace Yarv;

/// <summary>The menu of the fallen. Nobody needs it yet: the player's character gets up by itself.</summary>
public sealed class PanelResurrection : PanelBase
{
    public void OpenWindow() => Open();

    /// <summary>Somebody stands again.</summary>
    public void CloseOnRevive() => Close();

    public override bool CheckBackKeyReact() => false;
}
