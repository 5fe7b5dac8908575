/*
 * Blinks a set of images through one shared alpha. Open starts an endless fade between 0 and 1,
 * Close replaces it with a single fade to 0, and isOpen makes repeated calls harmless.
 */
using Dravik;
using Engine;

namespace Yarv;

/// <summary>Pictures that blink as long as there is danger.</summary>
public sealed class WarningLine : BehaviourBase
{
    const double BlinkTime = 0.5;

    [Stored] public Image[] Images = [];
    [Stored] public Color Colour = new(1, 0, 0);

    bool isOpen;
    Tween? tween;
    float alpha;

    public void Open()
    {
        if (isOpen)
            return;
        isOpen = true;
        FadeTo(1).From(0).Loops(-1, Loop.BackAndForth);
    }

    public void Close()
    {
        if (!isOpen)
            return;
        isOpen = false;
        FadeTo(0);
    }

    protected override void OnCreated() => Show(0);

    Tween<float> FadeTo(float end)
    {
        // Without this the endless blink would go on writing the alpha against the closing fade.
        tween?.Kill();
        var fade = Tween.To(this, static line => line.alpha, static (line, value) => line.Show(value), end, BlinkTime);
        tween = fade;
        return fade;
    }

    void Show(float value)
    {
        // Kept so that the closing fade can start from the alpha the blink had reached.
        alpha = value;
        foreach (var image in Images)
            image.Colour = Colour.Faded(value);
    }
}
