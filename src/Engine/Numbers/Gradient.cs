namespace Engine;

/// <summary>Colours from 0 to 1. Colour and alpha have keys of their own, in order; without any they are white and 1.</summary>
public sealed class Gradient
{
    /// <summary>The alpha of these colours is not used.</summary>
    [Stored]
    public GradientKey<Color>[] Colors { get; set; } = [];

    [Stored]
    public GradientKey<float>[] Alphas { get; set; } = [];

    public Color At(float place) => At(Colors, place, Color.White).Faded(At(Alphas, place, 1));

    static T At<T>(GradientKey<T>[] keys, float place, T none)
    {
        if (keys.Length == 0)
            return none;
        var next = 0;
        while (next < keys.Length && keys[next].At <= place)
            next++;
        if (next == 0 || next == keys.Length)
            return keys[next == 0 ? 0 : ^1].Value;
        var (a, b) = (keys[next - 1], keys[next]);
        return Arithmetic<T>.Default.Between(a.Value, b.Value, (place - a.At) / (b.At - a.At));
    }
}
