namespace Yarv.SampleWorld;

/// <summary>What lies above what, on each of the two canvases.</summary>
static class PanelDepths
{
    /// <summary>Lines of a story can be read before a dark screen.</summary>
    public const int Tale = 88;

    public const int Fade = 85;

    /// <summary>What an event asks the player to touch.</summary>
    public const int InEvents = 81;

    /// <summary>Above all that an event points at.</summary>
    public const int EventMask = 80;

    /// <summary>What an event shows, while its mask takes the taps.</summary>
    public const int BehindMask = 79;

    /// <summary>Small windows over a screen and its menu.</summary>
    public const int Window = 75;

    public const int GlobalMenu = 70;

    /// <summary>What tells of a quest lies over the board, and the logo of a quest over both.</summary>
    public const int QuestBoard = 61;

    public const int QuestSheet = 62;

    /// <summary>The phone in the player's hand.</summary>
    public const int Phone = 60;

    public const int CutIn = 55;

    /// <summary>What a player who comes back is shown first.</summary>
    public const int Greeting = 52;

    /// <summary>Who stands there, also while somebody beside him speaks.</summary>
    public const int Profile = 52;

    /// <summary>What opens at the lower edge of the field.</summary>
    public const int Drawers = 50;

    /// <summary>What follows the finger.</summary>
    public const int Pad = 35;

    public const int Hud = 30;

    /// <summary>Names, gauges and numbers over those who are in the field.</summary>
    public const int OverCharacters = 10;

    /// <summary>Signs that point somewhere, past whoever stands there.</summary>
    public const int BehindNames = 9;

    public const int Transition = 100;
    public const int Loading = 200;
    public const int TapReaction = 300;

    /// <summary>Errors have to be read, whatever happens behind them.</summary>
    public const int Dialog = 400;
}
