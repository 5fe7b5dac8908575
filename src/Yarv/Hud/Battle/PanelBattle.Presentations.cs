using System;
using System.Collections;
using Dravik;
using Engine;

namespace Yarv;

// Moments that take the screen from the HUD.
public sealed partial class PanelBattle
{
    readonly AssetHolder<SceneObject> panelSkillCutInAsset = new();
    PanelSkillCutIn? panelSkillCutIn;

    /// <summary>Null until it has been loaded.</summary>
    public PanelSkillCutIn? PanelSkillCutIn => panelSkillCutIn == null ? null : panelSkillCutIn;

    /// <summary>The player's character begins its special skill.</summary>
    public void PlaySkillCutIn()
    {
        if (!GlobalDataManager.I.SettingManager.EnabledCutIn || PanelSkillCutIn == null || LocalPlayer.MainChara() is not { } character)
            return;
        UIManager.I.CloseBottomPanels();
        Close();
        PanelSkillCutIn.Play(character.DataSet.BaseCharacterId, () =>
        {
            if (this != null && BattleSceneManager.IsValid && BattleSceneManager.I.IsPlaying && !LocalPlayer.IsInEvent && !IsOpenedCoverScreenPanel)
                Open();
        });
    }

    /// <summary>Waits until all that flies has arrived, and closes the HUD.</summary>
    public IEnumerator WaitCapsuleAndClose(Action? onComplete = null)
    {
        while (catchExpNum > 0)
            yield return null;
        Close();
        onComplete?.Invoke();
    }

    IEnumerator SetupSkillCutIn()
    {
        yield return panelSkillCutInAsset.LoadUITemplate("PanelSkillCutIn");
        if (panelSkillCutInAsset.HasAsset)
            panelSkillCutIn = UIManager.I.CreatePanelToMain<PanelSkillCutIn>(panelSkillCutInAsset);
        if (panelSkillCutIn != null)
            panelSkillCutIn.CloseImmediate();
    }

    void ReleasePresentations()
    {
        if (panelSkillCutIn != null)
            panelSkillCutIn.Cleanup();
        DestroyPanel(panelSkillCutIn);
        panelSkillCutInAsset.Release();
    }
}
