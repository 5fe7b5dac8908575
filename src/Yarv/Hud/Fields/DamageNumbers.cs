using System;
using System.Numerics;
using Random = Engine.Random;

namespace Yarv;

/// <summary>Numbers over whatever was hit or healed.</summary>
public static class DamageNumbers
{
    /// <summary>In units of the interface's world.</summary>
    const float OffsetY = 0.06f;

    const float Jitter = 0.05f;

    extension(UIManager ui)
    {
        /// <summary>
        /// Lets a number rise from where the target was hit. The player's other characters have none, and during an event only the player's
        /// main character has.
        /// </summary>
        /// <param name="initAction">Gets the label, to write the number.</param>
        /// <param name="isImmidiate">In this frame instead of the next.</param>
        public void InstantiateLabelDamage(BaseObject target, Action<LabelDamage> initAction, bool isImmidiate = false)
        {
            if (ui.PanelLabelDamage == null)
                return;
            if (!target.IsMainCharacter && (target.IsOwnCharacter || LocalPlayer.IsInEvent))
                return;
            if (target.HitPosition is not { } hit || !CameraManager.I.TryGet2DPosition(hit, Vector3.Zero, out var place))
                place = target.BalloonPositionUI;
            place += new Vector3(Random.Float(-Jitter, Jitter), OffsetY, 0);
            ui.PanelLabelDamage!.Create(target, place, initAction, isImmidiate);
        }
    }
}
