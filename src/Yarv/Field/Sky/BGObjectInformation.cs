using Engine;

namespace Yarv;

/// <summary>Names a backdrop and the place behind which it stands. Two zeros, or twice −1, stand for none.</summary>
public readonly record struct BGObjectInformation(int ParentFieldId, int LocationId, int BackGroundId, Rect FieldRect)
{
    public bool IsNone => (LocationId, BackGroundId) is (0, 0) or (-1, -1);
}
