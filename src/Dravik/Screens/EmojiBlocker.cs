using System.Linq;
using Engine;

namespace Dravik;

/// <summary>Takes emoji out of the input field on its object as they are typed.</summary>
[Needs(typeof(InputField))]
public sealed class EmojiBlocker : Component
{
    InputField field = null!;

    protected override void OnCreated()
    {
        field = Get<InputField>()!;
        field.OnChanged.Add(OnValueChanged);
    }

    /// <summary>All characters of two UTF-16 units go, and those are mostly emoji.</summary>
    void OnValueChanged(string value)
    {
        if (value.Any(char.IsSurrogate))
            field.Text = string.Concat(value.Where(static unit => !char.IsSurrogate(unit)));
    }
}
