namespace Engine;

/// <summary>Told once while a pointer is on the object or anything below it.</summary>
public interface IHover
{
    void OnPointerEnter(PointerEvent e);

    void OnPointerExit(PointerEvent e);
}
