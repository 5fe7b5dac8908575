using Engine;

namespace Yarv;

/// <summary>A surface that only tells of taps. Other than a button it never keeps the next one from being clicked.</summary>
public sealed class TapArea : Component, IClick
{
    [Stored] public UiEvent OnTap = new();

    public void OnPointerClick(PointerEvent e) => OnTap.Invoke();
}
