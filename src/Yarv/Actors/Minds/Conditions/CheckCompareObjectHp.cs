using Engine;
using Yarv;

namespace Vistrel.Conditions.YarvCharacter;

/// <summary>The character's hit points compare so with a value.</summary>
public sealed class CheckCompareObjectHp : CharacterCondition
{
    [Stored] public FloatComparer Comparer;
    [Stored] public FsmFloat Value = new();

    /// <summary>The value is a share, not a number of points.</summary>
    [Stored] public bool CheckPercent = true;

    /// <summary>Holds only once, when it begins to be so. What was so from the beginning never counts.</summary>
    [Stored] public bool IsOnce;

    bool isSpent;
    bool isKnown;

    /// <summary>An unhurt one begins anew, also one from the pool.</summary>
    protected override void OnEnter(Character chara)
    {
        if (chara.Hp == chara.MaxHp)
            isSpent = isKnown = false;
    }

    protected override bool Validate(Character chara)
    {
        var holds = FsmUtility.CompareFloat(CheckPercent ? HpPercent(chara, chara.Hp) : chara.Hp, Value.Value, Comparer);
        if (!IsOnce)
            return holds;
        var fires = holds && isKnown && !isSpent;
        isSpent |= holds;
        isKnown = true;
        return fires;
    }
}
