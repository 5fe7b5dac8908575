namespace Yarv;

/// <summary>Numbers that look like chance and are the same on every machine.</summary>
public struct SimpleRandom(int seed)
{
    int state = seed;

    /// <summary>31 bits.</summary>
    public int Get()
    {
        state = unchecked(state * 1103515245 + 12345);
        return state & int.MaxValue;
    }

    /// <summary>From 0 to the maximum, both included.</summary>
    public int GetInt(int max) => (int)(Get() % ((long)max + 1));
}
