/*
 * Shows the character a capsule brought, either as a new friend or with a gauge that fills grade
 * by grade. One of the two Setup calls chooses the case through evolutionInfo; its enumerator has
 * to run to its end before Play, because it loads the voice and finds the body that later steps
 * use. Steps sounds the cues, unfolds the window and hands the grade steps in order to Rise, which
 * passes on to RaiseGrade when a step fills the gauge.
 */
using System.Collections;
using System.Numerics;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A new friend, or one who has come closer to the next grade.</summary>
public sealed class PanelDevelopingOpenCharacter : ResultWindow
{
    const double FadeTime = 0.25;
    const double LightTime = 0.1;
    const int VoiceSheet = 14;
    const int VoiceLine = 147;

    /// <summary>
    /// The animator's states are played by the CRC32 of their names, worked out once for the class.
    /// </summary>
    static readonly int In = Crc32.Of("IN");
    static readonly int Out = Crc32.Of("OUT");

    [Stored] public YarvText CharacterName;
    [Stored] public Image WeaponIcon;
    [Stored] public CharacterWeaponTypeIconCollection WeaponSprites;
    [Stored] public SceneObject NewCharacterLogo;
    [Stored] public Image GradeupCharacterLogoBG;
    [Stored] public Animator GradeupCharacterLogoAnimator;
    [Stored] public AlphaGroup GaugeRoot;
    [Stored] public Image GaugeImage;
    [Stored] public Image GaugeMaxImage;

    /// <summary>The light at the gauge's end.</summary>
    [Stored] public Image LightImage;

    [Stored] public Label GradeText;
    [Stored] public SceneObject ExpRoot;
    [Stored] public Label CurrentExpText;
    [Stored] public Label MaxExpText;

    /// <summary>
    /// Null stands for a new character, and Steps chooses its branch by it.
    /// </summary>
    EvolutionInfo? evolutionInfo;
    DevelopingResourceLoader resources = null!;
    ISoundSource? voiceSource;
    MasterBaseCharacter? body;

    /// <summary>Grades rise without a word.</summary>
    public bool IsSkipOpenDialog { get; set; }

    public IEnumerator Setup(UserCharacter newCharacter, DevelopingResourceLoader loader)
    {
        (evolutionInfo, resources, IsSkipOpenDialog) = (null, loader, false);
        // This runs at the call itself, since the method is no iterator; the rest waits until the
        // returned enumerator is stepped.
        GaugeRoot.Object.Active = false;
        return SetupCharacterInfo(newCharacter);
    }

    public IEnumerator Setup(EvolutionInfo evolution, DevelopingResourceLoader loader)
    {
        (evolutionInfo, resources, IsSkipOpenDialog) = (evolution, loader, false);
        return SetupCharacterInfo(evolution.Character);
    }

    /// <param name="isSkip">Shows only where the character stands now.</param>
    public Routine Play(bool isSkip) => Run(Steps(isSkip));

    protected override void OnCreated()
    {
        base.OnCreated();
        NewCharacterLogo.Active = GradeupCharacterLogoBG.Object.Active = false;
    }

    protected override void OnDestroyed()
    {
        voiceSource.SafeRelease();
        base.OnDestroyed();
    }

    IEnumerator SetupCharacterInfo(UserCharacter character)
    {
        body = MasterDataManager.I.MasterDataBaseCharas.Get(character.BaseCharaId);
        if (body is null)
            yield break;
        // The former source must go before the field is overwritten, or nothing here could release
        // it any more.
        voiceSource.SafeRelease();
        voiceSource = SoundManager.I.LoadQueSheet(SoundType.Voice, VoiceName.GetGeneralCueSheet(body.VoiceId, VoiceSheet));
        voiceSource.SetCueName(VoiceName.GetGeneralVoice(body.VoiceId, VoiceLine));
        CharacterName.Text = body.RubyName;
        var pupil = MasterDataManager.I.MasterDataPlayerCharas.Get(character.PlayerCharaId);
        WeaponSprites.SetWeaponIconActive(WeaponIcon, (WeaponType)(pupil?.WeaponType ?? 0));
        // Set-up lasts until the voice is loaded, so that Steps can play it without waiting.
        while (voiceSource.IsLoading())
            yield return null;
    }

