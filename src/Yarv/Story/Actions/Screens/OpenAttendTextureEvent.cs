/*
 * Hands the stored picture settings to the event manager together with onEnd, so the step ends
 * only when that callback is called.
 */
using System;
using System.Numerics;
using Engine;
using Yarv;

namespace Vistrel.Actions.YarvEvent;

/// <summary>Shows a picture until the player taps.</summary>
public sealed class OpenAttendTextureEvent : EventCall
{
    [Stored] public PanelAttendTexture.TextureType Type;
    [Stored] public string AssetName = "";
    [Stored] public string AssetBundleName = "";

    /// <summary>In degrees, 0 for the right.</summary>
    [Stored] public float SlideInDirection;

    /// <summary>
    /// In degrees as well; the default 180 points left, opposite to the 0 that SlideInDirection
    /// starts with.
    /// </summary>
    [Stored] public float SlideOutDirection = 180;
    [Stored] public Vector2 Offset;

    protected override void Begin(Action onEnd) =>
        EventManager.I.OpenAttendTexture(Type, AssetName, AssetBundleName, onEnd, SlideInDirection, SlideOutDirection, Offset);
}
