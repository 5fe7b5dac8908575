using Engine;

namespace Yarv;

/// <summary>What logos need of the field that they play over.</summary>
public interface ILogoStage
{
    static ILogoStage() => World.OnReload(static () => Running = null);

    /// <summary>Null outside of the field.</summary>
    static ILogoStage? Running
    {
        get => field ?? (BattleSceneManager.IsValid ? BattleSceneManager.I : null);
        set;
    }

    /// <summary>The field and its HUD are there, and the player can act.</summary>
    bool IsPlaying { get; }

    /// <summary>The player can act, and neither a story nor a screen lies over the field.</summary>
    bool IsFree => IsPlaying;

    /// <summary>Nobody hears of quests there.</summary>
    bool IsTutorial { get; }

    /// <summary>Makes room on the HUD.</summary>
    void OnBeginPlayLogo(LogoType type);

    /// <summary>Hides names and gauges until it was called as often with false.</summary>
    void HideCharacterInformation(bool isHidden);

    /// <summary>The phone rings for a new title.</summary>
    void CallHonoraryTitle();
}
