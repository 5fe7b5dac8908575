using Engine;

namespace Yarv;

/// <summary>A page of the settings. It shows them as they are, and keeps what the player has changed when the app closes.</summary>
public abstract class PanelSmartPhoneOptionContentBase : Component
{
    /// <summary>The app that the page belongs to.</summary>
    protected PanelSmartPhoneOption Parent { get; private set; } = null!;

    protected static SettingManager Settings => GlobalDataManager.I.SettingManager;

    public virtual void Init(PanelSmartPhoneOption parent) => Parent = parent;

    public virtual void OnClose()
    {
    }
}
