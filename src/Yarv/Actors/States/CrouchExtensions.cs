namespace Yarv;

static class CrouchExtensions
{
    /// <summary>Looks anew whether there is room: a blow may end the crouch before its first frame.</summary>
    public static void StandUpIfPossible<T>(this T owner) where T : Character, ICanCrouch
    {
        owner.StateParam.Locks.KeepCrouch = !owner.CanStandUp();
        if (!owner.StateParam.Locks.KeepCrouch)
            owner.OnStandUp();
    }
}
