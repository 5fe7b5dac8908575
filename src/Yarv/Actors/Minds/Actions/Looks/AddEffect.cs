using System.Numerics;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvCharacter;

/// <summary>Shows an effect at the character, or at a part of it.</summary>
public sealed class AddEffect : CharacterAction
{
    /// <summary>Effects are flat.</summary>
    const float Depth = 100;

    [Stored] public int EffectID;

    /// <summary>That of the part; the character itself if it has none of that name.</summary>
    [Stored] public FsmString ObjectName = new();

    /// <summary>In seconds; 0 for as long as the effect lasts.</summary>
    [Stored] public FsmFloat EffectTime = new();

    [Stored] public float EffectSize = 1;

    protected override void OnEnter(Character chara)
    {
        var part = ObjectName.Value is { Length: > 0 } name ? chara.SearchTransform(name) : null;
        EffectManager.I.Create(EffectID, part == null ? chara.Transform : part, effect =>
        {
            chara.SetEffectObject(effect);
            effect.LocalScale = new Vector3(EffectSize, EffectSize, EffectSize * Depth);
            if (EffectTime.Value > 0)
                EndLater(new EffectTicket(effect));
        });
    }

    /// <summary>It may have ended by itself before, and be somebody else's.</summary>
    void EndLater(EffectTicket ticket) => EffectManager.I.After(EffectTime.Value, () => EffectManager.I.Destroy(ticket.Effect));
}
