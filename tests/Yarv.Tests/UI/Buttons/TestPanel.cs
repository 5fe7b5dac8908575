namespace Yarv.Tests;

/// <summary>A panel without anything of its own.</summary>
public sealed class TestPanel : PanelBase;
