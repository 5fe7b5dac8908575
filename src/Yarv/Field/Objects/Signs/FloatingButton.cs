using System;

namespace Yarv;

/// <summary>The place of one <see cref="FieldEventButton"/> over a thing of the field.</summary>
public sealed class FloatingButton(string templateName) : FloatingPanel<FieldUIPanel>(templateName)
{
    /// <param name="onMade">Gets the button, with the size that its template has.</param>
    public void Open(Action<FieldEventButton> onMade) => Open((FieldUIPanel panel) =>
    {
        panel.FadeOut(0);
        panel.FadeIn(0);
        onMade(panel.Get<FieldEventButton>()!);
    });
}
