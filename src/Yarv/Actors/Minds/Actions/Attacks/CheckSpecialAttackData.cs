using System.Collections.Generic;
using System.Linq;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Names the special attack that is due since the last visit: 1 the armoured one, 2 the one on all, 0 none, −1 nothing has changed.</summary>
public sealed class CheckSpecialAttackData : CharacterAction
{
    [Stored] public List<SpecialAttackData> DpsAttackCheck = [];
    [Stored] public List<SpecialAttackData> AllAttackCheck = [];
    [Stored] public FsmInt SelectIndex = new();

    int hpMemory;

    protected override void OnEnter(Character chara)
    {
        SelectIndex.Value = chara.Hp < hpMemory && chara.Hp > 0 ? Choose(100f * hpMemory / chara.MaxHp, 100f * chara.Hp / chara.MaxHp) : -1;
        hpMemory = chara.Hp;
    }

    static int? Lowest(List<SpecialAttackData> from, float before, float now) =>
        from.Where(s => before > s.Percent && s.Percent > now).Min(static s => (int?)s.Percent);

    int Choose(float before, float now) => (Lowest(DpsAttackCheck, before, now), Lowest(AllAttackCheck, before, now)) switch
    {
        (null, null) => 0,
        (_, null) => 1,
        (null, _) => 2,
        var (dps, all) => all <= dps ? 2 : 1,
    };
}
