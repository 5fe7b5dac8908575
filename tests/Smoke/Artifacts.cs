using System;
using System.IO;

namespace Yarv.Tests;

/// <summary>What the build and the tests leave behind.</summary>
static class Artifacts
{
    static readonly string Own = $"{Path.DirectorySeparatorChar}Smoke{Path.DirectorySeparatorChar}";

    /// <summary>Where another project's program was built.</summary>
    public static string ProgramFolder(string project) => AppContext.BaseDirectory.Replace(Own, Own.Replace("Smoke", project));

    /// <summary>For pictures that stay after the tests.</summary>
    public static string PictureFolder(string name) =>
        Path.Combine(AppContext.BaseDirectory[..AppContext.BaseDirectory.LastIndexOf("artifacts", StringComparison.Ordinal)], "artifacts", name);
}
