namespace Yarv.Tests;

public sealed class IntroductionTests : EngineTest
{
    [Fact]
    public void The_main_camera_rests_only_while_the_picture_over_it_lets_nothing_through()
    {
        var main = new SceneObject("Main") { Tag = "MainCamera" }.Add<Camera>();
        main.Mask = 5;
        var template = SceneObject.Template("Overlay");
        template.Add<IntroductionCameraController>().RenderMaterial = new Material(Shaders.Flat);
        var overlay = EngineObject.Instantiate(template).Get<IntroductionCameraController>()!;

        overlay.Color = overlay.Color with { A = 0.99f };
        Frame();
        Assert.Equal(5, main.Mask);
        overlay.Color = overlay.Color with { A = 1 };
        Frame();
        Assert.Equal(0, main.Mask);

        EngineObject.Destroy(overlay.Object);
        Frame();
        Assert.Equal(5, main.Mask);
    }
}
