/*
 * Takes only an int: a boxed long is refused, even if small.
 */
namespace Yarv;

public sealed class FsmInt : FsmVariable<int>;
