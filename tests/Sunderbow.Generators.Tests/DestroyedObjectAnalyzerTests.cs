/*
 * Checks which null tests DestroyedObjectAnalyzer reports. Each row's expression takes the place
 * of CODE in Frame, the result is compiled in memory with the analyzer attached, and its reports
 * are counted. Frame brings its own small engine types, so no real engine is needed.
 */
using System;
using System.Linq;
using System.Threading.Tasks;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.Diagnostics;
using Sunderbow.Generators;

public class DestroyedObjectAnalyzerTests
{
    const string Frame = """
        namespace Engine { public class EngineObject { public string Name; } }
        static class Extensions { public static T Alive<T>(this T target) where T : Engine.EngineObject => target; }
        class Panel : Engine.EngineObject { }
        class Test
        {
            Panel panel; string text;
            object Run<T>(T any) where T : Panel => CODE;
        }
        """;

    /// <summary>
    /// What counts is the static type on the tested side: panel and the type parameter any are
    /// engine objects, text is not. Thus "text ?? panel.Name" expects 0, and so does a test on the
    /// result of Alive().
    /// </summary>
    [Theory]
    [InlineData("panel?.Name", 1)]
    [InlineData("any?.Name", 1)]
    [InlineData("panel ?? new Panel()", 1)]
    [InlineData("panel ??= new Panel()", 1)]
    [InlineData("panel is null", 1)]
    [InlineData("panel is not null", 1)]
    [InlineData("panel is { Name: not null }", 1)]
    [InlineData("panel is not { } shown ? text : shown.Name", 1)]
    [InlineData("panel == null", 0)]
    [InlineData("panel.Alive()?.Name ?? text", 0)]
    [InlineData("panel.Alive() is { } shown ? shown.Name : text", 0)]
    [InlineData("text?.Length", 0)]
    [InlineData("text ?? panel.Name", 0)]
    public async Task Tests_that_overlook_destruction_are_refused(string code, int expected)
    {
        // Gives the snippet object, string and the rest of the platform. Assemblies without a file
        // are left out, as a reference is made from a path.
        var references = AppDomain.CurrentDomain.GetAssemblies().Where(a => !a.IsDynamic && a.Location.Length > 0)
            .Select(a => MetadataReference.CreateFromFile(a.Location));
        var compilation = CSharpCompilation.Create("test", [CSharpSyntaxTree.ParseText(Frame.Replace("CODE", code))], references,
            new CSharpCompilationOptions(OutputKind.DynamicallyLinkedLibrary));
        // Holds the analyzer's reports only, not the compiler's errors, so a new row has to be
        // valid code within Frame.
        var found = await compilation.WithAnalyzers([new DestroyedObjectAnalyzer()]).GetAnalyzerDiagnosticsAsync();
        Assert.Equal(expected, found.Length);
    }
}
