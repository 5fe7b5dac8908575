using System.Collections.Generic;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>
/// The pad under the finger: a disc with what the character is doing, where the finger went down, and a strip from there to the finger.
/// Places are stage pixels.
/// </summary>
public sealed class Dabpad : BehaviourBase, IDabpad
{
    /// <summary>Seconds for which the icon still follows the character after a touch.</summary>
    const double IconTime = 1;

    [Stored] public LineDabpad LineDabpad;
    [Stored] public PowerController PowerController;

    /// <summary>By <see cref="IconType"/>.</summary>
    [Stored] public List<Sprite?> IconSprites = [];

    [Stored] bool isVisible = true;
    IconType currentIconType = IconType.None;
    double? endUpdateIconTime;

    public enum IconType
    {
        None = -1,
        Walk,
        Run,
        Jump,
        Attack,
        Rope,
        Parkour,
        Roll,
        Crouch,
    }

    public bool IsTouching { get; private set; }

    /// <summary>A hidden pad still follows the finger.</summary>
    public bool IsVisible
    {
        get => isVisible;
        set
        {
            isVisible = value;
            LineDabpad.Collapse();
            PowerController.UpdateColor();
        }
    }

    /// <summary>Whether <see cref="SetIcon"/> is worth calling.</summary>
    public bool IsNeedUpdateIcon => IsVisible && (IsTouching || Clock.Time < endUpdateIconTime);

    public Vector2 BasePos => PowerController.BasePos;

    public bool EnabledTracking
    {
        set => PowerController.EnabledTracking = value;
    }

    /// <summary>Hides whatever is left of the last touch.</summary>
    public void Init()
    {
        LineDabpad.Collapse();
        PowerController.SetIconSprite(null, false, true);
        currentIconType = IconType.None;
    }

    public void SetTracking(float startLength, float spaceLength) => PowerController.TrackingSpaceLength = spaceLength;

    public void OnTouchDown(Vector2 position)
    {
        if (IsTouching)
            return;
        PowerController.StartController(position, IsVisible);
        IsTouching = true;
        currentIconType = IconType.None;
    }

    public void OnTouch(Vector2 position)
    {
        if (IsTouching)
            PowerController.MoveController(position);
    }

    public void OnTouchUp(Vector2 position, bool isTap)
    {
        if (!IsTouching)
            return;
        PowerController.MoveController(position);
        PowerController.EndController(isTap, IsVisible);
        IsTouching = false;
        endUpdateIconTime = Clock.Time + IconTime;
    }

    /// <summary>A tap that was no touch before.</summary>
    public void OnTapDirectly(Vector2 position)
    {
        PowerController.SetPositionDirectly(position);
        PowerController.EndController(true, IsVisible);
        IsTouching = false;
    }

    /// <param name="isFlip">Mirrors it, for a character that looks to the left.</param>
    public void SetIcon(IconType type, bool isFlip)
    {
        if (!IsVisible || type == currentIconType)
            return;
        currentIconType = type;
        var sprite = type >= 0 && (int)type < IconSprites.Count ? IconSprites[(int)type] : null;
        PowerController.SetIconSprite(sprite, isFlip, IsTouching);
    }

    public void SetText(string text) => PowerController.SetText(text);

    protected override void OnFrame()
    {
        if (!IsVisible)
            return;
        LineDabpad.OnUpdate();
        PowerController.UpdateColor();
    }
}
