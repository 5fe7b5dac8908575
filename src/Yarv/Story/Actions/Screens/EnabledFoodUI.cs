using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Shows what the player has to eat, or puts it away.</summary>
public sealed class EnabledFoodUI : EventStep
{
    [Stored] public bool EnabledUI;

    protected override void Do()
    {
        if (!BattleSceneManager.IsValid)
            return;
        if (EnabledUI)
            UIManager.I.OpenFoodPanel();
        else
            UIManager.I.CloseFoodPanel();
    }
}
