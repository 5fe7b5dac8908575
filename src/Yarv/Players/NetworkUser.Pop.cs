/*
 * Builds another player's character from the room's description and brings it into the field.
 * CharacterPopProcess gives back the old character, shows a loading symbol, waits for the build
 * and lets Show set the new one up. Statuses that arrive meanwhile go through MoveSymbol, which
 * moves the symbol and keeps the newest one, so that Show can use it for the place. The player may
 * leave during any wait, so the code checks after waiting whether the character is still wanted.
 */
using System.Collections;
using System.Numerics;
using Engine;
using Yarv.MMO;
using Yarv.MMO.Room.API;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

// How the player's character comes into the field: a symbol stands in for it until it can move.
public sealed partial class NetworkUser
{
    const float BodyScale = 0.95f;
    const float HeadScale = 1.2f;

    /// <summary>
    /// Lifts the symbol above the player's place: a status at (3, 2) puts it at (3, 3, 0).
    /// </summary>
    static readonly Vector3 SymbolOffset = new(0, 1, 0);
    static readonly Vector3 DepthOffset = new(0, 0.1f, 0);

    EffectController? loadingSymbol;
    /// <summary>
    /// The newest status received during the build; null if none came.
    /// </summary>
    StatusPc.Parameter? latest;
    internal bool IsPopping { get; private set; }

    /// <summary>Makes the character that the room has described.</summary>
    internal IEnumerator CharacterPopProcess(InfoPc.Response infoPc)
    {
        // Set before anything else: while it is true, MoveSymbol accepts statuses and AskAgain
        // sends no further question.
        IsPopping = true;
        IsCompleteSetup = false;
        GiveBackCharacter();
        UserModel = new User
        {
            Id = ControlUserID, Name = infoPc.UserName, AppealComment = infoPc.Comment, HonoraryTitleId = infoPc.TitleId,
        };
        ShowLoadingSymbol(new Vector3(infoPc.Position, 0) + SymbolOffset);

        var builder = new HumanBuilder(
            InfoPc.ConvertUserCharacter(infoPc), isHD: false, isHDWeapon: false, isAvatar: true, withoutAnimation: false, isLoadVoice: false);
        var entry = CharacterManager.I.EnqueueHumanBuild(builder, TeamID.Character, lowPriority: true);
        yield return entry;

        var human = builder.Human;
        // Leave can't give this character back, because it isn't in MainChara or Charas yet. That
        // has to happen here.
        if (IsRemove)
        {
            if (human != null)
                CharacterManager.I.InvalidateCharacter(human);
            yield break;
        }

        if (human != null)
        {
            yield return Show(human, infoPc);
            Log.Info($"{infoPc.UserName} has come");
        }

        DestroyLoadingSymbol();
        // Restarts the pause between questions. If the build failed at 100 seconds, the first
        // status after 105 asks again.
        askedAt = Clock.RealTime;
        (IsPopping, IsChangeWait, IsCompleteSetup) = (false, !HasMainChara, true);      // who can't be built is asked for again
    }

    IEnumerator Show(Human human, InfoPc.Response infoPc)
    {
        var controller = human.AddController<NetworkController>();
        controller.UserID = ControlUserID;
        human.SyncId = ControlUserID;
        Charas.Add(human);
        // Entered before the wait for the animator, so that Leave finds the character and can give
        // it back.
        MainChara = human;
        // Keeps the half-finished character out of sight until Show ends, on the early way out
        // too.
        using var hidden = human.Invisible.Hold(this);

        if (human.VoiceController is { } voice)
            UserManager.I.Run(voice.Load());
        human.DispName = human.Name = infoPc.UserName;
        human.SetupCollision(false);
        UIManager.I.CreateLabelLevelAndName(human, false);
        if (LocalPlayer.Hud() is { } hud)
            hud.MiniMap.CreateIcon(human);
        human.SetupHPGauge(true);
        human.MySkinnedMeshRenderer!.SharedMaterial = CharacterManager.I.HumanOtherMaterial!;
        CharacterManager.I.AttachCollectingTools(human, false);
        human.Setup();
        while (human.AnimationController?.MyCharacterAnimator is { IsInitialized: false })
            yield return null;
        // The player left during the wait and the character was given back, so it must not be
        // touched any more.
        if (MainChara != human)
            yield break;

        human.PositionZ = Character.DepthOfController;
        human.WorldDepthOffset = DepthOffset;
        human.BaseScale = BodyScale;
        human.SceneHeadScale = HeadScale;
        human.MoveController.IsEnablePhysics = true;
        human.EquipController?.SetActive(true);
        human.SetSortingOrder(0);
        human.MySkinnedMeshRenderer!.Enabled = true;
        // The description is as old as the build is long, so a status received since then wins.
        Place(human, controller, latest is { } status ? status.Position : infoPc.Position);
        if (latest is { Hp: < 1 })
            CharacterManager.I.AddDyingCharas(human);
        if (LocalPlayer.User() is { IsFadeOutForEvent: true })
            human.FadeForEvent(false, 0);
        latest = null;
        // IsChangeWait still has its value from before the build, as it is reset only after Show.
        // The team entry is therefore updated for a first appearance, not for a change of
        // character.
        if (MmoManager.I.CurrentRoomType == RoomType.Dungeon && !IsChangeWait)
            GlobalDataManager.I.DungeonManager.UpdateTeamMember(this);
    }

    /// <summary>Puts the character where the player has gone meanwhile.</summary>
    static void Place(Human human, NetworkController controller, Vector2 place)
    {
        // Target and character get the same point, so there is no way left to walk. The character
        // keeps its depth.
        controller.TargetPos = new Vector3(place, 0);
        human.Transform.Position = human.Transform.Position with { X = place.X, Y = place.Y };
    }

    /// <summary>The field can do without it: nobody waits for the effect.</summary>
    void ShowLoadingSymbol(Vector3 place)
    {
        if (loadingSymbol != null)
            loadingSymbol.Position = place;
        else
            EffectManager.I.Create(Effects.Loading, place, onComplete: symbol =>
            {
                // The effect may come late: the build is over, the player has left, or another
                // symbol is already there. Such a symbol is destroyed at once.
                if (!IsPopping || IsRemove || loadingSymbol != null)
                {
                    EffectManager.I.Destroy(symbol);
                    return;
                }

                loadingSymbol = symbol;
                symbol.IsLoop = true;
            });
    }

    void MoveSymbol(StatusPc.Parameter model)
    {
        if (!IsPopping)
            return;
        // Stored even while the symbol is still loading, since Show needs the status either way.
        latest = model;
        if (loadingSymbol == null)
            return;
        // Scaled to nothing during an event, so that it can reappear with a later status.
        loadingSymbol.LocalScale = UserManager.I.MyUser.IsFadeOutForEvent ? Vector3.Zero : Vector3.One;
        loadingSymbol.Position = new Vector3(model.Position, 0) + SymbolOffset;
    }

    void DestroyLoadingSymbol()
    {
        if (loadingSymbol != null)
            EffectManager.I.Destroy(loadingSymbol);
        // Lets the next build create a new symbol instead of moving a destroyed one.
        loadingSymbol = null;
    }
}
