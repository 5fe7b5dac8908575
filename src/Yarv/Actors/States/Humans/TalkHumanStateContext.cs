using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>People on the stage of a talk stand there, or play a timeline.</summary>
public sealed class TalkHumanStateContext : CharacterStateContextBase
{
    public override void Initialize(Character owner) =>
        SetStates(owner, (new TalkHumanStateIdle(), []), (new TalkHumanStateSpecialAction(), [CharacterStateType.Idle]));
}
