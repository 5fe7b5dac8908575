using Engine;

namespace Yarv;

/// <summary>Shows the name of the place that the player enters.</summary>
public interface IFieldNameView
{
    Label FieldNameText { get; }

    Label FieldNameUnderText { get; }
}
