/*
 * On each entry, turns the hit points remembered in HpNum and the present ones into percentages of
 * MaxHp, and writes the chosen Id to SelectIndex.
 */
using System.Collections.Generic;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Names what is due at the character's hit points; −1 for nothing.</summary>
public sealed class HpCheckData : CharacterAction
{
    [Stored] public List<CheckHpData> CheckData = [];

    /// <summary>The hit points of the last visit.</summary>
    [Stored] public FsmInt HpNum = new();

    [Stored] public FsmInt SelectIndex = new();

    protected override void OnEnter(Character chara)
    {
        var before = HpNum.Value;
        // Nothing remembered yet, or no change since, gives −1, even for entries marked Always.
        SelectIndex.Value = before > 0 && before != chara.Hp ? Choose(100f * before / chara.MaxHp, 100f * chara.Hp / chara.MaxHp) : -1;
        HpNum.Value = chara.Hp;
    }

    int Choose(float before, float now)
    {
        var id = -1;
        foreach (var data in CheckData)
        {
            // A fall from 60 to 45 passes 50 and returns at once, overruling any Always entry;
            // among those the last match wins.
            if (!data.Always && before > data.Percent && data.Percent > now)
                return data.Id;
            if (data.Always && now < data.Percent)
                id = data.Id;
        }

        return id;
    }
}
