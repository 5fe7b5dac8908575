/*
 * Shows the character chosen by Gender behind a curtain, and stores the choice when the player
 * accepts. SetupFinalConfirm starts ShowCharacter, which loads the picture, fills in the texts and
 * has PopChara build the model; the routine and the build entry are kept in fields so that
 * CleanupFinalConfirm can stop them at any point. DecideFinalConfirm runs Decide, which either
 * hands over to OnEnd or asks the server and lets TakeAlong switch the party's leader.
 * ShowCharacter and Decide both hold InputLocker, so neither can be disturbed by a tap on the
 * decide button.
 */
using System.Collections;
using Dravik;
using Engine;
using Yarv.MMO;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

// The character that belongs to the answer, and what follows when the player takes him.
public sealed partial class PanelIntroduction
{
    const string Music = "BGM_cupsulemachine";
    const float MusicFadeTime = 0.5f;
    const double CurtainTime = 1;
    const double FadeTime = 0.5;
    const float ModelScale = 0.2f;
    const int ModelOrder = 9;
    const float OutlineSize = 1.2f;
    const int OutlineTexture = 1024;

    static readonly string[] Moves = ["Idle", "FrameIn"];
    /// <summary>
    /// Taken from the second entry of Moves, so the order of that array decides what PopChara
    /// plays.
    /// </summary>
    static readonly int FrameIn = Crc32.Of(Moves[1]);

    /// <summary>In the order of <see cref="GenderType"/>, each with the horizontal place of the picture.</summary>
    static readonly (int Id, MessageKey Description, float X)[] CharaInfos =
        [(2000100, MessageKey.CHARASELECT_DESC_SOL, 0), (1000100, MessageKey.CHARASELECT_DESC_SPICA, -20)];

    /// <summary>Hides how the character gets ready.</summary>
    [Stored] public AlphaGroup RememberCanvasGroup;

    [Stored] public RectTransform FinalConfirmRoot;
    [Stored] public Image CharaImage;
    [Stored] public YarvText CharaRubyName;
    [Stored] public CharacterBaseColor CharaBaseColor;

    /// <summary>The model stands on it.</summary>
    [Stored] public CharacterBaseColor CharaStandLightBaseColor;

    [Stored] public Label DescLabel;
    [Stored] public Image WeaponIcon;
    [Stored] public CharacterWeaponTypeIconCollection WeaponIconSprites;
    [Stored] public YarvButton FinalDecideButton;

    readonly AssetHolder<Sprite> charaStandingSpriteAsset = new();
    CharacterBuildEntry? model;
    Routine? preparing;
    string backupBgmName = "";

    /// <summary>Prepares the character behind a curtain, and shows him.</summary>
    public void SetupFinalConfirm()
    {
        SoundManager.I.RequestBGM(Music, MusicFadeTime, MusicFadeTime, MusicPriority);
        // Gender serves as the index, so CharaInfos needs an entry for each value that a button
        // can give: 0 picks the first, 1 the second.
        preparing = Run(ShowCharacter(CharaInfos[(int)Gender]));
    }

    /// <summary>Takes back all that the confirmation has built.</summary>
    public void CleanupFinalConfirm()
    {
        // The routine stops before the rest is taken apart, or it could go on to show what is
        // being removed. Fields that are still null are skipped, so this also works halfway
        // through the preparation.
        preparing?.Stop();
        if (CharacterManager.IsValid)
            model?.Cancel();
        model = null;
        charaStandingSpriteAsset.Release();
        MotherCore.Active = true;
        RememberCanvasGroup.Object.Active = MotherCoreBreak.Active = FinalConfirmRoot.Object.Active = false;
    }

    /// <summary>Back to what was heard before the choice.</summary>
    public void RestoreMusic() => SoundManager.I.RequestBGM(backupBgmName, MusicFadeTime, MusicFadeTime, MusicPriority);

    /// <summary>The player takes the character along.</summary>
    public void DecideFinalConfirm()
    {
        // A second tap during the reveal or a running decision finds the lock held and does
        // nothing.
        if (!InputLocker.IsLocked)
            Run(Decide());
    }

    IEnumerator ShowCharacter((int Id, MessageKey Description, float X) info)
    {
        // Held until the routine ends, so the player can neither decide nor go back before the
        // curtain is gone.
        using var input = InputLocker.Hold(this);
        CharaImage.Colour = Color.White.Faded(0);
        (MotherCore.Active, MotherCoreBreak.Active) = (false, true);
        SoundManager.I.PlayOnce(SoundType.SE, Cues.Friend);
        var body = MasterDataManager.I.MasterDataBaseCharas.Get(info.Id);
        // Loading starts before the curtain falls, so the two overlap and only the remainder is
        // waited for below. Without a base character there is nothing to load.
        var picture = body is null ? null : charaStandingSpriteAsset.Load(AssetPath.Character.Standing.Of(body.TemplateId, body.TextureId));
        RememberCanvasGroup.Object.Active = true;
        RememberCanvasGroup.Alpha = 0;
        yield return RememberCanvasGroup.FadeTo(1, CurtainTime);
        // From here on the curtain is opaque and the picture has been waited for, so the stage can
        // be rearranged unseen.
        yield return picture;

        Describe(info.Id, body, MessageManager.I.Get(info.Description));
        if (charaStandingSpriteAsset.HasAsset)
            CharaImage.Sprite = charaStandingSpriteAsset.Asset;
        // The size comes from the sprite, so this has to follow its assignment.
        CharaImage.SetNativeSize();
        CharaImage.RectTransform.AnchoredPosition = CharaImage.RectTransform.AnchoredPosition with { X = info.X };
        FinalConfirmRoot.Object.Active = true;
        MotherCoreBreak.Active = false;
        // The curtain stays until the model is built or has failed; either way the reveal goes on.
        if (body is not null)
            yield return PopChara(body);

        CharaImage.FadeTo(1, FadeTime);
        yield return RememberCanvasGroup.FadeTo(0, FadeTime);
        RememberCanvasGroup.Object.Active = false;
    }

