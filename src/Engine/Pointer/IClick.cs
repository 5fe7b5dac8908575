namespace Engine;

public interface IClick
{
    /// <summary>Pressed and released here, whatever the way between.</summary>
    void OnPointerClick(PointerEvent e);
}
