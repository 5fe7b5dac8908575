/*
 * Adds one order to the walking monster: LizardDash sets the move speed to its argument, but only
 * while IsSpecial holds.
 */
namespace Yarv;

/// <summary>The rare one dashes.</summary>
public sealed class LandMonster() : GroundMonsterBase(MonsterKind.Land)
{
    protected override void SetupOrderingActionDelegates()
    {
        base.SetupOrderingActionDelegates();
        OrderingActionDelegates["LizardDash"] = args => LizardDash((float)args[0]);
    }

    void LizardDash(float speed)
    {
        if (IsSpecial)
            MoveSpeed = speed;
    }
}
