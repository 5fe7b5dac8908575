using System;

namespace Engine;

/// <summary>Size and colour over a particle's life, worked out beforehand because thousands look them up in every frame.</summary>
sealed class LifeTable
{
    const int Steps = 128;

    readonly float[] sizes = new float[Steps + 2];
    readonly Color32[] colours = new Color32[Steps + 1];

    public LifeTable(Curve? size, Gradient? colour)
    {
        for (var i = 0; i <= Steps; i++)
        {
            sizes[i] = size?.At((float)i / Steps) ?? 1;
            colours[i] = (Color32)(colour?.At((float)i / Steps) ?? Color.White);
            Largest = MathF.Max(Largest, sizes[i]);
        }

        sizes[^1] = sizes[^2];
        HasColours = colour is not null;
    }

    public float Largest { get; }

    public bool HasColours { get; }

    /// <summary>The share of its life that has passed, from 0 to 1.</summary>
    public float Size(float share)
    {
        var place = share * Steps;
        var step = (int)place;
        return sizes[step] + (sizes[step + 1] - sizes[step]) * (place - step);
    }

    public Color32 Colour(float share, Color32 start)
    {
        var over = colours[(int)(share * Steps + 0.5f)];
        return new Color32(Product(start.R, over.R), Product(start.G, over.G), Product(start.B, over.B), Product(start.A, over.A));
    }

    static byte Product(int a, int b) => (byte)((a * b + 127) / 255);
}
