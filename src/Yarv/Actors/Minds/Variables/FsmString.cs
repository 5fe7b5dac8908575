/*
 * Text that starts non-null, though a written null is still accepted.
 */
namespace Yarv;

public sealed class FsmString : FsmVariable<string>
{
    public FsmString() => Value = "";

    public override void Init() => Value = "";
}
