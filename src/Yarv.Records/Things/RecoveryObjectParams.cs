/*
 * Adds to a placed thing's state which recovery it gives, as one enum value passed after the base
 * fields.
 */
namespace Yarv;

public sealed class RecoveryObjectParams : PlacementObjectParams
{
    public HealType Heals;

    public enum HealType
    {
        None = 0,

        /// <summary>Also who has fallen.</summary>
        AllRecovery = 1,

        AllHealHp = 2,
        AllHealSp = 3,
    }

    protected internal override void Pass(ParamLists lists)
    {
        base.Pass(lists);
        lists.Next(ref Heals);
    }
}
