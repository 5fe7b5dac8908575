using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>There is nothing to fish yet.</summary>
public sealed class HumanStateFishing : CharacterStateBase<Human>
{
    public override CharacterStateType Type => CharacterStateType.Fishing;

    public override bool CheckTransition() => false;
}
