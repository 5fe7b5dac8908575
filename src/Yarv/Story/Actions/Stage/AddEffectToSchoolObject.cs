using System.Numerics;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Plays an effect at the signs of one of the school's places.</summary>
public sealed class AddEffectToSchoolObject : EventStep
{
    [Stored] public int EffectID;

    /// <summary>In seconds; 0 for as long as it lasts.</summary>
    [Stored] public FsmFloat EffectTime = new();

    [Stored] public float EffectSize = 1;
    [Stored] public Vector3 Offset;
    [Stored] public SchoolSceneState SceneType = SchoolSceneState.Schoolyard;

    protected override void Do()
    {
        foreach (var sign in StageManager.I.SchoolMoveObjects)
            if (sign.SceneType == SceneType)
                EffectManager.I.Create(EffectID, sign.Transform, Offset, Show);
    }

    void Show(EffectController effect)
    {
        effect.LocalScale = new Vector3(EffectSize, EffectSize, 100 * EffectSize);
        var ticket = new EffectTicket(effect);
        if (EffectTime.Value > 0)
            Tween.Call(EffectTime.Value, () => EffectManager.I.Destroy(ticket.Effect)).RealTime();
    }
}
