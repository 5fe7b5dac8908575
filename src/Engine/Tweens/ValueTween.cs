using System;

namespace Engine;

/// <summary>Reads and writes through functions. One that fails is logged, and the tween goes on: somebody may wait for its end.</summary>
sealed class ValueTween<TTarget, T>(TTarget target, Func<TTarget, T> getter, Action<TTarget, T> setter, T goal, double seconds)
    : Tween<T>(goal, seconds)
{
    private protected override T Value
    {
        get
        {
            try
            {
                return getter(target);
            }
            catch (Exception e)
            {
                Log.Exception(e, $"Start value of a tween on {Target}");
                return default!;
            }
        }
        set
        {
            try
            {
                setter(target, value);
            }
            catch (Exception e)
            {
                Log.Exception(e, $"Tween on {Target}");
            }
        }
    }
}
