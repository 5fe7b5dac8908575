using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Something that a character does because of its mind. Without the character nothing happens.</summary>
public abstract class CharacterAction : StateAction
{
    /// <summary>Null for the one whose mind it is.</summary>
    [Stored] public FsmCharacter? Character;

    public sealed override void OnUpdate()
    {
        if (Find().Alive() is { } chara)
            OnUpdate(chara);
    }

    public sealed override bool OnSetReturn() => Find() is var chara && (chara == null || OnSetReturn(chara!));

    protected sealed override void OnEnter()
    {
        if (Find().Alive() is { } chara)
            OnEnter(chara);
    }

    protected sealed override void OnExit()
    {
        if (Find().Alive() is { } chara)
            OnExit(chara);
    }

    protected virtual void OnEnter(Character chara)
    {
    }

    protected virtual void OnUpdate(Character chara)
    {
    }

    protected virtual void OnExit(Character chara)
    {
    }

    protected virtual bool OnSetReturn(Character chara) => true;

    /// <summary>This client decides what the character does. Those without a mind of their own belong to everybody.</summary>
    protected static bool IsOwner(Character chara) => chara.Controller is not AIController mind || mind.NowOwnerType == OwnerType.Myself;

    protected static bool IsSteeredByOthers(Character chara) => chara.Controller is AIController mind && mind.NowOwnerType == OwnerType.Others;

    protected static bool CanWalk(Character chara) => !chara.IsDead() && chara.StateParam.Locks.ForbiddenMove.IsWalkable();

    /// <summary>Also when it holds its side. Without a target it stays as it is.</summary>
    protected static void FaceTarget(Character chara)
    {
        if (!chara.TargetController.TryGetTargetObject(out var target))
            return;
        chara.IsLeft = target.GetPosition2D().X < chara.GetPosition2D().X;
        chara.TurnBody();
    }

    /// <summary>Where the character belongs.</summary>
    protected static System.Numerics.Vector2 Home(Character chara) => chara.RespawnPosition ?? chara.Territory.Centre;

    Character? Find() => Character is null ? Runner.OwnerCharacter : Character.Value;
}
