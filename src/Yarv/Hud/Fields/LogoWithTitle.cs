using Dravik;
using Engine;

namespace Yarv;

/// <summary>A banner whose title stands in wide letters.</summary>
public sealed class LogoWithTitle : BehaviourBase
{
    [Stored] public Label Title;

    public void SetTitle(string? message) => Title.Text = string.Join(' ', (message ?? "").ToCharArray());
}
