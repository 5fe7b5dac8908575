/*
 * Sets the owner's eye and mouth modes and its three expressions at one moment; nothing here takes
 * them back, as Length stays 0 and OnEnd does nothing.
 */
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

public sealed class ActionObjectEventFacial : ActionObjectEvent
{
    [Stored] public CharacterEyeMode EyeMode;
    [Stored] public CharacterMouthMode MouthMode;
    [Stored] public FacialExpression MouthExpression;
    [Stored] public FacialExpression EyeExpression;
    [Stored] public FacialExpression EyeBrowExpression;

    public override void OnReach(ActionEventParam param)
    {
        // An owner without a facial controller is passed over.
        if (param.Owner.FacialController is not { } face)
            return;
        (face.EyeMode, face.MouthMode) = (EyeMode, MouthMode);
        face.ChangeMouth(MouthExpression);
        face.ChangeEyeExpression(EyeExpression);
        face.ChangeEyeBrowExpression(EyeBrowExpression);
    }
}
