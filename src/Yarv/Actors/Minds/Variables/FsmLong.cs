/*
 * Takes only a long: a boxed int is refused, not widened.
 */
namespace Yarv;

public sealed class FsmLong : FsmVariable<long>;
