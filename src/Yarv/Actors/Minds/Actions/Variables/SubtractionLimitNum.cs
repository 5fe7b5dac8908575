/*
 * Counts an int variable down frame by frame, while left keeps the fraction that the int can't
 * hold.
 */
using Engine;
using Yarv;

namespace Vistrel.Actions.Variable;

/// <summary>Lets a variable run down to 0.</summary>
public sealed class SubtractionLimitNum : StateAction
{
    [Stored] public FsmInt Variable = new();

    /// <summary>Units a second.</summary>
    [Stored] public int Add;

    float left;

    public override void OnUpdate()
    {
        if (Add < 1 || Variable.Value < 1)
            return;
        left -= Add * (float)Clock.Delta;
        // The cast cuts the fraction off: from 5, with Add at 1, a frame of 0.1 seconds leaves 4.9
        // and shows 4.
        Variable.Value = (int)left;
    }

    protected override void OnEnter() => left = Variable.Value;
}
