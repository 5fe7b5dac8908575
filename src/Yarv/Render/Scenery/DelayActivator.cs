using Dravik;
using Engine;

namespace Yarv;

/// <summary>Shows or hides something a while after its own object has come into view.</summary>
public sealed class DelayActivator : BehaviourBase
{
    /// <summary>In seconds.</summary>
    [Stored] public float DelayTime;

    [Stored] public bool IsActive;
    [Stored] public SceneObject Target;

    protected override void OnFirstFrame() => After(DelayTime, () => Target.Active = IsActive);
}
