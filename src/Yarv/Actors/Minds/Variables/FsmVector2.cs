/*
 * A two-part vector held by value; Init sets it to zero.
 */
using System.Numerics;

namespace Yarv;

public sealed class FsmVector2 : FsmVariable<Vector2>;
