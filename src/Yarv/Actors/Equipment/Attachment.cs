/*
 * Passes looks and visibility on to one AttachmentObject, which holds the actual mesh parts. A
 * subclass hands the object over through AttachObject, and from then on each setter forwards to it
 * until Cleanup drops it.
 */
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Something worn that has a body of its own. Without one all calls do nothing.</summary>
public abstract class Attachment
{
    /// <summary>Owned: it goes with the attachment.</summary>
    public AttachmentObject? AttachmentObject { get; private set; }

    /// <summary>
    /// Only stores the reference: an object held before isn't destroyed here, so Cleanup comes
    /// first when replacing one.
    /// </summary>
    public void AttachObject(AttachmentObject newObject) => AttachmentObject = newObject;

    public void Cleanup()
    {
        if (AttachmentObject != null)
        {
            // Has to run before the destroy: it brings parts that hang in another hand back under
            // the object, so that they are destroyed with it.
            AttachmentObject.Cleanup();
            EngineObject.Destroy(AttachmentObject.Object);
        }

        // With the reference gone, later setters and a second Cleanup do nothing.
        AttachmentObject = null;
    }

    public void SetActive(bool flag)
    {
        if (AttachmentObject != null)
            AttachmentObject.SetActive(flag);
    }

    /// <param name="outlineSize">0 for none.</param>
    public void SetOutline(float outlineSize)
    {
        if (AttachmentObject != null)
            AttachmentObject.SetOutline(outlineSize);
    }

    /// <summary>
    /// Colours given through SetColor wait in the object until its values are next applied, which
    /// this call does.
    /// </summary>
    public void SetPositionOffset(Vector3 offset)
    {
        if (AttachmentObject != null)
            AttachmentObject.SetPositionOffset(offset);
    }

    public void SetSortingOrder(int orderId)
    {
        if (AttachmentObject != null)
            AttachmentObject.SetSortingOrder(orderId);
    }

    public void SetSortingLayerId(int sortingLayerId)
    {
        if (AttachmentObject != null)
            AttachmentObject.SetSortingLayerId(sortingLayerId);
    }

    public void SetLayer(int layerId)
    {
        if (AttachmentObject != null)
            AttachmentObject.SetLayer(layerId);
    }

    public void SetColor(Color mul, Color add)
    {
        if (AttachmentObject != null)
            AttachmentObject.SetColor(mul, add);
    }
}
