using Dravik;
using Engine;

namespace Yarv;

/// <summary>Gives long texts a fixed width, so that they break; short ones take their own.</summary>
[Needs(typeof(LayoutElement), typeof(Label))]
public sealed class LayoutMaxWidth : BehaviourBase
{
    /// <summary>Characters that a short text has at most.</summary>
    [Stored] public int TextMax;

    [Stored] public float MaxWidth;

    protected override void OnFrame() => Get<LayoutElement>()!.PreferredWidth = Get<Label>()!.Text.Length > TextMax ? MaxWidth : -1;
}
