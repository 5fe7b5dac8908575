/*
 * Gives the character a voice and a face in answer to a piece of equipment. The public methods do
 * nothing while Human is null. A weapon gets the skill reaction, while other pieces are judged by
 * theme. Smile starts a timed routine, held in calming, that brings the default face back.
 */
using System.Collections;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

// What he thinks of what he has got.
sealed partial class PreviewModel
{
    const double JoyTime = 2;

    Routine? calming;

    /// <summary>Everybody likes a weapon that he can use, and clothes of his favourite kinds.</summary>
    public void Speak(MasterEquipment piece)
    {
        if (Human == null)
            return;
        // Themes are compared as bits. With a favourite of 6, a piece of theme 6 gets voice 153,
        // theme 2 shares a bit and gets 151, and theme 1 gets 149.
        var favorite = Human.DataSet.MasterBaseCharacter?.FavoriteTheme ?? 0;
        if (piece.WeaponType > 0)
            SpeakOfSkill();
        else if (piece.Theme == favorite)
            Speak(153, CharacterEyeMode.Close, CharacterMouthMode.Open);
        else if ((piece.Theme & favorite) != 0)
            Speak(151, CharacterEyeMode.AutoBlink, CharacterMouthMode.Close);
        else
        {
            Human.PlayVoice(149);
            Human.FacialController?.ResetDefaultExpression();
        }
    }

    public void SpeakOfSkill()
    {
        if (Human != null)
            Speak(162, CharacterEyeMode.Close, CharacterMouthMode.Open);
    }

    /// <summary>Without a word.</summary>
    public void Rejoice()
    {
        if (Human == null)
            return;
        Human.AnimationController?.PlayAnime(Motions.End, false);
        Smile(CharacterEyeMode.Close, CharacterMouthMode.Open);
    }

    void Speak(int voice, CharacterEyeMode eyes, CharacterMouthMode mouth)
    {
        Human!.PlayVoice(voice);
        Smile(eyes, mouth);
    }

    void Smile(CharacterEyeMode eyes, CharacterMouthMode mouth)
    {
        if (Human!.FacialController is not { } face)
            return;
        face.ChangeEyeBrowExpression(FacialExpression.Joy);
        face.ChangeEyeExpression(FacialExpression.Joy);
        face.ChangeMouth(FacialExpression.Joy);
        (face.EyeMode, face.MouthMode) = (eyes, mouth);
        // Without this the timer of an earlier smile would end the new one too soon.
        calming?.Stop();
        calming = Human.Run(CalmDown(face));
    }

    static IEnumerator CalmDown(CharacterFacialControllerBase face)
    {
        yield return Wait.Seconds(JoyTime);
        face.ResetDefaultExpression();
    }
}
