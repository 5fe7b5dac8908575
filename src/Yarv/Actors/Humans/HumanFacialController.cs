/*
 * Shows the current expression on a front and a side head built from the body's presets. Setup has
 * to run first, since Update and ChangeEyeBrowExpression only pass expressions on to the heads it
 * makes.
 */
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Makes faces by showing one of several eyes, brows and mouths. A body without a part goes without it.</summary>
public sealed class HumanFacialController(Human owner) : CharacterFacialControllerBase(owner)
{
    /// <summary>
    /// Empty before Setup and after Cleanup, so the loops below then do nothing.
    /// </summary>
    CharacterHeadObjects[] heads = [];

    public override void Setup()
    {
        var parts = owner.ActiveListenerPresets;
        foreach (var part in parts.HeadDic.Values.Concat(parts.EyeBrowDic.Values).Concat(parts.EyeRootDic.Values)
            .Concat(parts.EyeDic.Values).Concat(parts.MouthDic.Values))
        {
            // Keeps animation clips from switching the parts, which is this controller's task.
            part.IsIgnoreActivateAnimation = true;
            part.SetActive(true);
        }

        // The heads exist before the default expression is asked for, so that there is something
        // to show it on.
        heads = [new CharacterHeadObjects(parts, "Front", 'f'), new CharacterHeadObjects(parts, "Side", 's')];
        IsCompleteSetup = true;
        ResetDefaultExpression();
    }

    public override void Update(bool isForced)
    {
        // The base goes first, so the heads get the expressions and states as they stand after its
        // update.
        base.Update(isForced);
        foreach (var head in heads)
            head.Show(owner.IsLeft, CurrentEyeExpression, CurrentEyeState, CurrentMouthExpression, CurrentMouthState, isForced);
    }

    public override void ChangeEyeBrowExpression(FacialExpression fe)
    {
        foreach (var head in heads)
            head.ShowEyeBrow(fe);
    }

    public override void Cleanup()
    {
        base.Cleanup();
        heads = [];
    }
}
