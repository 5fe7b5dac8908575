using System.Numerics;

namespace Yarv;

/// <summary>The ring of buttons that a long touch opens around the finger. Places are stage pixels.</summary>
public interface ILongTapButtons
{
    bool HasAnyButton { get; }

    void OpenActionDabpadIcons(Vector2 center);

    void CloseActionDabpadIcons();

    /// <summary>Lights up the button that the finger points at.</summary>
    void OnUpdateTouch(Vector2 center, Vector2 target);

    /// <summary>Chooses it.</summary>
    void OnTouchUp(Vector2 center, Vector2 target);
}
