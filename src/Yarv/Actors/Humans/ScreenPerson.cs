using System;
using System.Collections;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Somebody who stands on a screen, as large as in a talk. The screen gives him back before it goes.</summary>
public sealed class ScreenPerson : IDisposable
{
    const float OutlineSize = 1;
    const int OutlineTextureSize = 1024;

    CharacterBuildEntry? entry;

    /// <summary>Null until he is ready, and if he can't be had.</summary>
    public TalkHumanBase? Human { get; private set; }

    /// <summary>Ends when he stands there with his face.</summary>
    /// <param name="sortingOrder">Among the parts of the screen.</param>
    public IEnumerator Enter(int baseCharaId, RectTransform place, float scale, int sortingOrder)
    {
        Dispose();
        if (CharacterBuilder.GetMasterBaseChara(baseCharaId) is not { } person)
            yield break;
        var building = entry = CharacterManager.I.EnqueueTalkHumanBuild(new TalkHumanBuilder(person), TeamID.Character);
        yield return building;
        if (building.Character is not TalkHumanBase human)
            yield break;

        human.IsIgnoreCulling = true;       // the field's camera doesn't see him
        human.MoveController.IsEnablePhysics = false;       // or the field would take him back
        human.Setup();
        human.SetupOutline(OutlineSize, OutlineTextureSize);
        human.FacialController!.ResetDefaultExpression();
        while (!building.IsCanceled && !human.FacialController.IsCompleteSetup)
            yield return null;
        if (!building.IsCanceled)
            PutOnStage(Human = human, place, scale, sortingOrder);
    }

    /// <summary>Nobody may be destroyed along with a screen.</summary>
    public void Dispose()
    {
        if (CharacterManager.IsValid)
        {
            if (Human != null)
                Human.Transform.SetParent(CharacterManager.I.Transform);
            entry?.Cancel();
        }

        (entry, Human) = (null, null);
    }

    static void PutOnStage(TalkHumanBase human, RectTransform place, float scale, int sortingOrder)
    {
        human.Transform.SetParent(place, keepWorld: false);
        human.Transform.LocalPosition = Vector3.Zero;
        human.BaseScale = scale;
        human.UpdatePosture();
        human.FadeIn(0);
        human.SetSortingLayerId(SortingLayerID.UI);
        human.SetSortingOrder(sortingOrder);
        human.Object.SetLayer(LayerID.UI, children: true);
    }
}
