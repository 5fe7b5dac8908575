using Engine;
using Yarv;

namespace Viewer;

/// <summary>The name of a place, for a moment.</summary>
sealed class NamePanel : PanelBase, IFieldNameView
{
    [Stored] public Label FieldName = null!;
    [Stored] public Label UnderName = null!;

    public Label FieldNameText => FieldName;

    public Label FieldNameUnderText => UnderName;

    protected override Tween CreateOpenTween() => MyCanvasGroup.FadeTo(1, 0.5).From(0);
}
