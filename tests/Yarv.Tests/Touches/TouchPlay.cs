/*
 * Plays three partners of the touch input at once and writes a short note into Told for some of
 * their calls. Tests compare the whole list in order, so a note added to one of the empty methods
 * would change what they have to expect.
 */
using System.Collections.Generic;
using System.Numerics;

namespace Yarv.Tests;

/// <summary>Pad, ring and character in one, who note down what they are told.</summary>
sealed class TouchPlay : IDabpad, ILongTapButtons, ITouchController
{
    public List<string> Told { get; } = [];

    public Vector2 BasePos { get; private set; }

    public bool EnabledTracking { get; set; } = true;

    public bool HasAnyButton => true;

    public bool IsFlipXInput { get; set; }

    public bool IsOpenableSkillButton => true;

    public void SetTracking(float startLength, float spaceLength)
    {
    }

    public void OnTouchDown(Vector2 position)
    {
        BasePos = position;
        Told.Add("pad down");
    }

    public void OnTouch(Vector2 position)
    {
    }

    public void OnTouchUp(Vector2 position, bool isTap)
    {
    }

    /// <summary>
    /// Implemented explicitly because the public OnTouchUp has other arguments and belongs to
    /// another role. A call through ILongTapButtons lands here and leaves a note, the other leaves
    /// none.
    /// </summary>
    void ILongTapButtons.OnTouchUp(Vector2 center, Vector2 target) => Told.Add("ring chosen");

    public void OpenActionDabpadIcons(Vector2 center) => Told.Add("ring open");

    public void CloseActionDabpadIcons() => Told.Add("ring closed");

    public void OnUpdateTouch(Vector2 center, Vector2 target)
    {
    }

    public void OnDown()
    {
    }

    public void OnUpdateMoveAlways(Vector2 delta, bool hasSkillButton)
    {
    }

    public void OnUpdateNone()
    {
    }

    public void OnUpReset()
    {
    }

    public void OnEndLongTouch() => Told.Add("long touch over");

    public void ResetEndUpdate()
    {
    }
}
