using System.Collections;

namespace Yarv;

/// <summary>One command of a talk's script.</summary>
public abstract class TalkEventBase
{
    /// <summary>False while the command still loads what it will need. A load that fails ends that, too.</summary>
    public virtual bool IsSetupEnd => true;

    protected TalkEventController Controller { get; private set; } = null!;

    protected PanelTalk Panel => Controller.Panel;

    protected bool IsSkip => Controller.IsSkip;

    /// <summary>The script is loading. That happens to every command, also to those that are passed over later.</summary>
    public void Setup(TalkLine line, TalkEventController controller)
    {
        Controller = controller;
        Setup(line);
    }

    /// <summary>The talk has come to the command.</summary>
    /// <returns>What it waits for; null to go on in the same frame.</returns>
    public abstract IEnumerator? Play();

    /// <summary>The talk is over, whether it has come to the command or not.</summary>
    public virtual void Release()
    {
    }

    protected virtual void Setup(TalkLine line)
    {
    }

    /// <summary>The player can't tap meanwhile.</summary>
    protected IEnumerator WithoutTaps(IEnumerator? steps)
    {
        using (Panel.ClickableLocker.Hold(this))
            yield return steps;
    }
}
