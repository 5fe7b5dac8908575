using Engine;
using Yarv;
using Yarv.WebAPI.Model;

namespace Vistrel;

/// <summary>Something that a graph does or asks while it is in a node.</summary>
public abstract class ExecutableNode
{
    /// <summary>Off: as if it weren't there.</summary>
    [Stored] public bool Enabled = true;

    /// <summary>The node that it belongs to; for a condition, the one that its transition leaves.</summary>
    public Node Node { get; private set; } = null!;

    public bool IsEntered { get; private set; }

    /// <summary>What runs the graph.</summary>
    protected VistrelBehaviour Runner => Node.Owner;

    /// <summary>A skill or a plain state has begun, going by the character's state now and the one before.</summary>
    public static bool CheckSkillStatePlay(CharacterStateType now, CharacterStateType before) =>
        now is CharacterStateType.SkillAttack or CharacterStateType.Damaged or CharacterStateType.HitBack || IsResting(now, before);

    /// <summary>What has begun is over.</summary>
    public static bool CheckSkillStateComplete(CharacterStateType now, CharacterStateType before) =>
        before is CharacterStateType.Damaged or CharacterStateType.HitBack
        || before == CharacterStateType.SkillAttack && now == CharacterStateType.Idle
        || IsResting(now, before);

    /// <summary>The character has stayed in a state that no action ends.</summary>
    protected static bool IsResting(CharacterStateType now, CharacterStateType before) =>
        now == before && now is (CharacterStateType.Idle or CharacterStateType.Walk or CharacterStateType.Dying);

    protected virtual void OnEnter()
    {
    }

    protected virtual void OnExit()
    {
    }

    internal void Bind(Node node) => Node = node;

    internal void Enter()
    {
        if (IsEntered)
            return;
        IsEntered = true;
        OnEnter();
    }

    internal void Leave()
    {
        if (!IsEntered)
            return;
        IsEntered = false;
        OnExit();
    }
}
