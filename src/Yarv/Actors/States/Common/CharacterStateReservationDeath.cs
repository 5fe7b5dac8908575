/*
 * Holds a character whose hit points are gone until its fate is known. If IsDead() turns false,
 * OnUpdate sends it back to Idle; after five seconds a loading effect is asked for, and after ten
 * the character fades out and is invalidated. Both the effect and the fade answer through
 * callbacks that can come late, so these look at isGivenUp, and the effect's also at the current
 * state, before they act.
 */
using Engine;
using Yarv.MMO.Room.API;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>No hit points are left, and the room has yet to say that the character is dead.</summary>
public sealed class CharacterStateReservationDeath : CharacterStateBase<Character>
{
    // In seconds.
    const float Patience = 10;
    const float SymbolDelay = 5;
    const float FadeTime = 0.5f;

    float waited;
    bool isIK;
    bool isSymbolAsked;
    bool isGivenUp;
    EffectController? loadingSymbol;

    public override CharacterStateType Type => CharacterStateType.ReservationDeath;

    public override void OnEnter()
    {
        base.OnEnter();
        Animation.SetCullingAlways(true);
        Animation.PlayAnime(AnimationID.Damaged, false);
        Owner.MoveSpeed = 0;
        // Remembered so that a character which recovers gets back the IK setting it came with.
        isIK = Owner.IsIKActive();
        Owner.SetIKActive(false);
        waited = 0;
        isSymbolAsked = isGivenUp = false;
    }

    public override void OnUpdate()
    {
        if (!Owner.IsDead())
        {
            Owner.SetIKActive(isIK);
            Owner.SetState(CharacterStateType.Idle);
            return;
        }

        waited += (float)Clock.Delta;
        // Giving up is tested first. If one long frame takes waited from 4 to 11, the character
        // fades at once; the next frame still asks for the symbol, but its callback destroys it
        // because isGivenUp is set.
        if (waited >= Patience && !isGivenUp)
            GiveUp();
        else if (waited >= SymbolDelay && !isSymbolAsked)
            AskSymbol();
    }

    public override void OnExit(CharacterStateType nextStateType)
    {
        base.OnExit(nextStateType);
        RemoveSymbol();
        var isFading = isGivenUp;
        // Cleared before the character is shown again, so a fade callback still to come finds
        // false and doesn't invalidate a character that has moved on.
        isGivenUp = false;
        if (isFading)
            Owner.FadeIn(0);
    }

    public override bool CheckTransition() => false;

    void AskSymbol()
    {
        isSymbolAsked = true;
        EffectManager.I.Create(Effects.Loading, Owner, symbol =>
        {
            // By the time the effect is there, the wait may be over or another symbol may be held.
            // Only one that is stored in loadingSymbol gets removed later, so any other must go
            // here.
            if (isGivenUp || loadingSymbol != null || Owner.CurrentState != this)
            {
                EffectManager.I.Destroy(symbol);
                return;
            }

            loadingSymbol = symbol;
            (symbol.Position, symbol.IsLoop) = (Owner.GetCenterPosition(), true);
        });
    }

    /// <summary>Takes the character away, and asks the room what it knows of it: if it lives, it comes again.</summary>
    void GiveUp()
    {
        isGivenUp = true;
        RemoveSymbol();
        Owner.FadeOut(FadeTime, () =>
        {
            if (!isGivenUp)
                return;
            InfoNpc.Send(Owner.SyncId);
            CharacterManager.I.InvalidateCharacter(Owner);
        });
    }

    void RemoveSymbol()
    {
        EffectManager.I.Destroy(loadingSymbol);
        loadingSymbol = null;
    }
}
