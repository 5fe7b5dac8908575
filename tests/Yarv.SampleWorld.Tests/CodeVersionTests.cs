/*
 * Checks that the version of a piece of content changes with the code that makes it and with no
 * other code. A small program is kept as text; each case edits one spot, compiles both forms and
 * compares the versions that CodeVersion gives for Maker.Make. The edits touch code that shapes
 * the made panel, and code that only runs later or isn't reached at all.
 */
using System;
using System.IO;
using System.Linq;
using System.Runtime.Loader;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;

namespace Yarv.SampleWorld.Tests;

public sealed class CodeVersionTests
{
    /// <summary>
    /// Make is where the content begins. It gives Speed 6 * 5 = 30 through Sum and its lambda, then
    /// adds the 8 of Small, which it reaches only through the book. Other is used by nobody.
    /// </summary>
    const string Source = """
        using Engine;
        public class Panel : Component
        {
            [Stored] public float Speed = 1;
            [Stored] public UiEvent Tapped = new();
            int taps;
            public void OnTap() => taps += 2;
            protected override void OnFrame() => taps += 3;
        }
        public class Other { public static int Count() => 4; }
        public abstract class Kind { public abstract int Size { get; } }
        public class Small : Kind { public override int Size => 8; }
        public static class Maker
        {
            public static void Make()
            {
                var panel = SceneObject.Template("panel").Add<Panel>();
                panel.Tapped.Bind(panel.OnTap);
                panel.Speed = Sum(value => value * 5);
                foreach (var kind in Yarv.SampleWorld.Book.Find<Kind>())
                    panel.Speed += kind.Size;
            }
            static float Sum(System.Func<float, float> next) => next(6);
        }
        """;

    /// <summary>
    /// The first text must occur in Source exactly as written. Otherwise Replace changes nothing,
    /// and a case that expects no change would pass without trying anything. The last two cases add
    /// lambdas that Make doesn't reach, one of them in Maker itself, beside the lambda that does
    /// count.
    /// </summary>
    [Theory]
    [InlineData("Speed = 1", "Speed = 7", true)]                                        // a default
    [InlineData("Speed = 1;", "Speed = 1; [Stored] public int Pages;", true)]           // a shape
    [InlineData("value * 5", "value * 7", true)]
    [InlineData("next(6)", "next(7)", true)]
    [InlineData("=> 8", "=> 9", true)]                                                  // what a book finds
    [InlineData("taps += 2", "taps += 7", false)]                                       // an event's handler
    [InlineData("taps += 3", "taps += 7", false)]                                       // a hook
    [InlineData("=> 4", "=> 7", false)]
    [InlineData("class Other {", "class Another { } public class Other { System.Func<int> one = () => 1;", false)]
    [InlineData("public static void Make()", "public static System.Func<int> Two() => () => 2; public static void Make()", false)]
    public void A_version_changes_with_the_code_that_makes_the_content(string old, string edited, bool changes) =>
        Assert.Equal(changes, VersionOf(Source) != VersionOf(Source.Replace(old, edited)));

    static string VersionOf(string code)
    {
        // The running test's own list of assemblies serves as references, so the text can use the
        // engine and the book just as this project does.
        var references = ((string)AppContext.GetData("TRUSTED_PLATFORM_ASSEMBLIES")!).Split(Path.PathSeparator).Select(path => MetadataReference.CreateFromFile(path));
        var compilation = CSharpCompilation.Create("Yarv.Trial", [CSharpSyntaxTree.ParseText(code)], references, new(OutputKind.DynamicallyLinkedLibrary));
        var assembly = new MemoryStream();
        var result = compilation.Emit(assembly);
        Assert.True(result.Success, string.Join('\n', result.Diagnostics));
        // Emit leaves the stream at its end, and loading reads from the current position.
        assembly.Position = 0;
        // Each compilation bears the same assembly name, and one load context can't hold two
        // assemblies of one name, so each gets a new context.
        var maker = new AssemblyLoadContext(null).LoadFromStream(assembly).GetType("Maker")!.GetMethod("Make")!;
        return CodeVersion.Of(maker.CreateDelegate<Action>());
    }
}
