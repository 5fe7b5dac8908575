/*
 * Gives talk characters a resting state that is ready whenever asked.
 */
using Yarv.WebAPI.Model;

namespace Yarv;

public sealed class TalkHumanStateIdle : CharacterStateBase<TalkHumanBase>
{
    public override CharacterStateType Type => CharacterStateType.Idle;

    public override bool CheckTransition() => true;
}
