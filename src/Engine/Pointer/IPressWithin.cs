namespace Engine;

/// <summary>For what can be dragged: told of presses that something else has taken, such as a button on a moving list.</summary>
public interface IPressWithin
{
    void OnPressWithin(PointerEvent e);

    void OnReleaseWithin(PointerEvent e);
}
