/*
 * Flips a saved setting when chosen and shows its state as one of two sprites. The sprite is set
 * only when the ring opens, so a choice shows there at the next opening, while in a battle scene a
 * message tells of it at once.
 */
using Engine;
using Yarv.MMO;

namespace Yarv;

/// <summary>Switches whether the character with the best weapon steps in by itself.</summary>
public sealed class AutoCharaChangeDabpadIcon : DabpadIcon
{
    [Stored] public Image IconImage;
    [Stored] public Sprite OnSprite;
    [Stored] public Sprite OffSprite;

    public override void OnOpen()
    {
        base.OnOpen();
        // Has to follow the base call, which activates an attached icon and would undo the hiding.
        if (MmoManager.I.IsSingleDeckRoom())
            Object.Active = false;
        IconImage.Sprite = GlobalDataManager.I.SettingManager.ChangeableEffectiveChara ? OnSprite : OffSprite;
    }

    public override void OnSelect()
    {
        var settings = GlobalDataManager.I.SettingManager;
        settings.ChangeableEffectiveChara = !settings.ChangeableEffectiveChara;
        settings.Save();
        if (BattleSceneManager.IsValid)
            PanelBattle.InformationManager.Play(
                $"自動キャラ切替を{(settings.ChangeableEffectiveChara ? "ON" : "OFF")}にしました", InformationType.Info, 1, JingleType.Positive);
    }
}
