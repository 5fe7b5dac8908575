using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The character makes its entrance in the place of another.</summary>
public sealed class HumanStateChange : CharacterStateSpecialActionBase<Human>
{
    public override CharacterStateType Type => CharacterStateType.Change;

    public override void OnEnter()
    {
        base.OnEnter();
        if (Animation.IsPausing)
            Animation.Resume();
    }
}
