using System;
using Xunit.Sdk;
using Xunit.v3;

[assembly: Yarv.Tests.Lanes]

namespace Yarv.Tests;

/// <summary>Programs that draw without a graphics card need some processors each, and wait for most of the time.</summary>
[AttributeUsage(AttributeTargets.Assembly)]
sealed class LanesAttribute : Attribute, IParallelizationAttribute
{
    const int ProcessorsPerLane = 4;

    public ParallelAlgorithm? GetAlgorithm() => null;

    public int? GetMaxThreads() => Math.Max(Environment.ProcessorCount / ProcessorsPerLane, 1);

    public ParallelMode? GetMode() => ParallelMode.Collections;
}
