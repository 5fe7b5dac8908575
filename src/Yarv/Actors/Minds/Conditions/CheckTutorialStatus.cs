using Engine;
using Yarv;

namespace Vistrel.Conditions;

/// <summary>The player has come so far in the lessons, or not yet.</summary>
public sealed class CheckTutorialStatus : Condition
{
    [Stored] public TutorialStatus Expected;
    [Stored] public FsmBool LessThan = new();

    public override bool Validate() =>
        UserManager.IsValid && UserManager.I.MyUserModel is { } user && user.TutorialStatus < (int)Expected == LessThan.Value;
}
