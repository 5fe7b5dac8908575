using System;

namespace Yarv.Tests;

/// <summary>A screen of the school that opens when the test lets it.</summary>
[Template("Shop/TestScreen")]
public sealed class TestScreen : PanelSceneBase
{
    public static Action? Ready { get; set; }

    public static bool IsAnyOpen => IsOpen;

    public static void Open(Action? onOpen = null) => OpenPanel<TestScreen>(null, onOpen);

    protected override SchoolSceneState SceneState => SchoolSceneState.Shop;

    protected override void SetupProcess(Action onComplete) => Ready = onComplete;
}
