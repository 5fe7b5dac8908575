using Dravik;
using Engine;

namespace Yarv;

/// <summary>How far a field shows something, for the camera.</summary>
/// <param name="IsThumbnail">The field is still being built.</param>
/// <param name="Base">The field itself.</param>
/// <param name="World">With what its edges show beyond it.</param>
public sealed record CameraBoundaryFieldData(int FieldId, bool IsThumbnail, RectInt Base, Rect World)
{
    /// <summary>How far the picture of a field that is being built goes on.</summary>
    const float Margin = 8;

    public CameraBoundaryFieldData(Field field)
        : this(field.FieldId, false, field.GetBaseRectIntWorld(), Between(field.Left, field.Bottom, field.Right, field.Top))
    {
    }

    public CameraBoundaryFieldData(int fieldId, FieldData data)
        : this(fieldId, true, new RectInt((int)data.Left, (int)data.Bottom, data.Width, data.Height), Between(
            data.Left - (data.IsLeftExtension ? Margin : 0), data.Bottom - (data.IsBottomExtension ? Margin : 0),
            data.Right + (data.IsRightExtension ? Margin : 0), data.Top + (data.IsTopExtension ? Margin : 0)))
    {
    }

    static Rect Between(float left, float bottom, float right, float top) => new(left, bottom, right - left, top - bottom);
}
