/*
 * Adds "Stall" through the scene manager and expects "Boot", which the test never asks for, to be
 * open too and still count as the current scene.
 */
namespace Yarv.Tests;

public sealed class SceneTests : EngineTest
{
    [Fact]
    public void A_further_scene_opens_beside_the_present_one()
    {
        var bundle = new BundleWriter();
        foreach (var name in (string[])["Boot", "Stall"])
            bundle.Add("Scene/" + name, SceneObject.Template(name));
        Resources.Open(bundle.ToArray());
        var scenes = new SceneObject("scenes").Add<SceneManager>();
        scenes.AdditiveScene("Stall");
        Until(() => scenes.IsCompleted && World.Find("Stall(Clone)") != null);
        Assert.Equal(("Boot", true), (scenes.CurrentScene, World.Find("Boot(Clone)") != null));
    }
}
