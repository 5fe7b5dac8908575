using System;

namespace Yarv;

/// <summary>The panel on which a new player chooses the first character.</summary>
public interface IPanelIntroduction
{
    /// <summary>Runs when the player has chosen.</summary>
    Action? OnEnd { set; }

    /// <summary>Makes it ready to begin with its first message. It comes before the opening.</summary>
    void Initialize();
}
