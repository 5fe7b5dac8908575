/*
 * Blinks an image with an endless fade, which the first switching on creates; until then the image
 * stays disabled.
 */
using Dravik;
using Engine;

namespace Yarv;

/// <summary>An image that blinks softly while it is switched on.</summary>
[Needs(typeof(Image))]
public sealed class TweenAction : BehaviourBase
{
    Image image = null!;
    Tween? tween;

    public void SetActionTiween(bool noAction)
    {
        // True starts the blinking, false hides the object. The tween is kept, so repeated calls
        // don't stack another.
        if (noAction)
        {
            tween ??= image.FadeTo(0, 1).Ease(Ease.InOutQuart).Loops(-1, Loop.BackAndForth);
            image.Enabled = true;
        }

        Object.Active = noAction;
    }

    public void SetMyImage(Sprite sprite) => image.Sprite = sprite;

    protected override void OnCreated()
    {
        image = Get<Image>()!;
        image.Enabled = false;
    }
}
