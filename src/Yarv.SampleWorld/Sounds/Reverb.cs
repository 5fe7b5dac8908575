namespace Yarv.SampleWorld;

/// <summary>A small hall: echoes that run round in loops of unlike length, a little duller each time.</summary>
static class Reverb
{
    static readonly int[] Loops = [1687, 1601, 2053, 2251];
    static readonly int[] Blurs = [241, 613];

    /// <summary>Adds the answer of the hall. Both sides hear different loops, so that it sounds wide.</summary>
    public static void Add(float[] source, float[] left, float[] right)
    {
        Add(source, left, 0);
        Add(source, right, 37);
    }

    static void Add(float[] source, float[] target, int wider)
    {
        var echo = new float[source.Length];
        foreach (var loop in Loops)
            Turn(source, echo, loop + wider);
        foreach (var blur in Blurs)
            Smear(echo, blur + wider);
        for (var i = 0; i < echo.Length; i++)
            target[i] += echo[i];
    }

    static void Turn(float[] source, float[] echo, int length)
    {
        var line = new float[length];
        var dull = 0f;
        for (int i = 0, at = 0; i < source.Length; i++)
        {
            var value = line[at];
            dull += (value - dull) * 0.6f;
            line[at] = source[i] + dull * 0.8f;
            echo[i] += value * 0.25f;
            if (++at == length)
                at = 0;
        }
    }

    static void Smear(float[] echo, int length)
    {
        var line = new float[length];
        for (int i = 0, at = 0; i < echo.Length; i++)
        {
            var value = line[at];
            line[at] = echo[i] + value * 0.5f;
            echo[i] = value - echo[i] * 0.5f;
            if (++at == length)
                at = 0;
        }
    }
}
