/*
 * Presents one friend on the panel's stage. Welcome fills in name and colours, starts Load beside
 * the opening of the stage and goes on when both have ended. Then picture, name and weapon icon
 * come in, the figure takes over, and a tap ends the scene. The figure and the two asset holders
 * serve one friend after the other, so ReleasePerson empties them in between.
 */
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

// A friend: first his picture, then he steps forward himself.
public sealed partial class PanelUnlockCharacter
{
    /// <summary>Greater numbers name bodies, the others pupils.</summary>
    const int LastPlayerCharacter = 999999;

    const int HelloVoice = 157;
    const float NameWay = 400;
    const float FigureScale = 0.24f;
    const double AppearTime = 0.5;
    const float FigureFadeTime = 0.25f;

    [Stored] public RectTransform Logo;

    /// <summary>Where the friend stands.</summary>
    [Stored] public RectTransform CharacterPosition;

    [Stored] public RawImage CharaStandingImage;
    [Stored] public Image Charalight;
    [Stored] public RectTransform NameLabelMove;
    [Stored] public Image NameLabelBG;
    [Stored] public Label NameLabelText;
    [Stored] public Image WeaponIcon;
    [Stored] public CharacterBaseColorSetting CharacterBaseColorSetting;

    readonly AssetHolder<Texture> charaStandingTexture = new();
    readonly AssetHolder<Sprite> weaponIconSprite = new();
    List<(MasterPlayerCharacter? Player, MasterBaseCharacter? Body)> people = [];
    PreviewModel? figure;

    /// <summary>
    /// Up to 999999 the id is that of a player row; above, the first player row with that body is
    /// taken. So 1000001 without such a row gives no player, but can still give a body.
    /// </summary>
    static (MasterPlayerCharacter? Player, MasterBaseCharacter? Body) FindPerson(int id)
    {
        var players = MasterDataManager.I.MasterDataPlayerCharas;
        var player = id <= LastPlayerCharacter ? players.Get(id) : players.Values.FirstOrDefault(row => row.BaseCharaId == id);
        return (player, MasterDataManager.I.MasterDataBaseCharas.Get(player?.BaseCharaId ?? id));
    }

    IEnumerator Welcome(MasterPlayerCharacter? player, MasterBaseCharacter body)
    {
        NameLabelText.Text = body.RubyName;
        NameLabelBG.Colour = Color.White;
        CharacterBaseColorSetting.SetColor(NameLabelBG, body.Id);
        Charalight.Colour = NameLabelBG.Colour.Faded(0);
        // Remembers where the label belongs, since it now starts 400 units to the right and is
        // sent back there at the end.
        var place = NameLabelMove.AnchoredPosition.X;
        NameLabelMove.AnchoredPosition += new Vector2(NameWay, 0);
        (CharaStandingImage.Colour, WeaponIcon.Transform.LocalScale, Logo.LocalScale) = (Color.White.Faded(0), default, default);

        // Held in the field before loading starts, so that ReleasePerson can reach it even if the
        // panel is destroyed meanwhile.
        figure = new PreviewModel(CharacterPosition, FigureScale);
        var loading = Run(Load(player, body, figure));
        yield return new TweenSequence().Append(OpenStage()).Append(Logo.ScaleTo(1, AppearTime).Ease(Ease.OutBack));
        // The stage may be open before the assets have come. Voice and picture wait for them.
        yield return loading;

        SoundManager.I.PlayOnce(SoundType.Voice, VoiceName.GetGeneralVoice(body.VoiceId, HelloVoice));
        SoundManager.I.PlayOnce(SoundType.SE, Cues.Bursts);
        // Picture, name and weapon icon move together for half a second; only then does the
        // picture fade to 0.3, behind the figure that is about to step forward.
        yield return new TweenSequence()
            .Append(CharaStandingImage.Transform.ScaleTo(1, AppearTime).From(new Vector3(0, 4, 1)))
            .Join(CharaStandingImage.FadeTo(1, AppearTime))
            .Join(NameLabelMove.AnchorTo(Axis.X, place, AppearTime).Ease(Ease.OutQuad))
            .Join(WeaponIcon.Transform.ScaleTo(1, AppearTime).From(new Vector3(3)).Ease(Ease.InQuad))
            .Append(CharaStandingImage.FadeTo(0.3f, AppearTime));
        figure.StepForward();
        if (figure.Human != null)
        {
            // Hidden at once, then faded in over a quarter of a second.
            figure.Human.FadeOut(0);
            figure.Human.FadeIn(FigureFadeTime);
        }

        yield return Charalight.FadeTo(1, AppearTime);
        yield return Wait.Seconds(AppearTime);
        SoundManager.I.PlayOnce(SoundType.Jingle, "JIN021");
        figure.Rejoice();
        yield return OpenBalloon();
        yield return WaitForTap();

        // Not waited for: it takes 0.25 seconds, and CloseStage alone lasts 0.5, so the label has
        // arrived before its place is set back.
        NameLabelMove.AnchorTo(Axis.X, place + NameWay, StripTime).Ease(Ease.InQuad);
        yield return figure.StepBack();
        yield return CloseStage();
        // Without this the next friend's label would take the shifted place for its own and end
        // 400 units too far right.
        NameLabelMove.AnchoredPosition = NameLabelMove.AnchoredPosition with { X = place };
        ReleasePerson();
    }

    /// <summary>Whatever can't be had is left out.</summary>
    IEnumerator Load(MasterPlayerCharacter? player, MasterBaseCharacter body, PreviewModel model)
    {
        var picture = AssetPath.Character.EventCutIn;
        yield return charaStandingTexture.Load(picture.Of(body.Id), texture => CharaStandingImage.Texture = texture);
        // Weapon type and figure both need the player row. With a body alone, the picture is all
        // that is loaded.
        if (player is null)
            yield break;
        // Turns the callback into something to wait for: the step ends when the sprite has been
        // set.
        yield return new WaitForCallback(done => AssetLoad.WeaponTypeIcon(weaponIconSprite, (WeaponType)player.WeaponType, sprite =>
        {
            WeaponIcon.Sprite = sprite;
            done();
        }));
        yield return model.Build(new UserCharacter { PlayerCharaId = player.Id, BaseCharaId = body.Id, Jobs = [], SkillIds = [], Abilities = [] }, isAvatar: false);
    }

    /// <summary>
    /// Runs after each friend and again when the panel is destroyed, so it must bear having no
    /// figure.
    /// </summary>
    void ReleasePerson()
    {
        figure?.Release();
        figure = null;
        charaStandingTexture.Release();
        weaponIconSprite.Release();
    }
}
