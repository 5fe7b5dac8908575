using System.Collections.Generic;
using Engine;

namespace Yarv;

/// <summary>
/// The backdrop before which a new player chooses a character. All of it takes on one colour, but for the picture behind the character.
/// </summary>
public sealed class IntroductionBG : Component
{
    [Stored] public ClipPlayer CameraAnimation;
    [Stored] public Camera BgCamera;
    [Stored] public Camera CharaCamera;
    [Stored] public Transform CharaRotateTransform;
    [Stored] public SpriteRenderer CharacterSelectBG;

    readonly List<Renderer> renderers = [];
    readonly PropertyBlock colour = new();

    public void SetColor(Color color)
    {
        colour.Set(Shaders.Colour, color);
        foreach (var renderer in renderers)
            renderer.SetBlock(colour);
    }

    protected override void OnCreated()
    {
        GetAll(Scope.Children, renderers);
        renderers.Remove(CharacterSelectBG);
    }
}
