namespace Yarv;

/// <summary>Counts the letters of a text that appears one by one.</summary>
/// <param name="secondsEach">0 shows all at once.</param>
sealed class TextWriter(float secondsEach)
{
    int target;
    double time;

    public int Length { get; private set; }

    public bool IsEnded => Length >= target;

    public void Start(int length) => (target, Length, time) = (length, 0, 0);

    /// <summary>The first letter comes at once.</summary>
    public void Write(double seconds)
    {
        if (secondsEach <= 0)
            End();
        for (time += seconds; time >= 0 && Length < target; time -= secondsEach)
            Length++;
    }

    public void End() => Length = target;
}
