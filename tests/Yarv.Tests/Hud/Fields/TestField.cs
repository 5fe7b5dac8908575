/*
 * Plays the battle scene for tests of the HUD. Calls that change the view or the event add a
 * phrase to Asked in the order they come, so a test can compare the whole list, while the settable
 * properties fix what the scene answers.
 */
using System;
using System.Collections.Generic;

namespace Yarv.Tests;

/// <summary>A field that writes down what screens ask of it.</summary>
sealed class TestField : IBattleScene
{
    public List<string> Asked { get; } = [];

    public PanelBase? Panel { get; set; }

    public bool IsInDungeon { get; set; }

    public bool StandsStill { get; set; } = true;

    public Func<Rect, float, float>? ClearCharacters => null;

    /// <summary>The player can't leave.</summary>
    public bool HoldsPlayer { get; set; }

    /// <summary>
    /// The wish is noted even when HoldsPlayer turns it down, and a forced one ends in " at once".
    /// </summary>
    public bool OnClickMove(SchoolSceneState state, bool force = false)
    {
        Asked.Add($"{state}{(force ? " at once" : "")}");
        return !HoldsPlayer;
    }

    public bool TryStandStill() => StandsStill;

    public void StartEvent() => Asked.Add("wait");

    public void EndEvent() => Asked.Add("go on");

    public void BlurView() => Asked.Add("blur");

    public void ClearView() => Asked.Add("clear");

    public void Cheer() => Asked.Add("cheer");
}
