/*
 * Closes the battle's panels, shows the dungeon's result if there is one, and returns to the
 * field. ShowResult runs from the first frame and holds the input lock until the return has been
 * started. ResultData has to be set before that, or the showing is skipped.
 */
using System.Collections;
using Dravik;
using Engine;
using Yarv.MMO;
using Yarv.MMO.Room.API;
using Yarv.Proto.Game2room;

namespace Yarv;

/// <summary>Shows what the dungeon has brought, and leads back to the open field.</summary>
public sealed class BattleSceneManagerStateResult : StateBehaviour<BattleSceneManager>
{
    const int Joy = 6;

    /// <summary>Null when there is nothing to show.</summary>
    public FinishDungeonApiResponse? ResultData { get; set; }

    protected override void OnFirstFrame() => Run(ShowResult());

    /// <summary>
    /// Prepares the logo for PlayDungeonClearLogo; a player without Hp doesn't cheer.
    /// </summary>
    static void SetUpLogo(SceneObject logo)
    {
        if (logo.Get<LogoWithTitle>(Scope.Children) is { } titled && GlobalDataManager.I.DungeonManager.DungeonData is { } dungeon)
            titled.SetTitle(dungeon.Name);
        var player = UserManager.I.MyUser.MainChara;
        if (player.Hp > 0)
            player.Emotion(Joy, true);
    }

    IEnumerator ShowResult()
    {
        Owner.IsPlaying = false;
        Owner.Panel.Close();
        Owner.Panel.CloseDungeonMenu();
        UIManager.I.CloseWaveEvent();
        using (InputManager.I.Lock(this))
        {
            if (ResultData is { } result)
            {
                var player = UserManager.I.MyUser.MainChara;
                yield return player.WaitUntilStanding();
                if (player.IsDead())
                    Owner.CloseDeadMenu();
                // OffClearEffect only leaves out the logo; the result panel opens either way.
                if (!result.OffClearEffect)
                    yield return new WaitForCallback(done => UIManager.I.PlayDungeonClearLogo(SetUpLogo, done));
                yield return PanelDungeonResult.OpenSetup(result);
            }

            SoundManager.I.StopBGM(1, 0.5f, SoundManager.BOSS_BGM_PRIORITY);
            // Sent before the return to the field, while MainRoom is still the room to be left.
            ExitMap.Send(MmoManager.I.MainRoom);
            MmoManager.I.ReturnMMOField();
        }
    }
}
