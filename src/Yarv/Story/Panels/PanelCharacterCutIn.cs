using System.Collections;
using System.Numerics;
using Dravik;
using Engine;

namespace Yarv;

/// <summary>A page that introduces somebody: two strips of paper cross, he springs up between them, and a balloon tells who he is.</summary>
public sealed class PanelCharacterCutIn : PanelBase
{
    /// <summary>From one title to the next along a strip, in canvas units. They run on by one in each round, so that no seam is seen.</summary>
    public const float TitlePitch = 270;

    const string Jingle = "JIN008";

    /// <summary>Numbers of the line in which somebody introduces himself, for pupils and for all others.</summary>
    const int PupilVoice = 255;

    const int OtherVoice = 44;
    const int PupilSheet = 5;

    /// <summary>Seconds from the jingle to the voice.</summary>
    const double VoiceDelay = 1.75;

    const double StripTime = 0.3;
    const double RiseTime = 0.4;

    /// <summary>Canvas units by which parts stand outside before they come.</summary>
    const float Outside = 1000;

    /// <summary>The dots wander so far up and back, in canvas units, as long as the page is there.</summary>
    const float Drift = 50.4f;

    const double DriftTime = 5;

    /// <summary>Canvas units by which the titles rise from behind their strips.</summary>
    const float TitleRise = 80;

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
    (RectTransform Part, Vector2 Place, Vector2 Away)[] movers = [];
    bool isReady;

    /// <summary>Whoever waits for it goes on when the player has turned the page.</summary>
    public static PanelVisit<PanelCharacterCutIn> Open(int baseCharacterId) =>
        UIManager.I.PreparePanel<PanelCharacterCutIn>("PanelCharacterCutIn", panel => panel.Load(baseCharacterId));

    public void OnClickScreen()
    {
        if (isReady)
            Close();
    }

    public override void OnPressBackKey() => OnClickScreen();

    protected override void OnCreated()
    {
        base.OnCreated();
        (RectTransform Part, Vector2 Way)[] ways =
        [
            (TopLineTransform, new(Outside, 0)), (BottomLineTransform, new(-Outside, 0)), (CharaImage.RectTransform, new(-Outside, -Outside)),
            (Names[0].RectTransform, new(-Outside, 0)), (Names[1].RectTransform, new(Outside, 0)),
        ];
        movers = [.. System.Linq.Enumerable.Select(ways, static way => (way.Part, way.Part.AnchoredPosition, way.Part.AnchoredPosition + way.Way))];
        foreach (var mover in movers)
            mover.Part.AnchoredPosition = mover.Away;
        (DescTransform.LocalScale, DotBG.Colour) = (Vector3.Zero, DotBG.Colour.Faded(0));
        var dots = DotBG.RectTransform;
        dots.AnchorTo(Axis.Y, dots.AnchoredPosition.Y + Drift, DriftTime).Ease(Ease.Linear).Loops(-1, Loop.BackAndForth).On(this);
        foreach (var titles in OmbrLabels)
        {
            titles.AnchoredPosition -= new Vector2(0, TitleRise);
            titles.AnchorTo(Axis.X, titles.AnchoredPosition.X + TitlePitch, DriftTime).Ease(Ease.Linear).Loops(-1);
        }
    }

    protected override Tween CreateOpenTween()
    {
        Ground.Picture.FadeTo(1, StripTime);
        var coming = new TweenSequence()
            .Append(Come(0, StripTime)).Join(Come(1, StripTime))
            .Append(DotBG.FadeTo(1, 0.1)).Join(Come(2, RiseTime)).Join(Come(3, StripTime)).Join(Come(4, StripTime))
            .Join(DescTransform.ScaleTo(1, StripTime).Ease(Ease.OutBack));
        return WithTitles(coming, TitleRise, Ease.OutBack);
    }

    protected override void OnCompleteOpenTween()
    {
        base.OnCompleteOpenTween();
        CameraManager.I.SetMainCameraEnable(false);
        Tween.To(CharaShadow, static shadow => shadow.Offset, static (shadow, offset) => shadow.Offset = offset, ShadowEnd, DriftTime);
        isReady = true;
    }

    protected override Tween CreateCloseTween()
    {
        isReady = false;
        CameraManager.I.SetMainCameraEnable(true);
        var leaving = new TweenSequence().Append(DescTransform.ScaleTo(0, StripTime).Ease(Ease.InBack)).Append(DotBG.FadeTo(0, StripTime));
        foreach (var mover in movers)
            leaving.Join(mover.Part.AnchorTo(mover.Away, StripTime).Ease(Ease.InQuad));
        return WithTitles(leaving.Join(Ground.Picture.FadeTo(0, StripTime)), -TitleRise, Ease.InQuad);
    }

    protected override void OnDestroyed()
    {
        picture?.Release();
        base.OnDestroyed();
    }

    Tween Come(int mover, double seconds) => movers[mover].Part.AnchorTo(movers[mover].Place, seconds).Ease(mover > 2 ? Ease.OutBack : Ease.OutQuad);

    TweenSequence WithTitles(TweenSequence moves, float rise, Ease ease)
    {
        foreach (var titles in OmbrLabels)
            moves.Join(titles.AnchorTo(Axis.Y, rise, StripTime).Relative().Ease(ease));
        return moves;
    }

    /// <summary>Somebody who has no picture isn't introduced.</summary>
    IEnumerator Load(int id)
    {
        var (bundle, asset) = (AssetPath.Character.EventCutIn.GetAssetBundleName(id), AssetPath.Character.EventCutIn.GetAssetName(id));
        if (CharacterBuilder.GetMasterBaseChara(id) is { } person && AssetManager.Has(bundle))
        {
            yield return AssetManager.LoadAsync<Texture>(bundle, asset, loaded => picture = loaded);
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
