namespace Yarv;

/// <summary>A human on the stage of a talk that is built as those of the field are.</summary>
public sealed class TalkHuman : TalkHumanBase
{
    readonly HumanStateContext context = new();

    protected override ICharacterStateContext StateContext => context;

    protected override MoveController CreateMoveController() => new(0);

    protected override void SetupOrderingActionDelegates()
    {
    }

    protected override void SetupPhysiqueScale()
    {
    }
}
