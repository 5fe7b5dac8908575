/*
 * Hangs the whole object on the right bone first, then moves its part Wing_L to the left.
 */
using Engine;

namespace Yarv;

public sealed class Wing : Attachment
{
    public void SetupAttachTransform(Transform? leftWingTransform, Transform? rightWingTransform)
    {
        if (AttachmentObject == null)
            return;
        AttachmentObject.AttachTo(rightWingTransform);
        AttachmentObject.AttachPartTo("Wing_L", leftWingTransform);
    }
}
