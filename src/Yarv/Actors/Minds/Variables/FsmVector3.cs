/*
 * A three-part vector; a Vector2 is refused, not extended.
 */
using System.Numerics;

namespace Yarv;

public sealed class FsmVector3 : FsmVariable<Vector3>;
