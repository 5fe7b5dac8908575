using System;
using System.Numerics;
using Random = Engine.Random;

namespace Yarv;

// Numbers over whatever was hit or healed.
public sealed partial class UIManager
{
    /// <summary>In units of the interface's world.</summary>
    const float LabelDamageOffsetY = 0.06f;

    const float LabelDamageJitter = 0.05f;

    /// <summary>
    /// Lets a number rise from where the target was hit. The player's other characters have none, and during an event only the player's main
    /// character has.
    /// </summary>
    /// <inheritdoc cref="ILabelDamagePanel{TLabel}.Create"/>
    public void InstantiateLabelDamage<TLabel>(IDamageTarget target, Action<TLabel> initAction, bool isImmidiate = false)
    {
        if (IBattleScene.Running is not { } field || labelDamage.Panel is not ILabelDamagePanel<TLabel> panel)
            return;
        if (!target.IsMainCharacter && (target.IsOwnCharacter || field.IsInEvent))
            return;
        if (target.HitPosition is not { } hit || !field.TryGet2DPosition(hit, out var place))
            place = target.BalloonPositionUI;
        place += new Vector3(Random.Float(-LabelDamageJitter, LabelDamageJitter), LabelDamageOffsetY, 0);
        panel.Create(target, place, initAction, isImmidiate);
    }
}
