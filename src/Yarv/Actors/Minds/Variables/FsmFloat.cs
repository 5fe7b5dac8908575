/*
 * Takes only a float: a boxed int is refused, not converted.
 */
namespace Yarv;

public sealed class FsmFloat : FsmVariable<float>;
