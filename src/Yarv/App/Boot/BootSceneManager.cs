using System;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>The first scene: from the start of the program, or a return to the title, to the school.</summary>
public sealed class BootSceneManager : SingletonComponent<BootSceneManager>
{
    [Stored] public BootSceneState First;

    /// <summary>Where the boot leads when nobody knows better.</summary>
    [Stored] public BootSceneState Next = BootSceneState.Title;

    StateBehaviourContext<BootSceneManager> stateContext = null!;

    public IStateBehaviour<BootSceneManager>? CurrentState => stateContext.CurrentState;

    public void ChangeState<T>(Action<T>? init = null) where T : StateBehaviour<BootSceneManager>, new() => stateContext.SetState(init);

    protected override void OnCreated()
    {
        base.OnCreated();
        stateContext = new StateBehaviourContext<BootSceneManager>(this);
    }

    protected override void OnFirstFrame()
    {
        switch (First)
        {
            case BootSceneState.Boot:
                ChangeState<BootSceneManagerStateBoot>(boot => boot.State = Next);
                break;
            case BootSceneState.Title:
                ChangeState<BootSceneManagerStateTitle>();
                break;
            default:
                ChangeState<BootSceneManagerStateStartup>();
                break;
        }
    }
}
