namespace Yarv.SampleWorld;

/// <summary>What lies above what, on each of the two canvases.</summary>
static class PanelDepths
{
    public const int Fade = 85;
    public const int GlobalMenu = 70;

    public const int Transition = 100;
    public const int Loading = 200;
    public const int TapReaction = 300;

    /// <summary>Errors have to be read, whatever happens behind them.</summary>
    public const int Dialog = 400;
}
