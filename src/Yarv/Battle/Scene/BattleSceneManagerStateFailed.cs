/*
 * Plays out a defeat, from the end of play to the call for a respawn. The first frame starts Fail,
 * which takes two holds, an event on the player and a lock on the field input, and Exit gives them
 * back. In a dungeon the reason and a logo come first; elsewhere the steps go straight to the
 * black screen.
 */
using System.Collections;
using System.Numerics;
using Dravik;
using Engine;
using Yarv.MMO;
using Yarv.Proto.Game2room;

namespace Yarv;

/// <summary>The player has failed, and is brought back to where he begins anew.</summary>
public sealed class BattleSceneManagerStateFailed : StateBehaviour<BattleSceneManager>
{
    const int FailureVoice = 13;
    const float LogoScale = 100;

    /// <summary>Seconds to read why it has come to this.</summary>
    const float ReasonTime = 3;

    readonly AssetHolder<SceneObject> logoAsset = new();
    FieldInput? input;

    public override void Exit(IStateBehaviour<BattleSceneManager>? next)
    {
        base.Exit(next);
        logoAsset.Release();
        // These two belong to the state itself and go in any case. What follows needs managers
        // that may be gone when the scene is torn down.
        input?.Dispose();
        if (!UIManager.IsValid || !CameraManager.IsValid)
            return;
        StopMusic();
        ScreenTransitionManager.I.SetTexture("Default", null);
        BattleSceneManager.CleanupForRelogin();
        BulletManager.I.DeleteBullet();
        GlobalDataManager.I.QuestManager.Reset();
        // Pairs with StartEvent in Fail, as the player waits until the calls are even.
        UserManager.I.MyUser.EndEvent();
    }

    protected override void OnFirstFrame() => Run(Fail());

    static void StopMusic()
    {
        SoundManager.I.StopBGM(1, 0.5f, SoundManager.BOSS_BGM_PRIORITY);
        SoundManager.I.StopBGM(1, 0.5f);
    }

    IEnumerator Fail()
    {
        var user = UserManager.I.MyUser;
        user.StartEvent(false);
        Owner.IsPlaying = false;
        input = FieldInput.Lock(this);
        UIManager.I.CloseBottomPanels();
        user.MainChara.PlayVoiceForEvent(FailureVoice);
        UIManager.I.CloseAllDialogs();

        // Read once before the waits, so that the logo and the respawn go by the same room type.
        var isDungeon = MmoManager.I.CurrentRoomType == RoomType.Dungeon;
        if (isDungeon)
        {
            TellWhy();
            yield return PlayFailedLogo();
        }

        UIManager.I.CloseWaveEvent();
        yield return MmoManager.I.WaitSendable();

        StopMusic();
        // A warp can leave its captured picture on this panel, which would then show in place of
        // plain black.
        ScreenTransitionManager.I.SetTexture("Default", null);
        yield return new WaitForCallback(done => ScreenTransitionManager.I.Fade(TransitionType.Out, Color.Black, 1, done));
        MmoManager.I.FastTravelRespawn(isDungeon);
    }

    /// <summary>The line waits until the player is back in the field.</summary>
    void TellWhy()
    {
        var user = UserManager.I.MyUser;
        // The first match wins: if time is up, a dead player still reads the line about time.
        // Alive and in time gives an empty text, and nothing is shown.
        var reason = Owner.IsTimeUp ? "時間ぎれ！ ひろった物は 置いてきました。"
            : !user.MainChara.IsDead() ? ""
            : GlobalDataManager.I.DungeonManager.IsNoGoldRevive ? "復活禁止の ダンジョン。次は たおれずに！"
            : user.GoldReviveRemainsCount == 0 ? "復活を 使いきりました。また ちょうせん！" : "ひろった物は 置いてきました。また ちょうせん！";
        if (reason.Length > 0)
            PanelBattle.InformationManager.Play(reason, InformationType.Info, ReasonTime);
    }

    IEnumerator PlayFailedLogo()
    {
        yield return logoAsset.Load(AssetPath.Logo.Of("logo_failed"));
        // Without the asset the logo is skipped, and Fail goes on to the respawn.
        if (!logoAsset.HasAsset)
            yield break;
        var logo = Instantiate(logoAsset.Asset!, UIManager.I.MainCanvasTransform);      // the HUD may be closed
        try
        {
            (logo.Transform.LocalPosition, logo.Transform.LocalScale) = (Vector3.Zero, new Vector3(LogoScale));
            yield return new WaitForCallback(done => logo.Add<AnimatorPlayEndListener>().OnComplete = done);
        }
        finally
        {
            Destroy(logo);
        }
    }
}
