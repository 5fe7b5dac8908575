/*
 * Borrows the player's balloon to offer work, and starts the work once it is accepted.
 * OnUpdateToCharacter asks IsUpdatable, which opens or keeps the balloon and then looks for the
 * Collecting trigger on an idle character. The fields balloon and offeredCharacter are set and
 * cleared together; while collector is set, neither an update nor an exit here withdraws them.
 */
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

// Who stands at the object is offered the work by a balloon over his head.
public partial class CollectionObjectBase
{
    ActionBalloon? balloon;
    Character? offeredCharacter;

    /// <summary>Offers the work to a character that stands here. True when it shall begin.</summary>
    public virtual bool IsUpdatable(Character target)
    {
        if (!target.IsMainCharacter || collector != null)
            return false;
        if (TryOpenActionBalloon(target))
            return target.StateParam.Trigger.Collecting && target.CurrentStateType == CharacterStateType.Idle;
        // A refusal also withdraws an earlier offer, as when the character dies or gets a target.
        LeaveBalloon();
        return false;
    }

    protected override bool IsTouchEvent(Collider2D coll) => base.IsTouchEvent(coll) && coll.OwnCharacter() != null;

    protected override void OnTouchEvent(Collider2D coll) => Stir();

    protected override bool IsExitEvent(Collider2D coll) => base.IsExitEvent(coll) && coll.OwnCharacter() != null;

    protected override void OnExitEvent(Collider2D coll)
    {
        // During work the balloon shows the gauge, so it stays; Free closes it afterwards if the
        // character has left.
        if (collector == null)
            LeaveBalloon();
    }

    protected override void OnUpdateToCharacter(Character target)
    {
        if (IsUpdatable(target) && target is Human human)
            StartCollecting(human);
    }

    /// <summary>The player's balloon hangs over one thing at a time.</summary>
    bool TryOpenActionBalloon(Character character)
    {
        if (!IsActiveState || character.IsDead() || character.TargetController.HasTargetObject
            || character.CurrentStateType == CharacterStateType.SkillAttack
            || LocalPlayer.User() is not { IsChangingChara: false } user || user.ActionBalloon == null)
            return false;
        // An open balloon is this object's own only if the field was set here before; otherwise
        // something else holds it.
        if (user.ActionBalloon.IsOpen())
            return balloon != null;
        balloon = user.ActionBalloon;
        offeredCharacter = character;
        character.StateParam.IsCanCollecting = true;
        balloon.Open(Works[CollectionType].Symbol);
        return true;
    }

    void LeaveBalloon()
    {
        // Refused updates come here without an offer too, so both fields may be null.
        if (offeredCharacter != null)
            offeredCharacter.StateParam.IsCanCollecting = false;
        if (balloon != null)
            balloon.Close(Works[CollectionType].Symbol);
        (offeredCharacter, balloon) = (null, null);
    }

    /// <summary>The object notices the player.</summary>
    void Stir()
    {
        if (Get<Animator>() is { } animator)
            animator.Set(AnimationID.IsActive, true);
    }
}
