using System;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Flies to a boss, lets him enter, and flies back.</summary>
public sealed class PlayTargetZoom : EventCall
{
    [Stored] public FsmCharacter Chara = new();

    /// <summary>Gets him, too.</summary>
    [Stored] public FsmCharacter CloneChara = new();

    protected override void Begin(Action onEnd)
    {
        var boss = CloneChara.Value = Chara.Value;
        EventManager.PlayTargetEvent(boss, () =>
        {
            if (boss != null)
                boss!.IsIgnoreCulling = boss.IsInvisible = false;
            onEnd();
        });
    }
}
