using Dravik;

namespace Yarv;

/// <summary>A step of <see cref="PanelIntroduction"/>, which hands the player's taps on to it.</summary>
public abstract class PanelIntroductionStateBase : IState<PanelIntroduction>
{
    protected const float ButtonSlideTime = 0.25f;

    /// <summary>Seconds from one button to the next.</summary>
    protected const float ButtonSlideSpaceTime = 0.1f;

    public IStateContext<PanelIntroduction> Context { get; set; } = null!;

    protected PanelIntroduction Panel => Context.Owner;

    public virtual void Update()
    {
    }

    public virtual void Exit(IState<PanelIntroduction>? next)
    {
    }

    public abstract void Initialize();

    public virtual void OnClickOK()
    {
    }

    public virtual void OnClickChoice(int id)
    {
    }

    public virtual void OnClickBack()
    {
    }

    public virtual void OnClickRollBack()
    {
    }
}
