/*
 * Shows Log on entry and, with LoopInfo, again whenever the wait is over and no other information
 * is playing.
 */
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Tells the player something at the upper edge, once or again and again.</summary>
public sealed class AddInfomation : CharacterAction
{
    const float Duration = 5;

    [Stored] public FsmString Log = new();
    [Stored] public bool LoopInfo;

    double next;

    protected override void OnEnter(Character chara) => Tell();

    protected override void OnUpdate(Character chara)
    {
        if (LoopInfo && Clock.Time >= next && !PanelBattle.InformationManager.IsPlaying)
            Tell();
    }

    void Tell()
    {
        // Counted from the start of the message: told at 20, it may come again from 30 on.
        next = Clock.Time + 2 * Duration;
        if (BattleSceneManager.IsValid)
            PanelBattle.InformationManager.Play(Log.Value!, default, Duration);
    }
}
