/*
 * Lets a pose switch an object on and off through the X of a vector, where more than 0.5 means
 * active.
 */
using System.Numerics;

namespace Engine;

sealed class ActiveTarget(SceneObject owner) : PoseTarget
{
    public override Mixing Mixing => Mixing.Step;

    public override bool Gone => owner.Destroyed;

    public override Vector4 Read() => new(owner.Active ? 1 : 0, 0, 0, 0);

    public override void Write(Vector4 value) => owner.Active = value.X > 0.5f;
}
