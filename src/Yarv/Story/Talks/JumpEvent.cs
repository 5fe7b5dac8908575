namespace Yarv;

/// <summary>Passes lines over. Whether it does is known as soon as the script has loaded.</summary>
public abstract class JumpEvent : TalkStep
{
    /// <summary>So many lines are left out; 0 goes on with the next one.</summary>
    public int JumpCount { get; private set; }

    protected sealed override void Setup(TalkLine line)
    {
        var next = FindNextLine(line);
        JumpCount = next > 0 ? next - 1 : 0;        // there is no way back: what has been said isn't said again
    }

    protected sealed override void Do() => Controller.JumpEvent(JumpCount);

    /// <returns>The line to go on with, counted from this one; 1 or less for the next.</returns>
    protected abstract int FindNextLine(TalkLine line);
}
