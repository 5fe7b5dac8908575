using Dravik;

namespace Yarv;

/// <summary>A place of the school. It builds itself when it begins, uncovers the screen, and takes all away in its exit.</summary>
public abstract class SchoolSceneManagerStateBase : StateBehaviour<SchoolSceneManager>
{
    /// <summary>A move away has covered the screen.</summary>
    public virtual void OnCompleteFadeOutChangeState()
    {
    }

    /// <summary>Nothing stands against the end of this place. No character is left half built.</summary>
    public virtual bool IsEnableChangeState() => CharacterManager.I.IsIdleHumanBuilder() && !CharacterManager.I.IsBusy();
}
