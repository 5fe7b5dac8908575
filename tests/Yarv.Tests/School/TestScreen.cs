using System;

namespace Yarv.Tests;

/// <summary>A screen of the school that opens when the test lets it.</summary>
public sealed class TestScreen : PanelSceneBase
{
    const string TemplateName = "Shop/TestScreen";

    public static Action? Ready { get; set; }

    public static bool IsAnyOpen => IsOpen;

    public static void Open(Action? onOpen = null) => OpenPanel<TestScreen>(TemplateName, null, onOpen);

    protected override SchoolSceneState SceneState => SchoolSceneState.Shop;

    protected override void SetupProcess(Action onComplete) => Ready = onComplete;
}
