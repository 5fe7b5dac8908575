using System.Reflection;
using System.Reflection.Emit;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>A field, or the one behind a property without a setter. Structs are reached in their box.</summary>
sealed class StoredPlainField<T>(MemberInfo member, FieldInfo field) : StoredField<T>(member)
{
    delegate ref T Place(object owner);

    readonly Place place = Compile(field);

    public override T Get(object owner) => place(owner);

    public override void Set(object owner, T value) => place(owner) = value;

    static Place Compile(FieldInfo field)
    {
        var owner = field.DeclaringType!;
        var method = new DynamicMethod(field.Name, typeof(T).MakeByRefType(), [typeof(object)], owner, true);
        var code = method.GetILGenerator();
        code.Emit(OpCodes.Ldarg_0);
        if (owner.IsValueType)
            code.Emit(OpCodes.Unbox, owner);
        code.Emit(OpCodes.Ldflda, field);
        code.Emit(OpCodes.Ret);
        var place = method.CreateDelegate<Place>();
        RuntimeHelpers.PrepareDelegate(place);      // here, mostly on a worker, and not in the frame that first needs it
        return place;
    }
}
