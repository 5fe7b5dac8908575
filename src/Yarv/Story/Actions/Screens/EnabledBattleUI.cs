using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Brings the HUD into the event, or takes it away.</summary>
public sealed class EnabledBattleUI : EventStep
{
    [Stored] public bool EnabledUI;

    protected override void Do()
    {
        if (LocalPlayer.Hud() is not { } hud)
            return;
        if (EnabledUI)
        {
            hud.Open();
            hud.SetupForFastTravel();
        }
        else
            hud.Close();
    }
}
