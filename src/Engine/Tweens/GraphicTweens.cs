/*
 * Each method hands Tween.To a target, a getter, a setter, the goal and the duration. The lambdas
 * are static and get the target as an argument, so a call creates no closure.
 */
namespace Engine;

/// <summary>Tweens of what is seen of an object. Fading leaves the other channels of its colour alone.</summary>
public static class GraphicTweens
{
    /// <summary>
    /// The setter takes the colour afresh each time, so a change of red, green or blue during the
    /// fade survives.
    /// </summary>
    public static Tween<float> FadeTo(this Graphic graphic, float alpha, double seconds) =>
        Tween.To(graphic, static g => g.Colour.A, static (g, v) => g.Colour = g.Colour.Faded(v), alpha, seconds);

    public static Tween<float> FadeTo(this SpriteRenderer sprite, float alpha, double seconds) =>
        Tween.To(sprite, static s => s.Colour.A, static (s, v) => s.Colour = s.Colour.Faded(v), alpha, seconds);

    public static Tween<float> FadeTo(this AlphaGroup group, float alpha, double seconds) =>
        Tween.To(group, static g => g.Alpha, static (g, v) => g.Alpha = v, alpha, seconds);

    /// <summary>
    /// Writes alpha too, so beside a running FadeTo on the same graphic the later write of the two
    /// wins.
    /// </summary>
    public static Tween<Color> ColourTo(this Graphic graphic, Color colour, double seconds) =>
        Tween.To(graphic, static g => g.Colour, static (g, v) => g.Colour = v, colour, seconds);

    public static Tween<Color> ColourTo(this SpriteRenderer sprite, Color colour, double seconds) =>
        Tween.To(sprite, static s => s.Colour, static (s, v) => s.Colour = v, colour, seconds);

    /// <summary>Of <see cref="Image.FillAmount"/>.</summary>
    public static Tween<float> FillTo(this Image image, float amount, double seconds) =>
        Tween.To(image, static i => i.FillAmount, static (i, v) => i.FillAmount = v, amount, seconds);
}
