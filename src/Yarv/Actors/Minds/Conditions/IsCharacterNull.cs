using Engine;
using Yarv;

namespace Vistrel.Conditions;

/// <summary>The variable holds no character, or one.</summary>
public sealed class IsCharacterNull : Condition
{
    [Stored] public FsmCharacter Variable = new();
    [Stored] public FsmBool Expected = new() { Value = true };

    public override bool Validate() => Variable.Value == null == Expected.Value;
}
