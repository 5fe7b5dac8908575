using System;
using Dravik;

namespace Yarv;

/// <summary>Keeps the player's hands off the field and its HUD until it is given back.</summary>
public sealed class FieldInput : IDisposable
{
    readonly LockingContext world;
    readonly LockingContext? hud;
    readonly LockingContext? food;

    FieldInput(object holder)
    {
        world = InputManager.I.Lock(holder);
        if (LocalPlayer.Hud() is { } panel)
            hud = panel.InputLocker.Hold(holder);
        if (UIManager.I.PanelFood != null)
            food = UIManager.I.PanelFood!.InputLocker.Hold(holder);
    }

    public static FieldInput Lock(object holder) => new(holder);

    public void Dispose()
    {
        world.Dispose();
        hud?.Dispose();
        food?.Dispose();
    }
}
