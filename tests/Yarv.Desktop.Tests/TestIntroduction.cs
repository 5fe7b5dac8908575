using System;

namespace Yarv.Tests;

/// <summary>Leaves the choice to the test.</summary>
public sealed class TestIntroduction : PanelBase, IPanelIntroduction
{
    public Action? OnEnd { get; set; }

    public void Initialize()
    {
    }
}
