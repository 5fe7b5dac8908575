/*
 * A truth value; null is refused, and Init gives false.
 */
namespace Yarv;

public sealed class FsmBool : FsmVariable<bool>;
