using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Reflection;
using System.Threading;
using System.Threading.Tasks;
using Xunit.Sdk;
using Xunit.v3;

[assembly: TestFramework(typeof(Yarv.Tests.SharedOut))]

namespace Yarv.Tests;

/// <summary>
/// A process holds one game, so several of them can share these tests out: YARV_BEGUN names a folder in which each process marks the classes that it
/// begins, and the others pass them over. Without it all tests run here.
/// </summary>
public sealed class SharedOut : XunitTestFramework
{
    /// <summary>They come first, or the others would have to wait for them in the end.</summary>
    static readonly string[] Longest = [nameof(StoryEndTests), nameof(StartTests), nameof(StageTests), nameof(CraftRoomTests), nameof(CallTests)];

    static readonly string? Begun = Environment.GetEnvironmentVariable("YARV_BEGUN");

    protected override ITestFrameworkExecutor CreateExecutor(Assembly assembly) =>
        Begun is null ? base.CreateExecutor(assembly) : new Executor(new XunitTestAssembly(assembly, configFilePath: null, assemblyName: null));

    sealed class Executor(IXunitTestAssembly assembly) : XunitTestFrameworkExecutor(assembly)
    {
        public override async ValueTask RunTestCases(
            IReadOnlyCollection<IXunitTestCase> tests, IMessageSink sink, ITestFrameworkExecutionOptions options, CancellationToken cancellation) =>
            await new Runner().Run(TestAssembly, tests, sink, options, cancellation);
    }

    sealed class Runner : XunitTestAssemblyRunner
    {
        protected override List<(IXunitTestCollection, List<IXunitTestCase>)> OrderTestCollections(XunitTestAssemblyRunnerContext context) =>
            [.. base.OrderTestCollections(context).OrderByDescending(static tests => Longest.Contains(tests.Item2[0].TestClass.TestClassSimpleName))];

        protected override ValueTask<RunSummary> RunTestCollection(
            XunitTestAssemblyRunnerContext context, IXunitTestCollection collection, IReadOnlyCollection<IXunitTestCase> tests) =>
            Begin(collection.UniqueID) ? base.RunTestCollection(context, collection, tests) : default;

        /// <summary>False when another process has begun them.</summary>
        static bool Begin(string tests)
        {
            try
            {
                using var mark = new FileStream(Path.Combine(Begun!, tests), FileMode.CreateNew);
                return true;
            }
            catch (IOException)
            {
                return false;
            }
        }
    }
}
