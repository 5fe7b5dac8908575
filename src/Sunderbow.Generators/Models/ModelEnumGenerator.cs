/*
 * Writes, for each enum marked with the model attribute, a static class named after it with Utils
 * at the end, which lists the members and casts a number to the enum. Describe takes the names
 * from the symbol, and Source needs nothing but these.
 */
using System.Linq;
using Microsoft.CodeAnalysis;

namespace Sunderbow.Generators.Models;

/// <summary>Writes the helper class of a <c>[ModelEnum]</c>.</summary>
[Generator]
public sealed class ModelEnumGenerator : IIncrementalGenerator
{
    /// <summary>
    /// The names stand in an Equatable because a bare array would compare by reference and make
    /// each run look like a change.
    /// </summary>
    sealed record Enumeration(string Namespace, string Name, Equatable<string> Members);

    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        var enumerations = context.SyntaxProvider.ForAttributeWithMetadataName(
            "Sunderbow.ProtoGen.ModelEnumAttribute",
            static (_, _) => true,
            static (found, _) => Describe((INamedTypeSymbol)found.TargetSymbol));

        context.RegisterSourceOutput(enumerations, static (output, enumeration) =>
            output.AddSource($"{enumeration.Namespace}.{enumeration.Name}Utils.g.cs", Source(enumeration)));
    }

    /// <summary>
    /// Only the fields are members; the constructor that an enum symbol also has is left out.
    /// </summary>
    static Enumeration Describe(INamedTypeSymbol type) =>
        new(TypeSource.Namespace(type), type.Name, new(type.GetMembers().OfType<IFieldSymbol>().Select(member => member.Name)));

    static string Source(Enumeration enumeration)
    {
        var name = enumeration.Name;
        var source = new TypeSource(enumeration.Namespace);
        source.Line($"/// <summary>The members of <see cref=\"{name}\"/> and their way from the wire.</summary>");
        source.Block($"public static class {name}Utils", () =>
        {
            // An enum Color with Red and Blue gives "Color.Red, Color.Blue".
            var members = string.Join(", ", enumeration.Members.Items.Select(member => $"{name}.{member}"));
            source.Line($"public static readonly {name}[] Values = [{members}];\n");
            source.Line("/// <summary>A number that names no member passes unchanged.</summary>");
            source.Line($"public static {name} FromId(int id) => ({name})id;");
        });
        return source.ToString();
    }
}
