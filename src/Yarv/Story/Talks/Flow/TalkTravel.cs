using System.Collections;

namespace Yarv;

/// <summary>A journey that the talk ends with. It also takes place if the player has skipped the line, but not after a talk that was cut off.</summary>
public abstract class TalkTravel : TalkEventBase
{
    bool isStarted;

    protected int Target { get; private set; }

    public sealed override IEnumerator Play()
    {
        isStarted = true;
        return WithoutTaps(Travel());
    }

    public sealed override void Release()
    {
        if (!isStarted && Controller.IsEnded)
            UIManager.I.Run(Travel());
    }

    protected sealed override void Setup(TalkLine line) => Target = line.Int(TalkLine.Value);

    /// <summary>Ends when the player is on his way, or has to stay.</summary>
    protected abstract IEnumerator Travel();
}
