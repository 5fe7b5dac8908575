/*
 * Opens the ability panel for the player's living character and keeps battle and environment
 * sounds silent behind a curtain until the visit ends.
 */
using System.Collections;
using Dravik;

namespace Yarv;

// What the character that is played has learned.
public sealed partial class PanelBattle
{
    PanelVisit<PanelSmartPhoneNewAbility>? abilities;

    bool IsAbilitiesOpen => abilities is { Waiting: true };

    public void OnClickAbility()
    {
        if (IsMenuReady && !IsAbilitiesOpen && LocalPlayer.MainChara() is { } character && !character.IsDead())
            UIManager.I.Run(OpenAbilities(character));
    }

    /// <summary>Nothing happens in the field meanwhile, and nothing is heard of it.</summary>
    IEnumerator OpenAbilities(Character character)
    {
        var (curtain, sounds) = (FieldCurtain.Draw(this), SoundManager.I);
        sounds.VolumeManager.SetGroupVolume(SoundGroup.Battle, 0);
        sounds.StopEnvironmentAll();
        try
        {
            // The visit is stored before the wait begins, so IsAbilitiesOpen can turn away a
            // second tap while this coroutine is still running.
            yield return abilities = UIManager.I.PreparePanel<PanelSmartPhoneNewAbility>(panel =>
            {
                panel.MyCanvasGroup.Alpha = 0;
                // The main camera is off only from the end of the opening to the start of the
                // closing, so the field is there during both transitions.
                panel.OnCompleteOpen = () => ShowField(false);
                panel.OnBeginClose = () => ShowField(true);
                panel.SetupUserCharacters([character.DataSet.UserCharacter!]);
                return Prepare(panel);
            });
        }
        finally
        {
            sounds.VolumeManager.ResetGroupVolume(SoundGroup.Battle);
            sounds.PlayEnvironmentAll();
            curtain.Dispose();
        }

        static void ShowField(bool isShown)
        {
            // The panel's callbacks may come when the camera manager is already gone.
            if (CameraManager.IsValid)
                CameraManager.I.SetMainCameraEnable(isShown);
        }

        static IEnumerator Prepare(PanelSmartPhoneNewAbility panel)
        {
            yield return new WaitForCallback(done => panel.Setup(null, null, done));
        }
    }
}
