using System;
using System.Collections;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

// Moments that take the screen from the HUD.
public sealed partial class PanelBattle
{
    const double IdeaTime = 1;
    const double PopTime = 0.25;

    static readonly Color IdeaGround = new(0.45f, 0.45f, 0.45f);

    /// <summary>Copied for each flight.</summary>
    [Stored] public LightBulb LightBulb;

    readonly AssetHolder<SceneObject> panelSkillCutInAsset = new();
    PanelSkillCutIn? panelSkillCutIn;
    bool hasIdea;

    /// <summary>Null until it has been loaded.</summary>
    public PanelSkillCutIn? PanelSkillCutIn => panelSkillCutIn == null ? null : panelSkillCutIn;

    /// <summary>
    /// The player's character has learned something in a fight. While the panel is away, as during a special skill, all ideas wait for it
    /// and shine as one.
    /// </summary>
    public void ShowIdea()
    {
        hasIdea = !IsOpened;
        if (!hasIdea)
            PlayAblityLevelUpLogo();
    }

    /// <summary>The player's character has learned something: an idea shines over it and jumps to the abilities.</summary>
    public void PlayAblityLevelUpLogo(Action? onComplete = null)
    {
        SoundManager.I.PlayOnce(SoundType.SE, Cues.LevelUp);
        StageManager.I.SetBGColor(IdeaGround);
        After(IdeaTime / 2, StageManager.I.TweenBGColor);
        EffectTicket idea = default;
        EffectManager.I.Create(Effects.NewAbility, LocalPlayer.MainChara(), new Vector3(0, 3, 0), effect => idea = new EffectTicket(effect));
        After(IdeaTime, () =>
        {
            if (idea.Effect.Alive() is { } effect)
                effect.Cleanup();
            JumpLightBlub(onComplete);
        });
    }

    /// <summary>The player's character begins its special skill.</summary>
    public void PlaySkillCutIn()
    {
        if (!GlobalDataManager.I.SettingManager.EnabledCutIn || PanelSkillCutIn == null || LocalPlayer.MainChara() is not { } character)
            return;
        UIManager.I.CloseBottomPanels();
        Close();
        PanelSkillCutIn.Play(character.DataSet.BaseCharacterId, () =>
        {
            if (this != null && BattleSceneManager.IsInPlay && !LocalPlayer.IsInEvent && !IsOpenedCoverScreenPanel
                && LocalPlayer.MainChara() is not { CurrentStateType: CharacterStateType.Fishing })        // the end of the cast opens it
                Open();
        });
    }

    void JumpLightBlub(Action? onComplete)
    {
        if (LocalPlayer.MainChara() is not { } character
            || !CameraManager.I.TryGet2DPosition(character.Transform.Position + new Vector3(0, 3, 0), Vector3.Zero, out var start))
        {
            onComplete?.Invoke();
            return;
        }

        var parent = LightBulb.Transform.Parent!;
        var bulb = Instantiate(LightBulb, parent);
        bulb.Jump(parent.InversePoint(start), parent.InversePoint(NewAbilityButton.Transform.Position), () =>
        {
            onComplete?.Invoke();
            NewAbilityButton.Transform.ScaleTo(1, PopTime).From(new Vector3(0.5f)).Ease(Ease.OutBack);
        });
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
