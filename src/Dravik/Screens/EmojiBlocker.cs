using System.Linq;
using Engine;

namespace Dravik;

/// <summary>Keeps emoji, and all else beyond the basic plane, out of the field on its object. The field's changes are bound to it.</summary>
[Needs(typeof(InputField))]
public sealed class EmojiBlocker : BehaviourBase
{
    public void OnValueChanged(string value)
    {
        if (value.Any(char.IsSurrogate))
            Get<InputField>()!.Text = string.Concat(value.Where(c => !char.IsSurrogate(c)));
    }
}
