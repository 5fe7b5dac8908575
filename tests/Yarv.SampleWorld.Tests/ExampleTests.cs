/*
 * Takes the complete C# examples out of the sample world's README, compiles them in memory with
 * the project's own sources, and runs the resulting program to see that it makes a world with
 * field 105. AddLines first puts in the single lines that a reader would add by hand to existing
 * files. Compile then parses, runs the regular expression generator, emits and loads the assembly,
 * whose entry point the test invokes with a temporary output folder. The run passes if nothing was
 * written to standard error and the new field's bundle exists.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Runtime.Loader;
using System.Text.RegularExpressions;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;

namespace Yarv.SampleWorld.Tests;

/// <summary>Does what the project's page tells those who add something.</summary>
public sealed partial class ExampleTests : EngineTest
{
    /// <summary>A new field's lines in files that are there, each behind one of the last field before it.</summary>
    static readonly (string Before, string New)[] Lines =
    [
        ("public const int PencilForest = 104;", "public const int BookmarkMeadow = 105;"),
        ("PencilForestPlan.Field,", "BookmarkMeadowPlan.Field,"),
        ("PencilForestPlan.Plan,", "BookmarkMeadowPlan.Plan,"),
    ];

    readonly string folder = Directory.CreateTempSubdirectory("example").FullName;

    public override void Dispose()
    {
        base.Dispose();
        Directory.Delete(folder, true);
    }

    [Fact]
    public void The_examples_of_the_page_make_a_world()
    {
        var project = Path.Combine(Path.GetDirectoryName(ThisFile())!, "../../src/Yarv.SampleWorld");
        // Group 1 leaves out the fences. A block that doesn't begin with a using directive is no
        // whole file and isn't matched.
        var examples = WholeFile().Matches(File.ReadAllText(Path.Combine(project, "README.md"))).Select(static match => match.Groups[1].Value).ToArray();
        Assert.Equal(3, examples.Length);
        var files = Directory.EnumerateFiles(project, "*.cs", SearchOption.AllDirectories).Select(File.ReadAllText).Select(AddLines);

        var builder = Compile(files.Concat(examples), Directory.EnumerateFiles(Path.Combine(project, "Pages")));
        var errors = new StringWriter();
        // Console.Error belongs to the whole process, so the finally block puts it back even if
        // the program throws.
        var usual = Console.Error;
        Console.SetError(errors);
        try
        {
            // The cache lies outside the temporary folder, so Dispose leaves it for the next run.
            var cache = Path.Combine(AppContext.BaseDirectory, "../../../world-cache");
            // The outer brackets are the argument list of Invoke, the inner array the one string[]
            // that the entry point takes.
            builder.EntryPoint!.Invoke(null, [new[] { Path.Combine(folder, "world"), cache }]);
        }
        finally
        {
            Console.SetError(usual);
        }

        Assert.Equal("", errors.ToString());
        Assert.True(File.Exists(Path.Combine(folder, "world/bundles/field/field_00000105.bundle")));
    }

    /// <summary>
    /// Passes the text through the pairs in turn. "PencilForestPlan.Plan," becomes
    /// "PencilForestPlan.Plan, BookmarkMeadowPlan.Plan,", and a file without the sought text comes
    /// back unchanged. The sought text must match the source to the letter.
    /// </summary>
    static string AddLines(string file) => Lines.Aggregate(file, static (text, line) => text.Replace(line.Before, $"{line.Before} {line.New}"));

    static Assembly Compile(IEnumerable<string> files, IEnumerable<string> pages)
    {
        // References what the test host itself runs on, without the assemblies named
        // Yarv.SampleWorld: their types are compiled anew here and would otherwise be there twice.
        var references = ((string)AppContext.GetData("TRUSTED_PLATFORM_ASSEMBLIES")!).Split(Path.PathSeparator)
            .Where(static path => !Path.GetFileName(path).StartsWith("Yarv.SampleWorld")).Select(static path => MetadataReference.CreateFromFile(path));
        var compilation = CSharpCompilation.Create(
            "Yarv.SampleWorld", files.Select(static file => CSharpSyntaxTree.ParseText(file)), references,
            new(OutputKind.ConsoleApplication, allowUnsafe: true));
        // Methods marked GeneratedRegex have no body until the generator has run, so it is "whole"
        // that must be emitted, not "compilation".
        CSharpGeneratorDriver.Create(ExpressionGenerator()).RunGeneratorsAndUpdateCompilation(compilation, out var whole, out _);
        var assembly = new MemoryStream();
        var result = whole.Emit(
            assembly, manifestResources: pages.Select(static page => new ResourceDescription(Path.GetFileName(page), () => File.OpenRead(page), isPublic: true)));
        Assert.True(result.Success, string.Join('\n', result.Diagnostics.Where(static problem => problem.Severity == DiagnosticSeverity.Error)));
        // Emit leaves the stream at its end, and loading reads from the current position.
        assembly.Position = 0;
        // A context of its own lets this assembly live beside another of the same name.
        return new AssemblyLoadContext(null).LoadFromStream(assembly);
    }

    /// <summary>The SDK's own for regular expressions.</summary>
    static ISourceGenerator ExpressionGenerator()
    {
        // The runtime lies in shared/Microsoft.NETCore.App/(version) below the root of the SDK, so
        // three steps up lead to the root, where packs is.
        var packs = Path.Combine(RuntimeEnvironment.GetRuntimeDirectory(), "../../../packs/Microsoft.NETCore.App.Ref");
        var file = Directory.EnumerateFiles(packs, "System.Text.RegularExpressions.Generator.dll", SearchOption.AllDirectories).First();
        var type = Assembly.LoadFrom(file).GetType("System.Text.RegularExpressions.Generator.RegexGenerator")!;
        return ((IIncrementalGenerator)Activator.CreateInstance(type)!).AsSourceGenerator();
    }

    /// <summary>
    /// The compiler fills in the path of the calling source file, so the project is found from the
    /// source tree and not from the binaries.
    /// </summary>
    static string ThisFile([CallerFilePath] string file = "") => file;

    /// <summary>A block of code that can stand alone.</summary>
    [GeneratedRegex("```csharp\n(using .*?)```", RegexOptions.Singleline)]
    private static partial Regex WholeFile();
}
