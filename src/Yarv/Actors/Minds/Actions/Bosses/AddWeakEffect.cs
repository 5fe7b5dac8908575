using System.Collections;
using System.Numerics;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Marks where the horned boss is weak, for a while or until that is taken back.</summary>
public sealed class AddWeakEffect : CharacterAction
{
    [Stored] public int EffectID;

    /// <summary>The bone that is marked; without it, the boss.</summary>
    [Stored] public FsmString ObjectName = new();

    /// <summary>In seconds; 0 for no end.</summary>
    [Stored] public float EffectTime;

    [Stored] public float EffectSize = 1;

    protected override void OnEnter(Character chara)
    {
        if (chara is not BossMonster boss || !EffectManager.IsValid)
            return;
        var marked = ObjectName.Value is { Length: > 0 } name ? boss.SearchTransform(name) : null;
        EffectManager.I.Create(EffectID, marked != null ? marked! : boss.Transform, Vector3.Zero, effect =>
        {
            boss.WeakEffect = effect;
            effect.LocalScale = new Vector3(EffectSize, EffectSize, EffectSize * 100);      // bodies are flat
            if (EffectTime > 0)
                boss.Run(End(boss, effect));
        });
    }

    IEnumerator End(BossMonster boss, EffectController effect)
    {
        yield return Yielders.Get(EffectTime);
        if (boss.WeakEffect == effect)
            boss.WeakEffect = null;
    }
}
