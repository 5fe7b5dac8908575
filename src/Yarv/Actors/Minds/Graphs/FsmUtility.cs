using Engine;
using Vistrel;

namespace Yarv;

/// <summary>Gives graphs to objects.</summary>
public static class FsmUtility
{
    /// <summary>Lets the object run a copy of the graph.</summary>
    public static VistrelBehaviour AddBehaviour(SceneObject target, StateMachine graph)
    {
        var runner = target.Add<VistrelBehaviour>();
        runner.Setup(graph);
        runner.Enable();
        return runner;
    }

    public static bool CompareFloat(float first, float second, FloatComparer comparer) => comparer switch
    {
        FloatComparer.Less => first < second,
        FloatComparer.Greater => first > second,
        FloatComparer.Equal => Dravik.Math.FloatEqual(first, second),
        FloatComparer.NotEqual => !Dravik.Math.FloatEqual(first, second),
        FloatComparer.LessOrEqual => first <= second,
        FloatComparer.GreaterOrEqual => first >= second,
        _ => false,
    };
}
