using Yarv;
using Yarv.WebAPI.Model;

namespace Vistrel.Conditions;

/// <summary>Has to hold for a transition to fire.</summary>
public abstract class Condition : ExecutableNode
{
    public abstract bool Validate();

    /// <summary>For the reaction to a blow that the character takes in the given state.</summary>
    public virtual bool Validate(CharacterStateType nowState, DamageData data) => Validate();
}
