using Engine;

namespace Yarv;

static class TransitionTypeExtensions
{
    /// <summary>What a sheet looks like at the end of such a fade.</summary>
    public static Color EndColour(this TransitionType type, Color colour) => type switch
    {
        TransitionType.In => colour.Faded(0),
        TransitionType.Out => colour.Faded(1),
        _ => colour,
    };
}
