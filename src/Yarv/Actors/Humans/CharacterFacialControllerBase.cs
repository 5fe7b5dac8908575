/*
 * Works out, frame by frame, how far the eyes and mouth of a character are open, and keeps the
 * mood of each. Update turns EyeMode and MouthMode into CurrentEyeState and CurrentMouthState with
 * two countdowns in seconds; drawing is left to subclasses, which override Update and read the
 * protected properties. The countdowns only run while Update is called. ResetDefaultExpression
 * brings modes, moods and countdown back to a known start and ends with a forced Update.
 */
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The mood of a face. It blinks by itself and moves its mouth when it speaks.</summary>
public abstract class CharacterFacialControllerBase(Character owner)
{
    const float BaseFrameSecond = 1 / 60f;

    /// <summary>A blink, from its last frame to its first.</summary>
    static readonly CharacterEyeState[] BlinkEyeStates =
    [
        CharacterEyeState.HalfOpen, CharacterEyeState.HalfOpen, CharacterEyeState.HalfOpen,
        CharacterEyeState.Close, CharacterEyeState.Close, CharacterEyeState.Close, CharacterEyeState.HalfOpen,
    ];

    /// <summary>
    /// Holds CurrentEyeState as it is, but only in AutoBlink mode; the other modes overwrite the
    /// state regardless.
    /// </summary>
    bool isPausingAutoBlink;
    /// <summary>
    /// Seconds left until the present blink ends. It also runs down while blinking is paused or
    /// switched off, and is drawn anew once it is below zero.
    /// </summary>
    float blinkCounter;
    float lipSyncCounter;

    public CharacterEyeMode EyeMode { get; set; } = CharacterEyeMode.AutoBlink;

    public CharacterMouthMode MouthMode { get; set; } = CharacterMouthMode.Close;

    /// <summary>The face can show itself.</summary>
    public bool IsCompleteSetup { get; protected set; }

    protected Character Owner => owner;

    protected FacialExpression CurrentEyeExpression { get; private set; }

    protected FacialExpression CurrentMouthExpression { get; private set; }

    protected CharacterEyeState CurrentEyeState { get; private set; } = CharacterEyeState.Open;

    protected CharacterMouthState CurrentMouthState { get; private set; } = CharacterMouthState.Close;

    /// <summary>
    /// Leaves IsCompleteSetup alone; a subclass has to set it once its parts are ready.
    /// </summary>
    public virtual void Setup()
    {
    }

    /// <param name="isForced">Draws the face even when nothing has changed.</param>
    public virtual void Update(bool isForced)
    {
        UpdateEyeState();
        UpdateMouthState();
    }

    public virtual void ChangeEyeBrowExpression(FacialExpression fe)
    {
    }

    public virtual void ChangeEyeExpression(FacialExpression fe) => CurrentEyeExpression = fe;

    public virtual void ChangeMouth(FacialExpression fe) => CurrentMouthExpression = fe;

    /// <param name="close">With the eyes shut.</param>
    public void PauseAutoBlink(bool close)
    {
        isPausingAutoBlink = true;
        if (close)
            CurrentEyeState = CharacterEyeState.Close;
    }

    public void ResumeAutoBlink() => isPausingAutoBlink = false;

    /// <summary>The face that the character makes when nothing happens.</summary>
    public virtual void ResetDefaultExpression()
    {
        EyeMode = CharacterEyeMode.AutoBlink;
        MouthMode = CharacterMouthMode.Close;
        blinkCounter = GetBlinkCounter();
        isPausingAutoBlink = false;
        ChangeEyeBrowExpression(FacialExpression.Normal);
        ChangeEyeExpression(FacialExpression.Normal);
        ChangeMouth(owner.DataSet.MasterBaseCharacter?.DefaultFacialExpression ?? FacialExpression.Normal);
        // The moods and modes are set before the forced Update, so that it already works with the
        // new ones; it also replaces Unknown by a real state.
        CurrentEyeState = CharacterEyeState.Unknown;
        Update(true);
    }

    public virtual void Cleanup() => IsCompleteSetup = false;

    /// <summary>Seconds from one blink to the next.</summary>
    static float GetBlinkCounter() => Random.Float(1, 2);

    void UpdateEyeState()
    {
        blinkCounter -= (float)Clock.Delta;
        if (EyeMode != CharacterEyeMode.AutoBlink)
            CurrentEyeState = EyeMode == CharacterEyeMode.Close ? CharacterEyeState.Close : CharacterEyeState.Open;
        else if (!isPausingAutoBlink)
        {
            if (blinkCounter < 0)
                blinkCounter = GetBlinkCounter();
            // The counter runs down, so the table is read from its end. At 0.09 seconds left the
            // frame is 5 and the eye is shut; at 0.5 it is 30, beyond the seven entries, and the
            // eye is open.
            var frame = (int)(blinkCounter / BaseFrameSecond);
            CurrentEyeState = frame < BlinkEyeStates.Length ? BlinkEyeStates[frame] : CharacterEyeState.Open;
        }
    }

    void UpdateMouthState()
    {
        if (MouthMode != CharacterMouthMode.LipSync)
        {
            CurrentMouthState = MouthMode == CharacterMouthMode.Open ? CharacterMouthState.Open : CharacterMouthState.Close;
            return;
        }

        lipSyncCounter -= (float)Clock.Delta;
        // The mouth keeps its shape until the time drawn for it has run out.
        if (lipSyncCounter >= 0)
            return;
        // About one change in seven shuts the mouth, and for a shorter time. Otherwise it goes
        // from half open to open and from anything else to half open, so speech never jumps from
        // shut to wide open.
        var closes = Random.Int(0, 100) >= 85;
        lipSyncCounter = closes ? Random.Float(0.05f, 0.1f) : Engine.Random.Float(0.08f, 0.18f);
        CurrentMouthState = closes ? CharacterMouthState.Close
            : CurrentMouthState == CharacterMouthState.HalfOpen ? CharacterMouthState.Open : CharacterMouthState.HalfOpen;
    }
}
