/*
 * Switches the ready-made parts of one head view on and off so that one set of eyes, eyebrows and
 * mouth is seen. The constructor looks the parts up by path once and keeps them in arrays indexed
 * by mood; a part that isn't found stays null and is passed over. Show compares the wanted face
 * with the one shown last and calls ShowEyes or ShowMouth only for the half that differs. Eyebrows
 * go through ShowEyeBrow, which keeps no such memory.
 */
using System;
using System.Collections.Generic;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The parts of a face as it is seen from one side.</summary>
public sealed class CharacterHeadObjects
{
    /// <summary>Also serves as the mouth and eyes that are half open.</summary>
    const int Sad = (int)FacialExpression.Sad;

    /// <summary>
    /// The order must match the numbers of FacialExpression, because moods are cast to int to index
    /// the arrays built from it.
    /// </summary>
    static readonly string[] Moods = ["", "_joy", "_angry", "_sad", "_surprise"];

    readonly ActiveListener?[] eyeBrows;
    readonly ActiveListener?[] mouths;
    readonly ActiveListener?[] sides;
    readonly ActiveListener?[][] eyes;
    readonly ActiveListener? closeEye;
    readonly ActiveListener? closeEyeJoy;
    readonly ActiveListener? closeMouthJoy;
    (bool, FacialExpression, CharacterEyeState)? shownEyes;
    (FacialExpression, CharacterMouthState)? shownMouth;

    /// <param name="view">"Front" or "Side".</param>
    /// <param name="letter">The names of its parts begin with it.</param>
    public CharacterHeadObjects(ActiveListenerPresets parts, string view, char letter)
    {
        var root = $"Skin/{view}Head";
        // Only the mouths of the moods get this ending; the joyful shut mouth is looked up without
        // it.
        var mouthEnd = letter == 's' ? "_R" : "";
        closeEye = parts.EyeDic.GetValueOrDefault($"{root}/{letter}_eye2");
        closeEyeJoy = parts.EyeDic.GetValueOrDefault($"{root}/{letter}_eye_joy_close");
        closeMouthJoy = parts.MouthDic.GetValueOrDefault($"{root}/SkinMouth{view}/{letter}_mouth_joy_close");
        // With 'f' the surprised eyebrow is looked up as "f_eyebrow_suprise", with other letters
        // as "_surprise". The spelling is part of the key.
        eyeBrows = Array.ConvertAll(Moods, mood => parts.EyeBrowDic.GetValueOrDefault(
            $"{root}/SkinEyebrow{view}/{letter}_eyebrow{(letter == 'f' && mood == "_surprise" ? "_suprise" : mood)}"));
        mouths = Array.ConvertAll(Moods, mood => parts.MouthDic.GetValueOrDefault(
            $"{root}/SkinMouth{view}/{letter}_mouth{mood}{mouthEnd}"));
        sides = Array.ConvertAll((char[])['L', 'R'], side => parts.HeadDic.GetValueOrDefault($"{root}/SkinHead{view}_{side}"));
        // First index is the side, 0 for L and 1 for R, second the mood. For "Front" and 'f', left
        // and joyful gives "Skin/FrontHead/SkinHeadFront_L/SkinEyeFront_L/f_eye_joy_L".
        eyes = Array.ConvertAll((char[])['L', 'R'], side => Array.ConvertAll(Moods, mood => parts.EyeDic.GetValueOrDefault(
            $"{root}/SkinHead{view}_{side}/SkinEye{view}_{side}/{letter}_eye{mood}_{side}")));
    }

    public void ShowEyeBrow(FacialExpression expression) => ShowOnly(eyeBrows, eyeBrows[(int)expression]);

    /// <summary>An unchanged face costs nothing.</summary>
    public void Show(
        bool isLeft, FacialExpression eye, CharacterEyeState eyeState, FacialExpression mouth, CharacterMouthState mouthState, bool isForced)
    {
        // Nothing is remembered before the first call, so that one draws in any case.
        if (isForced || shownEyes != (isLeft, eye, eyeState))
        {
            shownEyes = (isLeft, eye, eyeState);
            ShowEyes(isLeft, eye, eyeState);
        }

        if (isForced || shownMouth != (mouth, mouthState))
        {
            shownMouth = (mouth, mouthState);
            ShowMouth(mouth, mouthState);
        }
    }

    /// <summary>
    /// With null for the shown part, as when it wasn't found, the whole group is hidden.
    /// </summary>
    static void ShowOnly(ActiveListener?[] parts, ActiveListener? shown)
    {
        foreach (var part in parts)
            part?.SetActive(part == shown);
    }

    void ShowEyes(bool isLeft, FacialExpression expression, CharacterEyeState state)
    {
        var side = isLeft ? 0 : 1;
        ShowOnly(sides, sides[side]);
        var open = state switch
        {
            CharacterEyeState.HalfOpen => eyes[side][Sad],
            CharacterEyeState.Open => eyes[side][(int)expression],
            _ => null,
        };
        // The open eye belongs to one side only, so running through both sides also hides the eyes
        // of the side turned away.
        foreach (var half in eyes)
            ShowOnly(half, open);
        var isShut = state == CharacterEyeState.Close;
        closeEye?.SetActive(isShut && expression != FacialExpression.Joy);
        closeEyeJoy?.SetActive(isShut && expression == FacialExpression.Joy);
    }

    void ShowMouth(FacialExpression expression, CharacterMouthState state)
    {
        var isShutJoy = state == CharacterMouthState.Close && expression == FacialExpression.Joy;
        // The plain mouth at 0 is the shut one, so an open mouth in a normal mood borrows the
        // surprised one. Half open is the sad one in every mood, and a joyful shut mouth has its
        // own part outside the array.
        ShowOnly(mouths, isShutJoy ? null : mouths[state switch
        {
            CharacterMouthState.Close => 0,
            CharacterMouthState.HalfOpen => Sad,
            _ when expression == FacialExpression.Normal => (int)FacialExpression.Surprise,
            _ => (int)expression,
        }]);
        closeMouthJoy?.SetActive(isShutJoy);
    }
}
