namespace Yarv.SampleWorld.Tests;

/// <summary>An asset that may refer to another.</summary>
public sealed class TestLink : DataAsset
{
    [Stored] public TestLink? Other;
}
