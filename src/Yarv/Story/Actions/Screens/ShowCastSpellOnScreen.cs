using System.Collections;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Casts a spell before the player's eyes. A tap shows all of its words at once.</summary>
public sealed class ShowCastSpellOnScreen : EventFlow
{
    protected override IEnumerator Play() =>
        EventManager.I.Present<PanelCastSpell>(static (panel, onEnd) => panel.CastSpell(onEnd), static panel => panel.Skip());
}
