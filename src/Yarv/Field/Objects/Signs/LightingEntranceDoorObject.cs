namespace Yarv;

/// <summary>A door with a page of its own.</summary>
public sealed class LightingEntranceDoorObject : LightingPlacementObjectBase
{
    protected override string GetLogoButtonTemplateName() => "LogoButtons/BoardLogoButton";

    protected override void OnClick()
    {
        if (!InputManager.I.IsLocked)
            UIManager.I.ShowPanel<PanelEntranceDoor>();
    }
}
