/*
 * Lets a field character act only while it overlaps the operable rect, and turns it towards a
 * player who comes close. SetupAI comes first: it takes the popup button and starts the graph's
 * setup, whose callback sends the Init trigger. From then on OnFrame switches MyVistrel on or off
 * and passes the main character to LookAt. IsTalk stops all of OnFrame, from StopNpcVistrelSystem
 * until StartNpcVistrelSystem or another SetupAI clears it.
 */
namespace Yarv;

/// <summary>
/// For people who live in the field. They mind their own business while the player is near, turn to who stands before them, and talk when
/// they are asked.
/// </summary>
public sealed partial class NPCAIController : AIController
{
    public override CharacterControlType CharacterType => CharacterControlType.NPC;

    public string NpcName { get; set; } = "";

    public PopupButtonController? PopupButtonController { get; set; }

    /// <summary>The player stands near enough for a talk.</summary>
    public bool CanTalk => PopupButtonController != null && PopupButtonController.IsValidStayEvent();

    /// <summary>A conversation keeps the mind at rest.</summary>
    public bool IsTalk { get; private set; }

    NpcData? NpcData => Owner.NpcCharaData;

    public void SetupAI(int aiId, PopupButtonController? popUpBtnCtrl, System.Action? onComplete = null)
    {
        PopupButtonController = popUpBtnCtrl;
        NowOwnerType = OwnerType.Myself;
        IsTalk = false;
        // MyVistrel is read only inside the callback and may be null even there; onComplete is
        // called either way.
        CharacterManager.I.Run(SetupGraph(aiId, () =>
        {
            if (MyVistrel != null)
                MyVistrel.SetTriggerState(VistrelStateTrigger.Init);
            onComplete?.Invoke();
        }));
    }

    public void StartNpcVistrelSystem()
    {
        IsTalk = false;
        if (MyVistrel != null)
            MyVistrel.Enable();
    }

    public void StopNpcVistrelSystem()
    {
        // Without this flag the next OnFrame would find MyVistrel disabled inside the rect and
        // enable it again.
        IsTalk = true;
        Rest();
    }

    public void SetActivePopupButtonController(bool value)
    {
        if (PopupButtonController != null)
            PopupButtonController!.SetActive(value);
    }

    public override void Cleanup()
    {
        base.Cleanup();
        BreakOffTalk();
        DestroyNow(PopupButtonController);
        PopupButtonController = null;
    }

    public override string GetName() => NpcName.Length > 0 ? NpcName : Owner.Name;

    public override float GetPositionZ() => BattleDepth(BattleDepthType.NpcCharacter) ?? BattleDepthValue.Get(BattleDepthType.NpcCharacter);

    public override int GetSortingOrder() => BattleSceneManager.IsValid ? 0 : -1;

    protected override void OnFrame()
    {
        if (IsTalk)
            return;
        // A character without MyVistrel skips the check of the rect, yet still looks at the player
        // below.
        if (MyVistrel != null && !MindsItsBusiness())
            return;
        if (PopupButtonController != null && !CommonEventAction.IsPlayingEventOrTalk() && LocalPlayer.MainChara() is { } player)
            LookAt(player);
    }

    /// <summary>Only near the player.</summary>
    bool MindsItsBusiness()
    {
        // Equal values mean that a switch is due: inside but disabled enables, outside but enabled
        // rests. In the other two cases nothing is called, so neither switch repeats every frame.
        if (Owner.IsOverlapOperableRect == MyVistrel.IsDisabled)
        {
            if (Owner.IsOverlapOperableRect)
                MyVistrel.Enable();
            else
                Rest();
        }

        return Owner.IsOverlapOperableRect;
    }

    void Rest()
    {
        if (MyVistrel != null)
            MyVistrel.Disable();
        Owner.StopMoveToPoint();
    }

    /// <summary>Whoever stands in the place for talks has the character's attention. Walking it looks ahead.</summary>
    void LookAt(Character player)
    {
        var area = PopupButtonController!.MyRect;
        var place = Owner.GetPosition2D();
        // The area is relative to the character: with area.X at -1 and the character at 10, it
        // begins at 9.
        var isNear = (area with { X = area.X + place.X, Y = area.Y + place.Y }).Contains(player.GetPosition2D());
        if (isNear != Owner.TargetController.HasTargetObject)
            Owner.TargetController.SetTarget(isNear ? player : null);
        var isAsked = PopupButtonController.Enabled && LocalPlayer.User() is { } user && ReferenceEquals(user.NpcTarget, Owner);
        // Only a standing character turns, so a walking one keeps the direction of its way.
        if (isAsked && Owner.StateParam.MoveType == CharacterMoveType.Stop)
            Owner.IsLeft = player.Transform.Position.X < place.X;
    }
}
