/*
 * Lets a pose read and write one stored field of a component as a Vector4, converting through the
 * two given functions.
 */
using System;
using System.Numerics;

namespace Engine;

sealed class FieldTarget<T>(
    Component owner, StoredField<T> field, Func<T, Vector4> read, Func<Vector4, T> write, Mixing mixing = Mixing.Linear) : PoseTarget
{
    public override Mixing Mixing => mixing;

    public override bool Gone => owner.Destroyed;

    public override Vector4 Read() => read(field.Get(owner));

    public override void Write(Vector4 value) => field.Set(owner, write(value));
}
