using Dravik;
using Engine;

namespace Yarv;

/// <summary>Lets an animation write the text of its object, character by character.</summary>
[Needs(typeof(Label))]
public sealed class TextRevealHelper : BehaviourBase
{
    /// <summary>Set by the animation.</summary>
    [Stored] public int MaxVisibleCharacters;

    Label text = null!;

    protected override void OnCreated() => text = Get<Label>()!;

    protected override void OnLateFrame() => text.VisibleCharacters = MaxVisibleCharacters;
}
