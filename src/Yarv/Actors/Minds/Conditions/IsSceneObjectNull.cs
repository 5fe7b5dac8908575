using Engine;
using Yarv;

namespace Vistrel.Conditions;

/// <summary>The variable holds no object, or one.</summary>
public sealed class IsSceneObjectNull : Condition
{
    [Stored] public FsmSceneObject Variable = new();
    [Stored] public FsmBool Expected = new() { Value = true };

    public override bool Validate() => Variable.Value == null == Expected.Value;
}
