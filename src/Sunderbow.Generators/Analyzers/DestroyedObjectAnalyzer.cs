/*
 * Warns where C# tests an engine object for null by its reference alone. For each compilation it
 * looks up the engine's base class and, if that exists, has Check called for the operations that
 * can hold such a test. Check finds the tested value and the sign to name in the message, then
 * reports it unless the value comes from Alive() or its type doesn't derive from the base class.
 */
using System.Collections.Immutable;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Diagnostics;
using Microsoft.CodeAnalysis.Operations;

namespace Sunderbow.Generators;

/// <summary>
/// A destroyed engine object equals null, but ?., ?? and "is null" look at the reference alone and would take it for alive.
/// So does "is { }", which is left only to what a method has just returned. After <c>Alive()</c> all of them are right.
/// </summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class DestroyedObjectAnalyzer : DiagnosticAnalyzer
{
    static readonly DiagnosticDescriptor Rule = new(
        "YARV001",
        "Null test that overlooks destroyed objects",
        "'{0}' takes a destroyed {1} for a live one; compare with == or != instead",
        "Engine",
        DiagnosticSeverity.Warning,
        isEnabledByDefault: true);

    /// <summary>
    /// Roslyn accepts reports only for rules listed here, so a new rule has to be added.
    /// </summary>
    public override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics => [Rule];

    public override void Initialize(AnalysisContext context)
    {
        context.EnableConcurrentExecution();
        // Code written by generators isn't checked.
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        context.RegisterCompilationStartAction(static start =>
        {
            // Looked up once per compilation and handed on. A project that doesn't know the engine
            // registers nothing and costs nothing more.
            if (start.Compilation.GetTypeByMetadataName("Engine.EngineObject") is { } engineObject)
                start.RegisterOperationAction(
                    operation => Check(operation, engineObject),
                    OperationKind.ConditionalAccess, OperationKind.Coalesce, OperationKind.CoalesceAssignment, OperationKind.IsPattern);
        });
    }

    static void Check(OperationAnalysisContext context, INamedTypeSymbol engineObject)
    {
        // The order matters little for the signs but the conditions do: a null pattern counts for
        // any value, a type pattern only for a field or property. Everything else leaves null and
        // ends in no report.
        var (sign, tested) = context.Operation switch
        {
            IConditionalAccessOperation access => ("?.", access.Operation),
            ICoalesceOperation coalesce => ("??", coalesce.Value),
            ICoalesceAssignmentOperation assignment => ("??=", assignment.Target),
            IIsPatternOperation { Pattern: var pattern } test when IsNullTest(pattern) => ("is null", test.Value),
            IIsPatternOperation { Pattern: var pattern, Value: IFieldReferenceOperation or IPropertyReferenceOperation } test when IsTypeTest(pattern) =>
                ("is { }", test.Value),
            _ => ("", null),
        };
        // The cheap tests come first, and the walk up the base classes last.
        if (tested?.Type is { } type && !IsAlive(tested) && DerivesFrom(type, engineObject))
            context.ReportDiagnostic(Diagnostic.Create(Rule, context.Operation.Syntax.GetLocation(), sign, type.Name));
    }

    /// <summary>
    /// Unwraps "not", so that "is not null" is found as well; the message says "is null" for both.
    /// </summary>
    static bool IsNullTest(IPatternOperation pattern) => pattern switch
    {
        IConstantPatternOperation constant => constant.Value.ConstantValue is { HasValue: true, Value: null },
        INegatedPatternOperation negated => IsNullTest(negated.Pattern),
        _ => false,
    };

    /// <summary>
    /// Braces make a recursive pattern, with or without a name or properties: "is { } enemy"
    /// counts, and so does "is not { }". "is Enemy enemy" is a declaration pattern and doesn't.
    /// </summary>
    static bool IsTypeTest(IPatternOperation pattern) => pattern switch
    {
        IRecursivePatternOperation => true,
        INegatedPatternOperation negated => IsTypeTest(negated.Pattern),
        _ => false,
    };

    /// <summary>The method has looked already.</summary>
    static bool IsAlive(IOperation tested) => tested switch
    {
        IInvocationOperation call => call.TargetMethod.Name == "Alive",
        IConditionalAccessOperation access => IsAlive(access.WhenNotNull),
        _ => false,
    };

    /// <summary>
    /// True for the ancestor itself too. A type parameter has no base type to follow, so its
    /// constraints are searched, and one that derives is enough.
    /// </summary>
    static bool DerivesFrom(ITypeSymbol type, INamedTypeSymbol ancestor)
    {
        if (type is ITypeParameterSymbol parameter)
        {
            foreach (var constraint in parameter.ConstraintTypes)
                if (DerivesFrom(constraint, ancestor))
                    return true;
            return false;
        }

        for (var at = type; at is not null; at = at.BaseType)
            if (SymbolEqualityComparer.Default.Equals(at, ancestor))
                return true;
        return false;
    }
}
