/*
 * Finds each class marked with the call attribute and writes the other half of it: a Param
 * property, GetParamModel, and either GetEndPoint or GetOperationCode. Initialize reduces the
 * class to a Call record, and Source turns that into text.
 */
using Microsoft.CodeAnalysis;

namespace Sunderbow.Generators.Models;

/// <summary>Gives a <c>[Call]</c> class its parameter model and its place: an end point of the web API or a room's operation code.</summary>
[Generator]
public sealed class CallGenerator : IIncrementalGenerator
{
    /// <summary>
    /// Plain values instead of symbols, so that equal records let the compiler skip writing the
    /// file again.
    /// </summary>
    sealed record Call(string Namespace, string Name, object? Target);

    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        var calls = context.SyntaxProvider.ForAttributeWithMetadataName(
            "Sunderbow.ProtoGen.CallAttribute",
            static (_, _) => true,
            static (found, _) => new Call(
                TypeSource.Namespace(found.TargetSymbol),
                found.TargetSymbol.Name,
                found.Attributes[0].ConstructorArguments[0].Value));

        context.RegisterSourceOutput(calls, static (output, call) =>
            output.AddSource($"{call.Namespace}.{call.Name}.g.cs", Source(call)));
    }

    static string Source(Call call)
    {
        var source = new TypeSource(call.Namespace);
        source.Block($"partial class {call.Name}", () =>
        {
            source.Line($"public {call.Name}Param Param {{ get; set; }} = new();\n");
            source.Line("public override global::Sunderbow.ProtoGen.IProtoGenModel GetParamModel() => Param;");
            // The type of the attribute's argument decides: "user/login" becomes the end point in
            // quotes, while 12 gives GetOperationCode() => 12.
            source.Line(call.Target is string endPoint
                ? $"public override string GetEndPoint() => {TypeSource.Quote(endPoint)};"
                : $"public override int GetOperationCode() => {call.Target};");
        });
        return source.ToString();
    }
}
