using System.Collections;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>A page that introduces somebody: two strips of paper cross, he springs up between them, and a balloon tells who he is.</summary>
[Template("PanelCharacterCutIn")]
public sealed class PanelCharacterCutIn : PanelBase
{
    /// <summary>From one title to the next along a strip, in canvas units. They run on by one in each round, so that no seam is seen.</summary>
    public const float TitlePitch = 270;

    /// <summary>From one row of dots to the next that is alike, in canvas units. They too run on by one in each round.</summary>
    public const float DotPitch = 50.4f;

    const string Jingle = "JIN008";

    /// <summary>Numbers of the line in which somebody introduces himself, for pupils and for all others.</summary>
    const int PupilVoice = 255;

    const int OtherVoice = 44;
    const int PupilSheet = 5;

    /// <summary>Seconds from the jingle to the voice.</summary>
    const double VoiceDelay = 1.75;

    const double RoundTime = 5;

    /// <summary>Canvas units by which the titles rise from behind their strips.</summary>
    const float TitleRise = 80;

    /// <summary>From its place to where the name waits, in canvas units. The second one waits on the other side.</summary>
    static readonly Vector2 NameWay = new(-1000, -32);

    /// <summary>In canvas units, y up.</summary>
    static readonly Vector2 ShadowEnd = new(-20);

    [Stored] public BlurredStage Ground;
    [Stored] public Image DotBG;
    [Stored] public RectTransform TopLineTransform;
    [Stored] public RectTransform BottomLineTransform;

    /// <summary>Rows that run along above the strips.</summary>
    [Stored] public RectTransform[] OmbrLabels = [];

    /// <summary>Hold the name. The first two come from both sides, the others are the titles.</summary>
    [Stored] public Label[] Names = [];

    [Stored] public RawImage CharaImage;

    /// <summary>Of the picture. It grows as if the picture came nearer.</summary>
    [Stored] public Shadow CharaShadow;

    [Stored] public RectTransform DescTransform;

    /// <summary>The balloon's paper, in the character's colour.</summary>
    [Stored] public Image[] DescBalloonFrame = [];

    [Stored] public Label DescText;
    [Stored] public CharacterBaseColorSetting CharacterBaseColorSetting;

    AssetRef<Texture>? picture;

    /// <summary>Whoever waits for it goes on when the player has turned the page.</summary>
    public static PanelVisit<PanelCharacterCutIn> Open(int baseCharacterId) =>
        UIManager.I.PreparePanel<PanelCharacterCutIn>(panel => panel.Load(baseCharacterId));

    public void OnClickScreen()
    {
        if (IsOpened)
            Close();
    }

    protected override Tween CreateOpenTween()
    {
        (MyCanvasGroup.Alpha, DescTransform.LocalScale, DotBG.Colour) = (1, Vector3.Zero, DotBG.Colour.Faded(0));
        RunOn(DotBG.RectTransform, Axis.Y, DotPitch);
        Ground.Picture.FadeTo(1, 0.25);
        var coming = new TweenSequence();
        Sweep(coming, TopLineTransform, new(980, 716), 120, 150);
        Sweep(coming, BottomLineTransform, new(-929, -418), -60, 119);
        coming.Append(DotBG.FadeTo(1, 0.1))
            .Join(Come(CharaImage.RectTransform, new(-811, -704), 0.4))
            .Join(Come(Names[0].RectTransform, NameWay, 0.3).Ease(Ease.OutBack))
            .Join(Come(Names[1].RectTransform, -NameWay, 0.3).Ease(Ease.OutBack))
            .Join(DescTransform.ScaleTo(1, 0.2));
        foreach (var titles in OmbrLabels)
        {
            RunOn(titles, Axis.X, TitlePitch);
            titles.AnchoredPosition -= new Vector2(0, TitleRise);
            coming.Join(titles.AnchorTo(Axis.Y, TitleRise, 0.3).Relative().Ease(Ease.OutBack));
        }

        return coming;
    }

    protected override void OnCompleteOpenTween()
    {
        base.OnCompleteOpenTween();
        CameraManager.I.SetMainCameraEnable(false);
        Tween.To(CharaShadow, static shadow => shadow.Offset, static (shadow, offset) => shadow.Offset = offset, ShadowEnd, RoundTime);
    }

