using System;
using Engine;

namespace Yarv;

/// <summary>The field and its battles, as the screens over them use them.</summary>
public interface IBattleScene
{
    static IBattleScene() => World.OnReload(static () => Running = null);

    /// <summary>Null outside of the field.</summary>
    static IBattleScene? Running
    {
        get => field ?? (BattleSceneManager.IsValid ? BattleSceneManager.I : null);
        set;
    }

    /// <summary>The HUD, once it is there.</summary>
    PanelBase? Panel { get; }

    /// <summary>The player is in a dungeon, which only its own ways lead out of.</summary>
    bool IsInDungeon { get; }

    /// <summary>Leaves the field for a place of the school.</summary>
    /// <param name="force">Also while the HUD is closed.</param>
    /// <returns>False if the player stays.</returns>
    bool OnClickMove(SchoolSceneState state, bool force = false);

    /// <summary>Keeps the player's character from being hit until it has left. False unless it stands idle and alive.</summary>
    bool TryStandStill();

    /// <summary>The player's character waits, as during a talk.</summary>
    void StartEvent();

    void EndEvent();

    /// <summary>
    /// How far a rectangle of the main canvas must rise to hide no character, and at least the given way. Null while the player's own
    /// character isn't to be seen.
    /// </summary>
    Func<Rect, float, float>? ClearCharacters { get; }

    /// <summary>The picture blurs and turns grey, as at the end of a fight.</summary>
    void BlurView();

    /// <summary>Takes that back; the camera is free again.</summary>
    void ClearView();

    /// <summary>The player's character is glad.</summary>
    void Cheer();
}
