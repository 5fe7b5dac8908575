/*
 * Keeps the place, scale, angles, colour and sprite of one part, read once before the icon's first
 * set-up, so that IconButton.Begin can undo what earlier set-ups changed. Texts, materials and
 * whether a part is shown aren't held.
 */
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Part of an icon as its template has it.</summary>
readonly record struct IconPartLook(Component Part, Vector2 Place, Vector3 Scale, Vector3 Angles, Color Colour, Sprite? Sprite)
{
    public static IconPartLook Of(Component part)
    {
        var rect = part.Object.MakeRect();
        return new(
            part, rect.AnchoredPosition, rect.LocalScale, rect.LocalAngles, part is Graphic graphic ? graphic.Colour : default,
            part is Image image ? image.Sprite : null);
    }

    public void Restore()
    {
        var rect = Part.Object.MakeRect();
        (rect.AnchoredPosition, rect.LocalScale, rect.LocalAngles) = (Place, Scale, Angles);
        if (Part is Graphic graphic)
            graphic.Colour = Colour;
        if (Part is Image image)
            image.Sprite = Sprite;
    }
}
