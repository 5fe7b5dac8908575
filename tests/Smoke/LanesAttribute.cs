using System;
using Xunit.Sdk;
using Xunit.v3;

[assembly: Yarv.Tests.Lanes]

namespace Yarv.Tests;

/// <summary>A program that draws without a graphics card takes most of a processor, and some tests play several at once.</summary>
[AttributeUsage(AttributeTargets.Assembly)]
sealed class LanesAttribute : Attribute, IParallelizationAttribute
{
    const int ProcessorsPerLane = 2;

    public ParallelAlgorithm? GetAlgorithm() => null;

    public int? GetMaxThreads() => Math.Max(Environment.ProcessorCount / ProcessorsPerLane, 1);

    public ParallelMode? GetMode() => ParallelMode.All;
}