    IEnumerator Steps(bool isSkip)
    {
        resources.PlayOneShot(SoundType.SE, Cues.BreaksOut);
        voiceSource.SafePlay();
        voiceSource.SafeRelease();
        // Emptied so that neither OnDestroyed nor the next Setup releases the same source again.
        voiceSource = null;
        yield return Wait.Seconds(1);
        LightImage.Colour = GaugeMaxImage.Colour = Color.White.Faded(0);
        if (evolutionInfo is null)
        {
            resources.PlayOneShot(SoundType.Jingle, "JIN021");
            NewCharacterLogo.Active = true;
            yield return Wait.Seconds(2);
            (GradeText.Text, GaugeImage.FillAmount) = ("1", 0);
        }
        else if (evolutionInfo.Grades is not { Count: > 0 } grades)
            GaugeRoot.Object.Active = false;
        else if (isSkip)
            ShowStep(grades[^1], grades[^1].AfterExp);
        else
        {
            // The window unfolds on the state before the gain, and the loop below raises it from
            // there.
            ShowStep(grades[0], grades[0].BeforeExp);
            ExpRoot.Active = evolutionInfo.GradeExp != 0;
        }

        yield return Unfold(Window);
        // When skipping, the last step's final state is already on show, so nothing is left to
        // play.
        if (evolutionInfo is { Grades: { } steps } && !isSkip)
            foreach (var step in steps)
            {
                // A step without gain ends the whole routine, not just this turn of the loop.
                if (step.BeforeExp == step.AfterExp)
                {
                    ShowStep(step, step.AfterExp);
                    yield break;
                }

                yield return Rise(step);
            }
    }

    void ShowStep(GradeUpInfo step, int exp)
    {
        GradeText.Text = $"{step.Grade}";
        (CurrentExpText.Text, MaxExpText.Text) = ($"{exp}", $"{step.NeedExp}");
        GaugeImage.FillAmount = GaugeFilling.Share(exp, step.NeedExp);
        GaugeFilling.PutLight(LightImage, GaugeImage.FillAmount);
    }

    IEnumerator Rise(GradeUpInfo step)
    {
        ShowStep(step, step.BeforeExp);
        // Not awaited, so the light comes up while the gauge is already filling.
        LightImage.FadeTo(1, LightTime);
        var share = GaugeFilling.Share(step.AfterExp, step.NeedExp);
        yield return GaugeFilling.Run(
            GaugeImage, LightImage, CurrentExpText, (step.BeforeExp, step.AfterExp), share, () => resources.PlayOneShot(SoundType.SE, Cues.Tick));
        yield return LightImage.FadeTo(0, LightTime);
        // A step carries the grade it starts from: if a step of grade 2 fills the gauge, its share
        // of 1 leads to RaiseGrade(3). With a smaller share the gauge stays where it stopped.
        if (share >= 1)
            yield return RaiseGrade(step.Grade + 1);
    }

    IEnumerator RaiseGrade(int grade)
    {
        resources.PlayOneShot(SoundType.SE, Cues.CrankTurns);
        GradeText.Text = $"{grade}";
        yield return GaugeMaxImage.FadeTo(1, FadeTime);

        var strip = GradeupCharacterLogoBG;
        strip.Transform.LocalScale = new Vector3(1, 0, 1);
        strip.Object.Active = true;
        GradeupCharacterLogoAnimator.Play(In);
        resources.PlayOneShot(SoundType.Jingle, "JIN008");
        // Not awaited; its 0.25 seconds pass within the 1.5 seconds of the wait below.
        strip.Transform.ScaleTo(Axis.Y, 1, FadeTime);
        yield return Wait.Seconds(1.5);
        // Read anew at each rise. Both Setup calls reset it to false, so a caller has to set it
        // after them.
        if (!IsSkipOpenDialog)
            yield return TellGrade(grade);

        GradeupCharacterLogoAnimator.Play(Out);
        // Emptied while GaugeMaxImage is still at full alpha; that image fades once the strip has
        // folded.
        GaugeImage.FillAmount = 0;
        yield return strip.Transform.ScaleTo(Axis.Y, 0, FadeTime);
        GaugeMaxImage.FadeTo(0, FadeTime);
    }

    IWaitable TellGrade(int grade)
    {
        var messages = MessageManager.I;
        var title = MessageManager.SetSizeTag(
            MessageManager.SetColorTag(messages.Get(MessageKey.COREMACHINE_SKILLOPEN, body?.Name ?? ""), "#ff8800"), 30);
        var isRead = false;
        UIManager.I.OpenDialog(
            $"{title}\n{messages.Get(MessageKey.COREMACHINE_SKILLOPENDETAIL, grade)}", DialogType.Yes, () => isRead = true);
        // Holds up RaiseGrade, and with it the remaining steps, until the dialog's callback has
        // set isRead.
        return Wait.Until(() => isRead);
    }
}
