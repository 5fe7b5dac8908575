using System.Collections.Immutable;
using System.Linq;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Sunderbow.Generators.Models;

/// <summary>
/// Messages fill the fields of models, and templates fill stored fields: no constructor has to.
/// The compiler can't know that, and would ask for a value (CS8618).
/// </summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class FilledByReaderSuppressor : DiagnosticSuppressor
{
    static readonly SuppressionDescriptor FilledByReader = new("SUN0001", "CS8618", "A reader fills it.");

    public override ImmutableArray<SuppressionDescriptor> SupportedSuppressions => [FilledByReader];

    public override void ReportSuppressions(SuppressionAnalysisContext context)
    {
        foreach (var diagnostic in context.ReportedDiagnostics)
            if (IsFilledByReader(diagnostic, context))
                context.ReportSuppression(Suppression.Create(FilledByReader, diagnostic));
    }

    static bool IsFilledByReader(Diagnostic diagnostic, SuppressionAnalysisContext context)
    {
        if (diagnostic.Location.SourceTree is not { } tree)
            return false;

        // With a constructor of its own a type is reported there, and the member stands among the further places.
        var place = diagnostic.AdditionalLocations.FirstOrDefault() ?? diagnostic.Location;
        var node = tree.GetRoot(context.CancellationToken).FindNode(place.SourceSpan);
        var member = context.GetSemanticModel(tree).GetDeclaredSymbol(node, context.CancellationToken);
        return member?.GetAttributes().Any(attribute =>
            attribute.AttributeClass?.Name is "KeyAttribute" or "TextOnlyAttribute" or "StoredAttribute") == true;
    }
}
