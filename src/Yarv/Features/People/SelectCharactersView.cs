/*
 * Lists players as buttons copied from a hidden template, and keeps the list at the screen
 * position of a point in the world. Show replaces the former buttons, starts the fade-in and sets
 * the time to close. OnLateFrame moves the view and starts the fade-out when that time has come.
 */
using System;
using System.Collections.Generic;
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Players who stand on one spot, to choose from. It stays with the spot, and goes after a few seconds.</summary>
public sealed class SelectCharactersView : Component
{
    const double FadeInTime = 0.2;
    const double FadeOutTime = 0.4;

    /// <summary>Template of a player.</summary>
    [Stored] public SelectUserButton TempUserButton;

    [Stored] public AlphaGroup Canvas;

    /// <summary>Seconds.</summary>
    [Stored] public float ViewTime = 5;

    readonly List<SelectUserButton> selectUserButtons = [];
    Vector3 targetPosition;
    double closesAt;

    /// <summary>Nobody closes it.</summary>
    public void Show(IReadOnlyList<UserBase> users, Vector3 targetPosition, Action<UserBase> onClick)
    {
        foreach (var button in selectUserButtons)
            Destroy(button.Object);
        selectUserButtons.Clear();
        // An empty list hides the view.
        Object.Active = users.Count > 0;
        this.targetPosition = targetPosition;
        foreach (var user in users)
        {
            var button = Instantiate(TempUserButton, TempUserButton.Transform.Parent);
            button.Object.Active = true;
            button.SetUp(user, chosen =>
            {
                // Hidden before the callback runs, so a callback that calls Show again doesn't
                // have its new list hidden.
                Object.Active = false;
                onClick(chosen);
            });
            selectUserButtons.Add(button);
        }

        Tween.Kill(Canvas);     // the former players may just be fading
        Canvas.Alpha = 0;
        Canvas.FadeTo(1, FadeInTime);
        // Counted from the start of the fade-in: with a ViewTime of 5, fading out begins 5.2
        // seconds after Show.
        closesAt = Clock.Time + FadeInTime + ViewTime;
    }

    protected override void OnCreated() => TempUserButton.Object.Active = Object.Active = false;

    protected override void OnLateFrame()
    {
        // If the point has no screen position, the view stays where it was.
        if (CameraManager.I.TryGet2DPosition(targetPosition, Vector3.Zero, out var place))
            Transform.Position = place with { Z = 0 };
        if (Clock.Time < closesAt)
            return;
        // Puts the deadline out of reach, so the fade-out starts once and not again in each frame
        // while it runs.
        closesAt = double.MaxValue;
        Canvas.FadeTo(0, FadeOutTime).OnComplete(() => Object.Active = false);
    }
}
