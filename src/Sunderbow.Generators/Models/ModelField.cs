/*
 * Turns a property of a model into pieces of C# source, which can be put into generated code. Of
 * looks for the attribute: a keyed property gets all the pieces from Keyed, one that is only for
 * text gets just its print call. Calls and ListCalls choose the read and write calls by the
 * property's type. Nothing is read or written here; every result is text.
 */
using System.Collections.Generic;
using System.Linq;
using System.Text;
using Microsoft.CodeAnalysis;

namespace Sunderbow.Generators.Models;

/// <summary>One property of a model, with the expressions that read, write and print it.</summary>
/// <param name="Empty">Brings it back to how it is in a new model; a list stays and has nothing in it.</param>
/// <param name="Fill">Gives a text or list that says it is never missing an empty value; null for all others.</param>
sealed record ModelField(int? Key, string Read, string Write, string Print, string Empty, string? Fill)
{
    /// <summary>The field that a property stands for; null when it has nothing to do with messages.</summary>
    public static ModelField? Of(IPropertySymbol property)
    {
        // The first of the two attributes that is found decides.
        foreach (var attribute in property.GetAttributes())
            switch (attribute.AttributeClass?.ToDisplayString())
            {
                case "Sunderbow.ProtoGen.KeyAttribute":
                    return Keyed(property, (int)attribute.ConstructorArguments[0].Value!, Options(attribute));
                case "Sunderbow.ProtoGen.TextOnlyAttribute":
                    // Without a key it doesn't travel, so nothing reads, writes or empties it.
                    return new(null, "", "", Printed(property, Options(attribute)), "", null);
            }

        return null;
    }

    /// <summary>
    /// Holds only what is written out at the attribute; an option left out is missing here, so
    /// callers use TryGetValue.
    /// </summary>
    static Dictionary<string, object?> Options(AttributeData attribute) =>
        attribute.NamedArguments.ToDictionary(option => option.Key, option => option.Value.Value);

    static ModelField Keyed(IPropertySymbol property, int key, Dictionary<string, object?> options)
    {
        var isFixed = options.TryGetValue("Fixed", out var value) && value is true;
        var name = TypeSource.Quote(TextName(property, options));
        var self = property.Name;
        // Reading asks by the text name and writing gives the key. An int property Level with key
        // 3 becomes Level = reader.Int32("level") and Field(3, Level).
        var (read, write) = Calls(property.Type, key, name, self, isFixed);
        // The list may be null, hence the question mark; clearing it keeps the same list in use.
        var empty = property.Type.Name == "List" ? $"{self}?.Clear()" : $"{self} = default";
        return new(key, $"{self} = {read}", write, Printed(property, options), empty, Filled(property));
    }

    /// <summary>
    /// Only a type explicitly not nullable promises a value. With "string?", or where nullable
    /// annotations are off, null stays null.
    /// </summary>
    static string? Filled(IPropertySymbol property) =>
        property.NullableAnnotation != NullableAnnotation.NotAnnotated ? null
        : property.Type.SpecialType == SpecialType.System_String ? $"{property.Name} ??= \"\""
        : property.Type is IArrayTypeSymbol or INamedTypeSymbol { Name: "List" } ? $"{property.Name} ??= []"
        : null;

    /// <summary>
    /// A secret passes only its name, so its value doesn't get into the call.
    /// </summary>
    static string Printed(IPropertySymbol property, Dictionary<string, object?> options)
    {
        var name = TypeSource.Quote(TextName(property, options));
        return options.TryGetValue("Secret", out var secret) && secret is true
            ? $"Secret({name})"
            : $"Field({name}, {property.Name})";
    }

    /// <summary>
    /// Reading and printing both take the name from here, so they always agree.
    /// </summary>
    static string TextName(IPropertySymbol property, Dictionary<string, object?> options) =>
        options.TryGetValue("Name", out var name) && name is string given ? given : SnakeCase(property.Name);

    /// <summary>
    /// Each capital but the first starts a new word: UserId becomes user_id, but ID becomes i_d.
    /// Such a property needs the Name option to be called otherwise.
    /// </summary>
    static string SnakeCase(string name)
    {
        var text = new StringBuilder();
        foreach (var letter in name)
        {
            if (char.IsUpper(letter) && text.Length > 0)
                text.Append('_');
            text.Append(char.ToLowerInvariant(letter));
        }

        return text.ToString();
    }

    /// <summary>The calls that read and write a value of the type. For a type that can't travel they don't compile.</summary>
    static (string Read, string Write) Calls(ITypeSymbol type, int key, string name, string self, bool isFixed)
    {
        // Lists come first, as their elements decide. Enums come before the Fixed option, which
        // therefore has no effect on them.
        if (type is INamedTypeSymbol { Name: "List" } list)
            return ListCalls(list.TypeArguments[0], key, name, self, isFixed);
        if (type.TypeKind == TypeKind.Enum)
            return ($"({FullName(type)})reader.Enum({name})", $"Field({key}, (int){self})");
        if (isFixed)
            return ($"reader.Fixed({name})", $"Fixed({key}, {self})");

        // What no case names is taken for a model, and its own Create reads it.
        var read = type.SpecialType switch
        {
            SpecialType.System_Boolean => $"reader.Boolean({name})",
            SpecialType.System_Byte => $"reader.Byte({name})",
            SpecialType.System_SByte => $"reader.SByte({name})",
            SpecialType.System_Int16 => $"reader.Int16({name})",
            SpecialType.System_Int32 => $"reader.Int32({name})",
            SpecialType.System_Int64 => $"reader.Int64({name}, {self})",
            SpecialType.System_Single => $"reader.Single({name}, {self})",
            SpecialType.System_Double => $"reader.Double({name}, {self})",
            SpecialType.System_DateTime => $"reader.Date({name}, {self})",
            SpecialType.System_String => $"reader.String({name})",
            _ when type is IArrayTypeSymbol => $"reader.Binary({name})",
            _ when type.Name == "BitArray" => $"reader.Bits({name}, {self})",
            _ => $"{FullName(type)}.Create(reader)",
        };
        return (read, $"Field({key}, {self})");
    }

    static (string Read, string Write) ListCalls(ITypeSymbol element, int key, string name, string self, bool isFixed)
    {
        // Fixed wins over the kind of element.
        if (isFixed)
            return ($"reader.FixedList({name}, {self})", $"FixedList({key}, {self})");
        // A string is a class too, but it has a special type and so goes to the plain list below,
        // with the numbers.
        if (element is { TypeKind: TypeKind.Class, SpecialType: SpecialType.None })
            return ($"reader.Models({name}, {self}, {FullName(element)}.Create)", $"Models({key}, {self})");
        return ($"reader.List({name}, {self})", $"List({key}, {self})");
    }

    /// <summary>
    /// Written with global:: in front, so that the name holds whatever namespace the generated code
    /// is in, and without the nullable mark, as it stands in casts and before .Create.
    /// </summary>
    static string FullName(ITypeSymbol type) =>
        type.WithNullableAnnotation(NullableAnnotation.NotAnnotated).ToDisplayString(SymbolDisplayFormat.FullyQualifiedFormat);
}