    protected override Tween CreateCloseTween()
    {
        CameraManager.I.SetMainCameraEnable(true);
        var leaving = new TweenSequence().Append(DescTransform.ScaleTo(0, 0.5).Ease(Ease.InBack))
            .Append(DotBG.FadeTo(0, 0.25))
            .Join(Go(CharaImage.RectTransform, new(775, 0), 0.2))
            .Join(Go(Names[0].RectTransform, NameWay, 0.3))
            .Join(Go(Names[1].RectTransform, -NameWay, 0.3));
        foreach (var titles in OmbrLabels)
            leaving.Join(titles.AnchorTo(Axis.Y, -TitleRise, 0.2).Relative().Ease(Ease.InQuad));
        return leaving.Append(Go(TopLineTransform, new(0, 1024), 0.2))
            .Join(Go(BottomLineTransform, new(0, -1024), 0.2))
            .Append(Ground.Picture.FadeTo(0, 0.25));
    }

    protected override void OnDestroyed()
    {
        picture?.Release();
        base.OnDestroyed();
    }

    /// <summary>A strip comes broadside and upright, past its place, and then turns into it.</summary>
    static void Sweep(TweenSequence coming, RectTransform strip, Vector2 start, float upright, float turningPoint)
    {
        const double sweepTime = 0.3;
        const double turnTime = 0.1;
        var (place, angles) = (strip.AnchoredPosition, strip.LocalAngles);
        (strip.AnchoredPosition, strip.LocalAngles) = (start, new Vector3(0, 0, upright));
        coming.Insert(0, strip.AnchorTo(new Vector2(place.X, turningPoint), sweepTime))
            .Insert(sweepTime, strip.AnchorTo(place, turnTime))
            .Insert(sweepTime, strip.LocalTurnTo(angles, turnTime));
    }

    /// <summary>Moves a part away, and back to its place.</summary>
    static Tween<Vector2> Come(RectTransform part, Vector2 way, double seconds)
    {
        var place = part.AnchoredPosition;
        part.AnchoredPosition += way;
        return part.AnchorTo(place, seconds);
    }

    static Tween<Vector2> Go(RectTransform part, Vector2 way, double seconds) => part.AnchorTo(way, seconds).Relative().Ease(Ease.InQuad);

    /// <summary>Without end, and without a seam if its pattern repeats after that way.</summary>
    static void RunOn(RectTransform pattern, Axis axis, float way) =>
        pattern.AnchorTo(axis, way, RoundTime).Relative().Ease(Ease.Linear).Loops(-1);

    /// <summary>Somebody who has no picture isn't introduced.</summary>
    IEnumerator Load(int id)
    {
        MyCanvasGroup.Alpha = 0;
        var asset = AssetPath.Character.EventCutIn.Of(id);
        if (CharacterBuilder.GetMasterBaseChara(id) is { } person && AssetManager.Has(asset.Bundle))
        {
            yield return AssetManager.LoadAsync<Texture>(asset, loaded => picture = loaded);
            foreach (var name in Names)
                name.Text = person.Name;
            DescText.Text = (person.Introduction ?? "").Replace("<br />", "\n");
            foreach (var paper in DescBalloonFrame)
                CharacterBaseColorSetting.SetColor(paper, id);
            UIManager.I.Run(Speak(person.VoiceId));
        }

        if (picture is null)
        {
            DestroyPanel();
            yield break;
        }

        CharaImage.Texture = picture.Asset;
        yield return Ground.Capture();
    }

    static IEnumerator Speak(int voiceId)
    {
        while (SoundManager.I.IsLoadingVoiceDataList())
            yield return null;
        var isPupil = SoundManager.I.IsPlayableCharacter(voiceId);
        SoundManager.I.PlayOnce(SoundType.Jingle, Jingle);
        var voice = SoundManager.I.LoadQueSheet(SoundType.Voice, VoiceName.GetGeneralCueSheet(voiceId, isPupil ? PupilSheet : 0));
        yield return Wait.Seconds(VoiceDelay);
        voice.Play(VoiceName.GetGeneralVoice(voiceId, isPupil ? PupilVoice : OtherVoice));
        voice.Release();
    }
}
