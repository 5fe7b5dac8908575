using System.Numerics;
using Dravik;
using Engine;
using Yarv.MMO;
using Yarv.MMO.Room;
using Yarv.MMO.Room.API;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Another player in the field, moved by what the room tells.</summary>
[UpdateOrder(UpdateOrders.UserManager)]
public sealed partial class NetworkUser : UserBase
{
    /// <summary>Silence in seconds after which the player is gone.</summary>
    const float TimeOutTime = 30;

    /// <summary>Whoever runs on for so long without a word is stopped.</summary>
    const float StandTime = 3;

    /// <summary>After so long the player no longer does whatever he was doing.</summary>
    const float IdleTime = TimeOutTime / 2;

    /// <summary>Seconds between two questions for the same description.</summary>
    const double AskAgainTime = 5;

    /// <summary>More waiting statuses than this are skipped.</summary>
    const int MaxWaitingModels = 5;

    /// <summary>A character farther away than this is put to its place at once.</summary>
    const float JumpDistance = 10;

    float timeOutTimer;
    double askedAt;
    LockingContext? offField;
    InfoPcApiResponse? info;

    /// <summary>The main room tells of the player.</summary>
    public bool IsReceiveMainRoom { get; set; }

    /// <summary>The neighbouring room tells of the player.</summary>
    public bool IsReceiveSubRoom { get; set; }

    /// <summary>The player's id, known before the record.</summary>
    public int ControlUserID { get; set; }

    /// <summary>The owned character that was asked about; 0 takes the first that is named.</summary>
    public long ControlCharaID { get; set; }

    /// <summary>The player has changed character, and the new one isn't described yet.</summary>
    public bool IsChangeWait { get; private set; }

    /// <summary>Keeps the values that screens show of the player.</summary>
    public void UpdateStatus(InfoPcApiResponse newInfo) => info = newInfo;

    /// <summary>False until the player's values are known.</summary>
    public bool TryGetStatus(out int hp, out int sp, out int atk, out int def, out int rank)
    {
        (hp, sp, atk, def, rank) = info is { } i ? (i.Hp, i.Sp, i.Atk, i.Def, i.Rank) : default;
        return info is not null;
    }

    /// <inheritdoc cref="TryGetStatus"/>
    public bool TryGetEquipmentLevels(out int weaponLevel, out int headLevel, out int bodyLevel)
    {
        (weaponLevel, headLevel, bodyLevel) = info is { } i ? (i.WeaponLevel, i.HeadLevel, i.BodyLevel) : default;
        return info is not null;
    }

    /// <summary>Takes over what the player is doing.</summary>
    /// <param name="sender">The room that has told it.</param>
    public void EnqueueReceiveModels(Client sender, StatusPc.Parameter model)
    {
        timeOutTimer = 0;
        if (IsRemove)
            return;
        MoveSymbol(model);
        if (IsChangeWait)
            AskAgain(sender);
        if (!HasMainChara || !IsCompleteSetup || IsChangeWait || MainChara.Controller is not NetworkController controller)
            return;
        if (ControlCharaID == 0)
            ControlCharaID = model.CharaId;
        if (model.CharaId != ControlCharaID)
        {
            ChangeCharacter(sender, model.CharaId);
            return;
        }

        if (MainChara.IsDead() && model.Hp > 0)
        {
            DestroyRescueCircle();
            MainChara.Revive(true);
        }

        if (IsFar(model.Position) || controller.WaitingModels > MaxWaitingModels)
            ForceSetPosition(controller, model);
        else
            controller.EnqueueReceiveModels(model);
    }

    public override void Cleanup()
    {
        base.Cleanup();
        IsReceiveMainRoom = IsReceiveSubRoom = false;
    }

    /// <summary>Takes the player out of the field at once; a character that is still being built is given back when it comes.</summary>
    internal void Leave()
    {
        IsRemove = true;
        GiveBackCharacter();
        DestroyLoadingSymbol();
        if (MmoManager.IsValid && MmoManager.I.CurrentRoomType == RoomType.Dungeon)
            GlobalDataManager.I.DungeonManager.RemoveTeamMember(this);
    }

    protected override void OnFrame()
    {
        var before = timeOutTimer;
        timeOutTimer += (float)Clock.Delta;
        if (timeOutTimer >= TimeOutTime)
            IsRemove = true;
        if (IsRemove)
        {
            UserManager.I.RemoveUser(this);
            return;
        }

        if (HasMainChara && IsCompleteSetup && MainChara.Controller is NetworkController controller)
        {
            if (HasPassed(StandTime))
                controller.Stand();
            if (HasPassed(IdleTime) && !MainChara.IsDead())
                MainChara.SetState(CharacterStateType.Idle);
            WaitForGround(controller);
        }

        UpdateEnchants();

        bool HasPassed(float time) => before < time && timeOutTimer >= time;
    }

    static void ForceSetPosition(NetworkController controller, StatusPc.Parameter model)
    {
        controller.ClearWaitingModels();
        controller.SetUp(model);
        controller.ForceSetPosition();
    }

    bool IsFar(Vector2 place)
    {
        var way = Vector2.Abs(place - MainChara.GetPosition2D());
        return way.X > JumpDistance || way.Y > JumpDistance;
    }

    /// <summary>The old character goes at once, unless it is in the middle of a skill; the next status tries again then.</summary>
    void ChangeCharacter(Client sender, long charaId)
    {
        if (MainChara.CurrentStateType == CharacterStateType.SkillAttack)
            return;
        ControlCharaID = charaId;
        GiveBackCharacter();
        DestroyRescueCircle();
        IsChangeWait = true;
        Ask(sender);
    }

    void AskAgain(Client sender)
    {
        if (!IsPopping && Clock.RealTime - askedAt > AskAgainTime)
            Ask(sender);
    }

    void Ask(Client sender)
    {
        askedAt = Clock.RealTime;
        UserManager.I.AddReservationUsers(ControlUserID);
        InfoPc.Send(sender, ControlUserID);
    }

    /// <summary>Where no field is loaded yet, the character would only fall: it is neither moved nor shown.</summary>
    void WaitForGround(NetworkController controller)
    {
        var hasGround = !StageManager.IsValid || !StageManager.IsField || StageManager.I.ContainsFields(controller.TargetPos.AsVector2());
        if (hasGround == offField is null)
            return;
        MainChara.MoveController.IsEnablePhysics = hasGround;
        if (hasGround)
        {
            offField?.Unlock();
            offField = null;
            controller.ForceSetPosition();
        }
        else
            offField = MainChara.Invisible.Hold(this);
    }

    /// <summary>From here on the character may be somebody else's.</summary>
    void GiveBackCharacter()
    {
        if (HasMainChara)
            CharacterManager.I.InvalidateCharacter(MainChara);
        MainChara = null!;
        Charas.Clear();
        offField = null;
    }
}
