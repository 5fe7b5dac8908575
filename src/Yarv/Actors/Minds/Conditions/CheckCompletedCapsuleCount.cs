using Engine;
using Yarv;

namespace Vistrel.Conditions;

/// <summary>The player has so many finished capsules, or fewer.</summary>
public sealed class CheckCompletedCapsuleCount : Condition
{
    [Stored] public FsmInt Expected = new();
    [Stored] public FsmBool LessThan = new();

    public override bool Validate() => UserManager.IsValid && UserManager.I.UserCoreCompletedCount < Expected.Value == LessThan.Value;
}
