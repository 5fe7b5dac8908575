using Dravik;
using Engine;

namespace Yarv;

/// <summary>Lets a text be as wide as it likes, until it gets long.</summary>
[Needs(typeof(Label), typeof(LayoutElement))]
public sealed class LayoutMaxWidth : BehaviourBase
{
    /// <summary>Characters from which on it breaks.</summary>
    [Stored] public int TextMax;

    [Stored] public float MaxWidth;

    LayoutElement element = null!;
    Label label = null!;

    protected override void OnCreated() => (element, label) = (Get<LayoutElement>()!, Get<Label>()!);

    protected override void OnFrame() => element.PreferredWidth = label.Text.Length > TextMax ? MaxWidth : -1;
}
