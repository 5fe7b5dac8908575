/*
 * Keeps one allied character at the side of the player's main character. PartnerSetupAsync has it
 * built, and Join makes it ready and puts this controller on it. From then on OnFrame either lets
 * it go to a point that was set or calls Follow, which picks jump, drop, walk, run, leap or fight
 * and writes the choice into the owner's StateParam, IsLeft and IsThrough. Partner and isSettingUp
 * are static and shared by whoever asks for a partner, while comboCount carries the player's combo
 * from one followed frame to the next.
 */
using System.Collections;
using System.Numerics;
using Engine;
using Yarv.MMO;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// An ally who follows the player's character, strikes when it strikes, and comes along by a leap when it is left too far behind.
/// </summary>
public sealed class PartnerController : ControllerBase
{
    const int PartnerBaseCharaId = 2000000;

    /// <summary>Above or below the partner by more than this, the player is followed by a jump or through the floor.</summary>
    const float FloorHeight = 3;

    /// <summary>
    /// Sideways distances. Starting takes more than 2.5, but a partner already on the move goes on
    /// until 2.5 - 0.5 = 2, so it doesn't flicker between standing and walking at the edge.
    /// </summary>
    const float RunThreshold = 3.5f;
    const float WalkThreshold = 2.5f;

    /// <summary>Whoever walks already comes nearer by this.</summary>
    const float MoveThresholdMargin = 0.5f;

    const float WarpThreshold = 10;
    const float StrikeDistance = 1.5f;
    const float WalkToStrikeDistance = 3;

    static readonly int Surprise = Crc32.Of("Surprise");
    static readonly int Happy = Crc32.Of("Happy");

    /// <summary>
    /// Held by one PartnerSetupAsync during its build. Left set, it would keep later callers
    /// waiting for ever.
    /// </summary>
    static bool isSettingUp;

    bool isReadyReaction = true;
    /// <summary>
    /// The player's combo count as Follow last saw it. A higher one means a new blow.
    /// </summary>
    int comboCount;

    static PartnerController() => World.OnReload(static () => (Partner, isSettingUp) = (null, false));

    /// <summary>There is one at most.</summary>
    public static Character? Partner { get; private set; }

    /// <summary>Off while an event leads the partner.</summary>
    public bool IsAutoUpdate { get; set; } = true;

    public override CharacterControlType CharacterType => CharacterControlType.NPC;

    /// <summary>Brings the partner in. In rooms for one character there is none.</summary>
    public static IEnumerator PartnerSetupAsync()
    {
        // The wait comes before the check for a partner, so a second caller finds the one that the
        // first has made and leaves.
        while (isSettingUp)
            yield return null;
        if (MmoManager.I.IsSingleDeckRoom() || Partner != null)
            yield break;
        isSettingUp = true;
        try
        {
            var entry = CharacterManager.I.EnqueueEnemyBuild(PartnerBaseCharaId, TeamID.Character, skillIds: NPCCharacterBase.PartnerSkillIds);
            yield return entry;
            if (entry.Character != null)
                Join(entry.Character);
        }
        finally
        {
            isSettingUp = false;
        }
    }

    /// <summary>
    /// Z is set to 0 here, which is why Join gives the depth only afterwards. Once there is a
    /// partner, a main character is needed too.
    /// </summary>
    public static void SyncPostionPartner()
    {
        if (Partner != null)
            Partner!.Transform.Position = UserManager.I.MyUser.MainChara.Transform.Position with { Z = 0 };
    }

    public override float GetPositionZ() => BattleDepthValue.Get(BattleDepthType.NpcCharacter);

    protected override void OnFrame()
    {
        if (!IsAutoUpdate || Owner == null || !UserManager.I.MyUser.HasMainChara)
            return;
        // Zero stands for no point, so the origin itself can't be a goal. While a point is set,
        // the player isn't followed.
        if (Owner.MoveSetPoint == Vector2.Zero)
            Follow(UserManager.I.MyUser.MainChara);
        else if (Owner.CheckMoveToPosition())
            Owner.StopMoveToPoint();
    }

    static void Join(Character partner)
    {
        Partner = partner;
        partner.SyncId = BaseEvent.InvalidSyncId;
        // Assigned from right to left: the maximum rises first, then Hp.
        partner.Hp = partner.MaxHp = BaseObject.InvulnerableHp;
        partner.SetSkills([.. NPCCharacterBase.PartnerSkillIds.ConvertAll(partner.GetSkillModel)]);
        partner.AddController<PartnerController>();
        partner.Setup();
        SyncPostionPartner();
        partner.PositionZ = Character.DepthOfController;
        partner.SetSortingLayerId(SortingLayerID.UserCharacter);
        partner.MySkinnedMeshRenderer!.Enabled = true;
    }

