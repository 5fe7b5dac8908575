/*
 * Generates the other half of each partial class that carries the Model attribute. Initialize sets
 * up the pipeline: Describe reduces the class symbol to a Model, and Source turns that Model into
 * text through the Write methods. The Model is all that passes between the two steps, and the
 * compiler's driver compares it with the one of the previous run to decide whether the source must
 * be written again. It should therefore hold plain values and no symbols.
 */
using System.Linq;
using Microsoft.CodeAnalysis;

namespace Sunderbow.Generators.Models;

/// <summary>Writes how a <c>[Model]</c> class is read, written and printed.</summary>
[Generator]
public sealed class ModelGenerator : IIncrementalGenerator
{
    sealed record Model(string Namespace, string Name, bool HasCreate, bool IsReused, Equatable<ModelField> Fields);

    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        var models = context.SyntaxProvider.ForAttributeWithMetadataName(
            "Sunderbow.ProtoGen.ModelAttribute",
            static (_, _) => true,
            static (found, _) => Describe((INamedTypeSymbol)found.TargetSymbol, found.Attributes[0]));

        // The name given to AddSource must be unique within the generator, hence the namespace in
        // front.
        context.RegisterSourceOutput(models, static (output, model) =>
            output.AddSource($"{model.Namespace}.{model.Name}.g.cs", Source(model)));
    }

    static Model Describe(INamedTypeSymbol type, AttributeData attribute)
    {
        var isMessage = type.Name.EndsWith("ApiParam") || type.Name.EndsWith("ApiResponse");
        // GetMembers gives the properties declared in the class itself, not inherited ones. The
        // second OfType also drops nulls, so a property for which ModelField.Of gives null is left
        // out.
        var fields = type.GetMembers().OfType<IPropertySymbol>().Select(ModelField.Of).OfType<ModelField>();
        // FooApiParam gets no Create unless its attribute sets Contained, while a class named Item
        // gets one in any case.
        return new(TypeSource.Namespace(type), type.Name, !isMessage || Is("Contained"), Is("Reused"), new(fields));

        bool Is(string option) => attribute.NamedArguments.Any(given => given.Key == option && given.Value.Value is true);
    }

    static string Source(Model model)
    {
        var source = new TypeSource(model.Namespace);
        source.Line("using Sunderbow.ProtoGen;\n");
        source.Block($"partial class {model.Name} : ProtoGenModelBase", () =>
        {
            // Fields without a key are neither read nor packed, but they are still printed.
            var sent = model.Fields.Items.Where(field => field.Key.HasValue).ToArray();
            if (model.HasCreate)
            {
                WriteCreate(source, model.Name);
                source.Line("");
            }

            WriteUnpack(source, sent, model.IsReused);
            source.Line("");
            WritePack(source, sent);
            source.Line("");
            WriteText(source, model.Fields.Items);
        });
        return source.ToString();
    }

    static void WriteCreate(TypeSource source, string name) =>
        source.Block($"public static {name} Create(global::Sunderbow.MsgPack.TqMsgPackReader reader)", () =>
        {
            source.Line("if (!reader.NextModel())");
            source.Line("    return null;");
            source.Line($"var model = new {name}();");
            source.Line("model.Unpack(reader);");
            source.Line("return model;");
        });

    static void WriteUnpack(TypeSource source, ModelField[] fields, bool isReused) =>
        source.Block("public override void Unpack(global::Sunderbow.MsgPack.TqMsgPackReader reader)", () =>
        {
            // A reused object holds the values of its last reading, and a key missing from the map
            // would leave them standing, so the generated code first empties the keyed fields.
            if (isReused)
                foreach (var field in fields)
                    source.Line(field.Empty + ";");
            source.Block("for (var pairs = reader.Pairs(); pairs > 0; pairs--)", () =>
            {
                source.Line("var key = reader.Key();");
                source.Block("switch (key)", () =>
                {
                    foreach (var field in fields)
                        source.Line($"case {field.Key}: {field.Read}; break;");
                    source.Line("default: reader.Unknown(key); break;");
                });
            });
            // These statements follow the loop because only then have all pairs been read, in
            // whatever order the keys came.
            foreach (var field in fields)
                if (field.Fill is { } fill)
                    source.Line(fill + ";");
        });

    static void WritePack(TypeSource source, ModelField[] fields) =>
        source.Block("public override void Pack(global::Sunderbow.MsgPack.TqMsgPackWriter writer)", () =>
        {
            // BeginMap and EndMap get the same field count; EndMap also gets the sum of what the
            // single writes returned.
            source.Line($"var map = writer.BeginMap({fields.Length});");
            source.Line("var pairs = 0;");
            foreach (var field in fields)
                source.Line($"pairs += writer.{field.Write};");
            source.Line($"writer.EndMap(map, {fields.Length}, pairs);");
        });

    static void WriteText(TypeSource source, ModelField[] fields) =>
        source.Block("public override void ToFormatString(global::System.Text.StringBuilder builder, bool isPretty, int indent)", () =>
        {
            source.Line("var text = new ModelText(builder, isPretty, indent);");
            foreach (var field in fields)
                source.Line($"text.{field.Print};");
            source.Line("text.End();");
        });
}
