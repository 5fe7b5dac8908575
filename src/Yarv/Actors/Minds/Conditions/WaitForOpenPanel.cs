using Engine;
using Yarv;

namespace Vistrel.Conditions;

/// <summary>A screen is there.</summary>
public sealed class WaitForOpenPanel : Condition
{
    [Stored] public FsmString PanelName = new();

    /// <summary>It has to be open, too.</summary>
    [Stored] public FsmBool CheckOpen = new();

    public override bool Validate() =>
        UIManager.I.FindPanel(PanelName.Value!).Alive() is { } panel && (!CheckOpen.Value || panel.IsOpened);
}