    void Follow(Character player)
    {
        var way = player.GetPosition2D() - Owner.GetPosition2D();
        var state = Owner.StateParam;
        var canDrop = Owner.StageHitCheck.PassGround;
        Owner.IsThrough = false;
        // Used when the player is near sideways. With him 4 below and 1 to the side the distance
        // alone would say Stop, but a partner that drops keeps walking.
        var byDefault = CharacterMoveType.Stop;
        if (Owner.IsGround && way.Y > FloorHeight)
            state.Trigger.Jump = true;
        else if (canDrop && way.Y < -FloorHeight)
        {
            Owner.IsThrough = true;
            byDefault = CharacterMoveType.Walk;
        }

        var move = ChooseMove(System.MathF.Abs(way.X), byDefault);
        // Both axes count, and squares spare the root: 8 across and 7 down give 113, more than
        // 100, so it leaps.
        if (way.LengthSquared() > WarpThreshold * WarpThreshold)
        {
            Warp(player);
            move = CharacterMoveType.Stop;
        }

        state.Trigger.Crouch = player.StateParam.IsCrouching;
        if (player.StateParam.IsCrouching && move == CharacterMoveType.Run)
            move = CharacterMoveType.Walk;
        var isLeft = way.X < 0;
        // An enemy that the player aims at replaces the move chosen so far, the slower pace for
        // crouching included. Without one, the partner still strikes along.
        if (player.TargetController.TryGetTargetObject(out var target) && target.TeamId == TeamID.Enemy)
            move = Fight(player, target, canDrop, out isLeft);
        else
            SetAttackTrigger(player);
        // Stored after SetAttackTrigger has compared it, and also when Fight was too far away to
        // strike, so a blow missed on the way isn't made up later.
        comboCount = player.NormalAttackComboCount;
        state.MoveType = move;
        Owner.IsLeft = isLeft;
        React(player);
    }

    /// <summary>
    /// At a distance of 2.2 a walker walks on, a runner runs on, and one who stands gets the
    /// default. At 4 they run, except one in CrouchWalk, who walks.
    /// </summary>
    CharacterMoveType ChooseMove(float distance, CharacterMoveType byDefault)
    {
        var isNear = distance <= WalkThreshold - MoveThresholdMargin;
        return Owner.CurrentStateType switch
        {
            CharacterStateType.Walk when !isNear && distance < RunThreshold => CharacterMoveType.Walk,
            CharacterStateType.CrouchWalk when !isNear => CharacterMoveType.Walk,
            CharacterStateType.Run when !isNear => CharacterMoveType.Run,
            _ => distance > RunThreshold ? CharacterMoveType.Run : distance > WalkThreshold ? CharacterMoveType.Walk : byDefault,
        };
    }

    void Warp(Character player)
    {
        Owner.Transform.Position = player.GetCenterPosition();
        // Speed and contacts belong to the former place; kept, they would act on at the new one.
        Owner.MoveController.Velocity = Vector2.Zero;
        Owner.StageHitCheck.ClearHitParameter();
    }

    /// <summary>
    /// Measures from the partner, not from the player. Below 1.5 sideways it stands and may strike,
    /// from 1.5 it walks, from 3 it runs. Jumping up or dropping down to the target puts the blow
    /// off.
    /// </summary>
    CharacterMoveType Fight(Character player, BaseObject target, bool canDrop, out bool isLeft)
    {
        var way = target.GetPosition2D() - Owner.GetPosition2D();
        isLeft = way.X < 0;
        var canStrike = true;
        if (way.Y > 1)
        {
            Owner.StateParam.Trigger.Jump = true;
            canStrike = false;
        }
        else if (way.Y < -1 && canDrop)
        {
            Owner.IsThrough = true;
            canStrike = false;
        }

        var distance = System.MathF.Abs(way.X);
        if (distance >= StrikeDistance)
            return distance < WalkToStrikeDistance ? CharacterMoveType.Walk : CharacterMoveType.Run;
        if (canStrike)
            SetAttackTrigger(player);
        return CharacterMoveType.Stop;
    }

    /// <summary>Strikes with the player. Each combo begins with its first step.</summary>
    void SetAttackTrigger(Character player)
    {
        if (Owner.CurrentStateType != CharacterStateType.NormalAttack)
            Owner.NormalAttackComboCount = 0;
        // A rise from 1 to 2 strikes even if the trigger itself was missed; 2 after 2 doesn't.
        Owner.StateParam.Trigger.NormalAttack = player.StateParam.Trigger.NormalAttack || player.NormalAttackComboCount > comboCount;
    }

    /// <summary>Starts when the player falls, and is glad of another character.</summary>
    void React(Character player)
    {
        var (isDead, isChanging) = (player.IsDead(), UserManager.I.MyUser.IsChangingChara);
        // The next character counts from the start. With the old 3 kept, its first blow, 1, would
        // not pass as a new one.
        if (isChanging)
            comboCount = 0;
        // One reaction for each fall or change: the flag is set again only when neither lasts. In
        // the air the reaction waits for the landing.
        if (!isDead && !isChanging)
            isReadyReaction = true;
        else if (isReadyReaction && Owner.IsGround)
        {
            Owner.PlayAnime(isDead ? Surprise : Happy, true);
            isReadyReaction = false;
        }
    }
}
