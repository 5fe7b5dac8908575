/*
 * Reaches a property through delegates made once and bound to no instance, so each call passes the
 * owner, which the constraint keeps to reference types.
 */
using System;
using System.Reflection;

namespace Engine;

sealed class StoredProperty<TOwner, T>(PropertyInfo property) : StoredField<T>(property) where TOwner : class
{
    readonly Func<TOwner, T> get = property.GetMethod!.CreateDelegate<Func<TOwner, T>>();
    readonly Action<TOwner, T> set = property.SetMethod!.CreateDelegate<Action<TOwner, T>>();

    public override T Get(object owner) => get((TOwner)owner);

    public override void Set(object owner, T value) => set((TOwner)owner, value);
}
