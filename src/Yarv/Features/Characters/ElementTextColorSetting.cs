using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The gradients in which the names of the elements are written.</summary>
public sealed class ElementTextColorSetting : DataAsset
{
    /// <summary>In the order of the elements, from none on.</summary>
    [Stored] public GradationSetting[] GradationSettings = [];

    public void SetColor(GradationColor gradation, ElementType elementType) =>
        (gradation.TopColor, gradation.BottomColor) = (GradationSettings[(int)elementType].Top, GradationSettings[(int)elementType].Bottom);

    public sealed class GradationSetting
    {
        [Stored] public Color Top = Color.White;
        [Stored] public Color Bottom = Color.White;
    }
}
