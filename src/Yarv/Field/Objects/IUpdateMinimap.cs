namespace Yarv;

/// <summary>Has an icon on the minimap that changes with its state.</summary>
public interface IUpdateMinimap
{
    void UpdateMinimapIcon();
}
