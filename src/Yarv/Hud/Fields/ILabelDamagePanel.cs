using System;
using System.Numerics;

namespace Yarv;

/// <summary>The field's panel of numbers that rise from what was hit.</summary>
/// <typeparam name="TLabel">The component of one number.</typeparam>
public interface ILabelDamagePanel<out TLabel>
{
    /// <param name="position">In the world of the interface.</param>
    /// <param name="initAction">Gets the label, to write the number.</param>
    /// <param name="isImmidiate">In this frame instead of the next.</param>
    void Create(IDamageTarget target, Vector3 position, Action<TLabel> initAction, bool isImmidiate);
}
