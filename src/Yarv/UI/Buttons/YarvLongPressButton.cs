using Engine;

namespace Yarv;

/// <summary>A button that does something else when it is held. The click is lost as soon as the ring begins to fill.</summary>
public class YarvLongPressButton : YarvButton
{
    /// <summary>Fills up while the button is held.</summary>
    [Stored] public Image? LongPressImage;

    /// <summary>Seconds for the image to fill.</summary>
    [Stored] public float LongPressTime = 1;

    /// <summary>Seconds before it begins to.</summary>
    [Stored] public float LongPressCountStartTime = 0.5f;

    /// <summary>Runs once for each press.</summary>
    [Stored] public UiEvent OnLongPress = new();

    float pressTime;
    bool isLongPressStart;
    bool isLongPressEnd;

    public override void OnPointerClick(PointerEvent e)
    {
        if (!isLongPressStart)
            base.OnPointerClick(e);
    }

    protected override void OnPointerDownInternal(PointerEvent e) => (isLongPressStart, pressTime) = (false, 0);

    protected override void OnPointerUpInternal(PointerEvent e) => ResetParam();

    protected override void OnPointerExitInternal(PointerEvent e) => ResetParam();

    protected override void OnFrame()
    {
        if (!IsPress || IsExit)
            return;
        pressTime += (float)Clock.Delta;
        var counted = pressTime - LongPressCountStartTime;
        if (counted <= 0)
            return;
        isLongPressStart = true;
        if (LongPressImage != null)
            LongPressImage.FillAmount = counted / LongPressTime;
        if (isLongPressEnd || counted <= LongPressTime)
            return;
        isLongPressEnd = true;
        OnLongPress.Invoke();
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        ResetParam();
    }

    void ResetParam()
    {
        (pressTime, isLongPressEnd) = (0, false);
        if (LongPressImage != null)
            LongPressImage.FillAmount = 0;
    }
}
