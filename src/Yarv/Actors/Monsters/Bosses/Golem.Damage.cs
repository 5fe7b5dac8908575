using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

// Blows on an arm are the arm's, until the golem has pulled it in to gather for a great attack.
public sealed partial class Golem
{
    /// <summary>Blows on an eye do so many times less to who sits there.</summary>
    const float EyeResistance = 3;

    protected override int CheckDamageParts(AttackCollision attack, DamageData damage)
    {
        var slot = SetUpDamageParts(PartsBreakList);
        if (slot < 0)
        {
            PartsFlashController?.Flash(HeadFlash, Color.White);
            return slot;
        }

        var place = PartsBreakList[slot];
        if (place.PartsObject != null && CurrentStateType != CharacterStateType.Charge)
        {
            if (IsUpper(place.PartsId) && !AngryMode)
                return slot;
            place.PartsObject!.SetParentDamageData(attack, IsEye(place.PartsId) ? EyeResistance : 1);
        }

        if (place.PartsId < PartFlashes.Length)
            PartsFlashController?.Flash(PartFlashes[place.PartsId], Color.White);
        return slot;
    }

    protected override bool CheckDamageOwner(int slot)
    {
        if (slot < 0)
            return true;
        var place = PartsBreakList[slot];
        return CurrentStateType == CharacterStateType.Charge
            ? !IsUpper(place.PartsId) || AngryMode
            : place.PartsId >= HandMaxAngry || place.ParentObject == null;
    }
}
