using System;
using Xunit.Sdk;
using Xunit.v3;

[assembly: Yarv.Tests.Lanes]

namespace Yarv.Tests;

/// <summary>
/// A program that draws without a graphics card takes most of a processor, and some tests play several at once. But all of them wait now and then.
/// </summary>
[AttributeUsage(AttributeTargets.Assembly)]
sealed class LanesAttribute : Attribute, IParallelizationAttribute
{
    public ParallelAlgorithm? GetAlgorithm() => null;

    public int? GetMaxThreads() => Math.Max(Environment.ProcessorCount / 2, 1);

    public ParallelMode? GetMode() => ParallelMode.All;
}
