namespace Yarv.WebAPI.Model;

public enum WaveEventState
{
    /// <summary>A wave begins.</summary>
    PhaseStart = 1,

    /// <summary>A wave is being fought.</summary>
    PhaseDuring = 2,

    /// <summary>A wave is beaten.</summary>
    PhaseEnd = 3,

    /// <summary>All waves are over.</summary>
    EventEnd = 4,
}
