/*
 * Writes IgnoreType into the DeathCondition of a BattleAIController; a character with another
 * controller is left alone.
 */
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Says which blows can't kill the character.</summary>
public sealed class SetDeathDamage : CharacterAction
{
    [Stored] public DeathSetting IgnoreType;
    [Stored] public bool EveryFrame;

    protected override void OnEnter(Character chara) => Write(chara);

    protected override void OnUpdate(Character chara)
    {
        // Repeating the write puts IgnoreType back if something else has changed it meanwhile.
        if (EveryFrame)
            Write(chara);
    }

    void Write(Character chara)
    {
        if (chara.Controller is BattleAIController mind)
            mind.DeathCondition = IgnoreType;
    }
}
