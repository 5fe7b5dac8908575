using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The character is carried, until its vehicle lets it out.</summary>
public sealed class CharacterStateRide : CharacterStateBase<Character>
{
    public override CharacterStateType Type => CharacterStateType.Ride;

    public override bool CheckTransition() => true;
}
