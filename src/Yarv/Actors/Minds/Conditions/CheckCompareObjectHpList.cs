using System.Collections.Generic;
using Engine;
using Yarv;

namespace Vistrel.Conditions.YarvCharacter;

/// <summary>The hit points have just fallen past one of several shares. Each counts once.</summary>
public sealed class CheckCompareObjectHpList : CharacterCondition
{
    [Stored] public List<CheckHpList> CheckData = [];

    int oldHp;

    protected override void OnEnter(Character chara)
    {
        if (oldHp != 0 && chara.Hp < chara.MaxHp)
            return;                         // an unhurt one begins anew, also one from the pool
        oldHp = chara.Hp;
        foreach (var data in CheckData)
            data.IsOnce = false;
    }

    protected override bool Validate(Character chara)
    {
        var (before, now) = (HpPercent(chara, oldHp), HpPercent(chara, chara.Hp));
        oldHp = chara.Hp;
        foreach (var data in CheckData)
            if (!data.IsOnce && before > data.Percent && data.Percent > now)
                return data.IsOnce = true;
        return false;
    }
}
