/*
 * Works out what a food restores: a flat value, or a percentage of the given maximum.
 */
using Yarv.WebAPI.Model;

namespace Yarv;

public static class MasterFoodExtensions
{
    public static int CalcRecoverHpVal(this MasterFood food, int maxHp) => Calc(food, food.RecoverHpVal, maxHp);

    public static int CalcRecoverSpVal(this MasterFood food, int maxSp) => Calc(food, food.RecoverSpVal, maxSp);

    /// <summary>
    /// Multiplied as long so that it can't overflow, then cut, not rounded: 15 percent of 333 gives
    /// 49.
    /// </summary>
    static int Calc(MasterFood food, int value, int max) => food.IsRecoveryRate ? (int)((long)max * value / 100) : value;
}
