using System;
using System.Collections.Generic;
using System.Linq;
using Xunit.Sdk;
using Xunit.v3;

[assembly: TestCollectionOrderer(typeof(Yarv.Tests.LongestFirst))]

namespace Yarv.Tests;

/// <summary>The longest roads begin first, or all others would wait for them in the end.</summary>
public sealed class LongestFirst : ITestCollectionOrderer
{
    static readonly string[] Roads = [nameof(QuestTests), nameof(ChapterTests), nameof(PartyTests), nameof(CutOffTests), nameof(FriendTests), nameof(ViewerTests)];

    public IReadOnlyCollection<T> OrderTestCollections<T>(IReadOnlyCollection<T> collections) where T : ITestCollection =>
        [.. collections.OrderBy(static tests => Array.FindIndex(Roads, road => tests.TestCollectionDisplayName.Contains(road)) is var place and >= 0 ? place : Roads.Length)];
}