    void Describe(int id, MasterBaseCharacter? body, string description)
    {
        CharaBaseColor.SetColor(id);
        CharaStandLightBaseColor.SetColor(id);
        CharaRubyName.Text = body?.RubyName ?? "";
        // The text carries a line break as a backslash and an n, two characters, which become one
        // real break here.
        DescLabel.Text = description.Replace("\\n", "\n");
        // Falls back to weapon type 0 when no playable character has this body.
        WeaponIconSprites.SetWeaponIconActive(WeaponIcon, (WeaponType)(SearchPlayerChara(id)?.WeaponType ?? 0));
        // Decide switches the button off, so each new presentation has to switch it on again.
        FinalDecideButton.SetEnable(true);
    }

    /// <summary>Lets the character step onto his light. Without a model there is still his picture.</summary>
    IEnumerator PopChara(MasterBaseCharacter body)
    {
        var builder = new HumanBuilder(body, isHD: true, isHDWeapon: true, withoutAnimation: true);
        // Stored before the wait, so that CleanupFinalConfirm can cancel a build that is still
        // under way.
        var entry = model = CharacterManager.I.EnqueueHumanBuild(builder, TeamID.Character);
        yield return entry;
        if (builder.Human.Alive() is not { } human)
            yield break;
        // Stays disabled while the animations load, and is enabled only once it stands in its
        // place.
        human.DisableCharacter();
        yield return builder.SetAnimation("_equip", Moves).End;
        // The character may have gone while the animations were loading.
        if (human == null)
            yield break;
        human.StandOnScreen(CharaStandLightBaseColor.Transform.Position, ModelScale, ModelOrder);
        human.FadeIn(0);
        human.EnableCharacter();
        human.SetupOutline(OutlineSize, OutlineTexture);
        human.AnimationController?.PlayAnime(FrameIn, false);
    }

    IEnumerator Decide()
    {
        using var input = InputLocker.Hold(this);
        FinalDecideButton.SetEnable(false);
        // The server is told the id of the playable character, not that of the body, so the row is
        // looked up first. An unknown one ends in the error that leads to the boot scene.
        if (SearchPlayerChara(CharaInfos[(int)Gender].Id) is not { } pupil)
        {
            UIManager.I.Fatalerror("不明なキャラクターです", SceneManager.SceneBoot);
            yield break;
        }

        // Without a battle scene there is no leader to swap and no request is sent; whoever set
        // OnEnd carries on with Gender.
        if (!BattleSceneManager.IsValid)
        {
            OnEnd?.Invoke();
            yield break;
        }

        // Out of the map meanwhile. Whatever comes, the player gets back there.
        var room = MmoManager.I;
        yield return new WaitForCallback(done => room.LockedSendStatus(true, done));
        var request = NetworkManager.Request(new UserAddFirstCharaApi { Param = { InitialPlayerCharaId = pupil.Id } });
        yield return request;
        // A missing response means that the request failed. The leader then stays as he is, but
        // the room's status below is still reset.
        if (request.Response is { } response)
            yield return TakeAlong(response, pupil);
        // Looks once a frame until the main room is connected, and only then sends the status.
        while (!room.MainRoom.IsConnected())
            yield return null;
        yield return new WaitForCallback(done => room.LockedSendStatus(false, done));
        if (request.Response is null)
        {
            FinalDecideButton.SetEnable(true);      // he has read why, and decides again
            yield break;
        }

        Close();
        // Counterpart of the Resume in Initialize.
        PreDownload.Pause();
    }

    /// <summary>Behind a white screen, which the event uncovers.</summary>
    IEnumerator TakeAlong(UserAddFirstCharaApiResponse response, MasterPlayerCharacter pupil)
    {
        // The change of leader waits until the fade has finished, so it happens out of sight.
        yield return new WaitForCallback(done => ScreenTransitionManager.I.Fade(TransitionType.Out, Color.White, FadeTime, done, isLoad: true));
        yield return BattleSceneManager.WaitForDownloads(PreDownload.Step.SchoolEnd);
        stateContext.Cleanup();
        var user = UserManager.I.MyUser;
        // Has to come before the search, which looks for the new character among those from the
        // response.
        yield return user.UpdateCharacters(response.UserDeck, response.UserCharacters);
        var leader = user.Charas.Find(chara => chara.DataSet.UserCharacter?.PlayerCharaId == pupil.Id);
        // No change is needed when the chosen character already leads.
        if (leader != null && leader != user.MainChara)
            yield return user.CharacterChangeBattle(leader, null, playChangeAnimeFlag: false, isPlayChangeVoice: false);
    }
}
