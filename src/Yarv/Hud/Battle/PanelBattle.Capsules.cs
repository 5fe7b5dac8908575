/*
 * Runs the HUD button of the capsule machine: its badge, shake and light, the capsules that pop up
 * when found, and the panel that a tap opens. The count is kept in UserManager; the overload that
 * takes a number stores it, redraws the badge and then decides about the shake. OpenDeveloping
 * blocks input while its panel is set up, then trades that for a field curtain. CreateCapsules has
 * to run before CatchCapsule or UpdateCapsules, as both use what it makes.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Engine;
using Yarv.Network;
using Yarv.WebAPI.Model;

namespace Yarv;

// The capsule machine's button. What the player finds for it is counted by the room.
public sealed partial class PanelBattle
{
    const int MostShown = 99;

    [Stored] public Image DevelopingIcon;

    /// <summary>Flares up when battles have given energy.</summary>
    [Stored] public Image DevelopingButtonLight;

    /// <summary>The machine lowers it for capsules.</summary>
    [Stored] public RectTransform CoreInsertBox;

    [Stored] public SceneObject DevelopingBadgeRoot;
    [Stored] public Label DevelopingBadgeNumber;

    CapsuleInsertion capsules = null!;
    Tween? developingShake;
    PanelVisit<PanelDeveloping>? developing;

    bool IsDevelopingOpen => developing is { Waiting: true };

    /// <summary>The player has found a capsule.</summary>
    /// <param name="coreIndex">Its place among those of one drop.</param>
    public void CatchCapsule(int coreId, int coreIndex, int coreNum, CoreRare coreRare, Vector3 position)
    {
        if (coreRare >= CoreRare.S)
            SoundManager.I.PlayOnce(SoundType.Jingle, "JIN030");
        // The name is set only by the first capsule of a drop, index 0; an id without master data
        // leaves it as it was.
        if (coreIndex == 0 && MasterDataManager.I.MasterCores.Get(coreId) is { } core)
            CapsuleName.Setup(core.Name);
        capsules.Pop(coreId, coreIndex, coreNum, coreRare, position);
    }

    /// <summary>Opens the capsule machines.</summary>
    public void OnClickDeveloping()
    {
        if (IsOpened && !IsDevelopingOpen && IsOpenablePanel(showMessage: true))
            UIManager.I.Run(OpenDeveloping());
    }

    /// <summary>The room says how many capsules can be opened.</summary>
    /// <param name="forcePlay">The button shakes even if it has just done so.</param>
    public void UpdateCompletedCoreBadge(int current, bool forcePlay)
    {
        UserManager.I.UserCoreCompletedCount = current;
        UpdateCompletedCoreBadge();
        // The badge is already up to date here; only a second shake on top of a running one is
        // left out.
        if (current > 0 && developingShake is { Playing: true } && !forcePlay)
            return;
        // A shake in progress jumps to its end, so the next one starts from the resting angle.
        // With a count of 0 it just ends.
        developingShake?.Complete();
        if (current < 1)
            return;
        developingShake = new TweenSequence()
            .Append(DevelopingIcon.Transform.Punch(Placement.Angles, new Vector3(0, 0, 20), 2, 4))
            .Insert(1, LightUpDeveloping)
            .On(DevelopingIcon)
            .OnComplete(() => DevelopingButtonLight.Object.Active = false);
        // A forced shake is always heard; any other only outside dungeons, events and covering
        // panels.
        if (forcePlay || !IsDungeon && !LocalPlayer.IsInEvent && !IsOpenedCoverScreenPanel)
            SoundManager.I.PlayOnce(SoundType.SE, Cues.PhoneLights);
    }

    public void UpdateCompletedCoreBadge()
    {
        var count = UserManager.I.UserCoreCompletedCount;
        DevelopingBadgeRoot.Active = count > 0;
        // 99 is shown as 99, 100 as 99+.
        DevelopingBadgeNumber.Text = count > MostShown ? $"{MostShown}+" : count.ToString();
    }

    public void OnUpdateBrave(int addBrave)
    {
        if (addBrave != 0)
            OnUpdateBraveEffect();
    }

    public void OnUpdateBraveEffect()
    {
        SoundManager.I.PlayOnce(SoundType.SE, Cues.Felled);
        LightUpDeveloping();
        // The light grows to 2 in 0.2, rests for 0.1, then fades while growing to 2.5 in 0.3: 0.6
        // in all.
        new TweenSequence()
            .Append(DevelopingButtonLight.Transform.ScaleTo(2, 0.2).From(Vector3.One).Ease(Ease.OutQuad))
            .Interval(0.1)
            .Append(DevelopingButtonLight.FadeTo(0, 0.3).Ease(Ease.Linear))
            .Join(DevelopingButtonLight.Transform.ScaleTo(2.5f, 0.3).Ease(Ease.InQuad))
            .On(DevelopingButtonLight)
            .OnComplete(() => DevelopingButtonLight.Object.Active = false);
        PulseDeveloping();
    }

    /// <summary>The field waits behind a curtain until the machines have closed.</summary>
    IEnumerator OpenDeveloping()
    {
        var resources = new DevelopingResourceLoader();
        // Shared by Prepare and the finally block: whichever calls LetGo first empties the list,
        // so no hold is disposed twice.
        var holds = new List<IDisposable> { InputLocker.Hold(this), InputManager.I.Lock(this) };
        // Kept so that the camera switched off is the same one that is switched on again.
        var camera = CameraManager.I.MainCamera;
        try
        {
            resources.LoadStageAsset(1);
            yield return developing = UIManager.I.PreparePanel<PanelDeveloping>(panel =>
            {
                resources.LoadSound(panel.Transform);
                panel.OnCompleteOpen = () => ShowField(false);
                panel.OnBeginClose = () => ShowField(true);
                return Prepare(panel);
            });
        }
        finally
        {
            // Repeated here for a visit that ends without OnBeginClose.
            ShowField(true);
            LetGo();
            resources.Shutdown();
        }

        IEnumerator Prepare(PanelDeveloping panel)
        {
            yield return panel.Setup(resources);
            // The character may have died while Setup was running.
            if (LocalPlayer.MainChara() is not { } character || character.IsDead())
                panel.CloseImmediate();
            // The input holds go first; if the curtain were added before, LetGo would take it away
            // with them.
            LetGo();
            if (!panel.IsClosed)
                holds.Add(FieldCurtain.Draw(this));
        }

        void LetGo()
        {
            foreach (var hold in holds)
                hold.Dispose();
            holds.Clear();
        }

        void ShowField(bool isShown)
        {
            if (camera != null)
                camera.Object.Active = isShown;
        }
    }

    void CreateCapsules()
    {
        capsules = new CapsuleInsertion(CoreInsertBox);
        CoreInsertBox.Object.Active = false;
    }

    void UpdateCapsules() => capsules.OnFrame(IsDungeon ? InventoryButton.MyRectTransform : null);

    void LightUpDeveloping()
    {
        // A flare leaves the light transparent and at scale 2.5, so both are reset or the next one
        // couldn't be seen.
        DevelopingButtonLight.Object.Active = true;
        (DevelopingButtonLight.Colour, DevelopingButtonLight.Transform.LocalScale) = (Color.White, Vector3.One);
    }

    void PulseDeveloping() => DevelopingIcon.Transform.ScaleTo(1, 0.4).From(new Vector3(0.8f)).Ease(Ease.OutBack);
}
