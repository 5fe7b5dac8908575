namespace Yarv.SampleWorld.Tests;

/// <summary>A screen with a picture.</summary>
public sealed class TestPanel : Component
{
    [Stored] public Image Icon = null!;
}
