using System.Collections.Generic;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Holds the state for as many seconds as the graph's variable says, which counts down meanwhile.</summary>
public class SettingExitTimeAction : CharacterAction
{
    [Stored] public FsmInt Variables = new();

    /// <summary>The last one that fits counts.</summary>
    [Stored] public List<WaitBoostFlg> Boosts = [];

    float left;
    float speed;

    protected virtual float Seconds => Variables.Value;

    protected override void OnEnter(Character chara)
    {
        speed = 1;
        foreach (var boost in Boosts)
            if (100f * chara.Hp / chara.MaxHp < boost.Per)
                speed = boost.Pow;
        left = chara.EnchantController?.ModifyWaitTime(Seconds) ?? Seconds;
    }

    protected override void OnUpdate(Character chara)
    {
        left -= (float)Clock.Delta * speed;
        Variables.Value = (int)left;
    }

    protected override bool OnSetReturn(Character chara)
    {
        if (left > 0)
            return false;
        Variables.Value = 0;
        return true;
    }
}
