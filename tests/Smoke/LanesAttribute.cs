using System;
using Xunit.Sdk;
using Xunit.v3;

[assembly: Yarv.Tests.Lanes]

namespace Yarv.Tests;

/// <summary>
/// A program that draws without a graphics card takes a third of a processor, and some tests play several at once. But other tests run meanwhile.
/// </summary>
[AttributeUsage(AttributeTargets.Assembly)]
sealed class LanesAttribute : Attribute, IParallelizationAttribute
{
    public ParallelAlgorithm? GetAlgorithm() => null;

    public int? GetMaxThreads() => Math.Max(Environment.ProcessorCount * 3 / 4, 1);

    public ParallelMode? GetMode() => ParallelMode.All;
}
