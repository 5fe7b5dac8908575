namespace Engine;

/// <summary>A short run of chance that follows from its seed.</summary>
struct Dice(int seed)
{
    uint state = (uint)seed * 0x9E3779B9 + 0x7F4A7C15;

    /// <summary>From 0 to below 1.</summary>
    public float Next()
    {
        state = state * 747796405 + 2891336453;
        var mixed = ((state >> (int)((state >> 28) + 4)) ^ state) * 277803737;
        return ((mixed >> 22 ^ mixed) >> 8) / (float)(1 << 24);
    }
}
