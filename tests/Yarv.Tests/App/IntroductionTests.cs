/*
 * Checks two parts of the introduction: a full-screen overlay that switches off the main camera's
 * mask, and a backdrop that tints its renderers. Both are built as templates and instantiated, so
 * references set on the template have to point into the copy.
 */
using System.Collections.Generic;
using System.Linq;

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

        // At 0.99 something still shows through and the mask stays 5. At exactly 1 it becomes 0,
        // and destroying the overlay must bring the 5 back.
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

    [Fact]
    public void The_backdrop_takes_on_a_colour_but_for_the_picture_behind_the_character()
    {
        var template = SceneObject.Template("Backdrop");
        var stage = template.Add<IntroductionBG>();
        var (wall, picture) = (Part("wall"), Part("picture"));
        // The inactive wall is expected to be coloured too, so switching it on later shows no old
        // colour.
        wall.Object.Active = false;
        stage.CharacterSelectBG = picture;
        var backdrop = EngineObject.Instantiate(template).Get<IntroductionBG>()!;

        backdrop.SetColor(Color.Black);
        List<Renderer> parts = [];
        backdrop.GetAll(Scope.Children, parts);
        Assert.Equal([Color.Black, null], parts.Select(GetColour));

        SpriteRenderer Part(string name) => new SceneObject(name, template.Transform).Add<SpriteRenderer>();
    }

    /// <summary>
    /// Null means that the block holds no colour at all, which tells an untouched renderer from one
    /// painted black.
    /// </summary>
    static Color? GetColour(Renderer renderer)
    {
        var block = new PropertyBlock();
        renderer.GetBlock(block);
        return block.Has(Shaders.Colour) ? block.Colour(Shaders.Colour) : null;
    }
}
