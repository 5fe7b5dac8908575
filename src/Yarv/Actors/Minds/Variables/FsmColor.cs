/*
 * A colour held by value, so null is not accepted.
 */
using Engine;

namespace Yarv;

public sealed class FsmColor : FsmVariable<Color>;
