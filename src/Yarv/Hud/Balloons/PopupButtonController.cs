using System.Numerics;
using Dravik;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// The place around somebody in which the player can talk to him. Who stands there is greeted and sees the sign over the nearest one; a tap
/// begins the talk.
/// </summary>
public sealed class PopupButtonController : BehaviourBase
{
    /// <summary>Seconds before the same words greet the player again.</summary>
    const double GreetingPause = 4;

    static readonly int Happy = Crc32.Of("Happy");

    static PopupButtonController? nearest;
    static float nearestDistance;

    readonly Locker locker = new();
    Rect area;
    string popMessage = "";
    double nextGreeting = double.NegativeInfinity;
    bool isInside;
    Character? holderCharacter;

    public NpcData? NpcData { get; private set; }

    /// <summary>Around the feet of its owner.</summary>
    public Rect MyRect => area;

    /// <param name="rect">Around the owner, one unit below where his feet are.</param>
    /// <param name="message">What he says when the player comes; empty for nothing.</param>
    public void SetParamater(Rect rect, string message) => (area, popMessage) = (rect with { Y = rect.Y + 1 }, message);

    public void SetUpNpcData(NpcData data)
    {
        NpcData = data;
        holderCharacter = Get<Character>();
    }

    /// <summary>Counted: as often as it was switched off, it has to be switched on.</summary>
    public void SetActive(bool value)
    {
        if (value)
            locker.Unlock();
        else
            locker.Lock();
        Enabled = !locker.IsLocked;
        if (Enabled || !isInside)
            return;
        nextGreeting = double.NegativeInfinity;     // what was cut short is said again
        OnExitEvent();
    }

    /// <summary>The player's character stands there, on the ground.</summary>
    public bool IsValidStayEvent() => LocalPlayer.MainChara() is { ShadowPositionUI: not null } chara && Contains(chara);

    /// <summary>Begins the talk, if the player's character is free for it. Who is still saying a line says the rest of it at once.</summary>
    public void OnClickAction()
    {
        if (holderCharacter == null || NpcData == null || !Enabled || !InputManager.I.IsSettled
            || PlacementObjectManager.I.IsRequestingNpcUpdate || LocalPlayer.MainChara() is not { } player)
            return;
        if (player.TargetController.Target != null || player.IsDead() || player.CurrentStateType == CharacterStateType.SkillAttack)
            return;
        if (!TryCloseProfile() || holderCharacter.Controller is NPCAIController npc && npc.TryFinishLine())
            return;
        CloseActionBalloon();
        var input = InputManager.I.Lock(this);
        SetActive(false);
        CharacterManager.I.TalkNpc(holderCharacter, NpcData.NpcId, () =>
        {
            input.Unlock();
            if (this == null)
                return;
            nextGreeting = Clock.Time + GreetingPause;      // the player comes back to a talk that is just over
            SetActive(true);
        });
    }

    /// <summary>A tap on what he says counts only as far as he can be talked to.</summary>
    public void OnClickWords()
    {
        if (IsValidStayEvent())
            OnClickAction();
    }

    protected override void OnFirstFrame()
    {
        if (NpcData == null && Get<NpcData>() is { } data)
            SetUpNpcData(data);
    }

    protected override void OnFrame()
    {
        var player = LocalPlayer.MainChara();
        if (player == null || !IsStageFree || !Contains(player))
        {
            if (isInside)
                OnExitEvent();
            return;
        }

        if (player.ShadowPositionUI is not null)
            OnStayEvent(player);
        if (!isInside && holderCharacter != null && holderCharacter.IsCompleteSetup)
            OnTouchEvent(holderCharacter);
    }

    protected override void OnDestroyed()
    {
        if (isInside)
            OnExitEvent();
    }

    /// <summary>Nobody greets a player who can't see it yet, or who is in the middle of a scene.</summary>
    static bool IsStageFree => BattleSceneManager.IsInPlay && !LocalPlayer.IsInEvent;

    bool IsSpeaking => NpcData != null && NpcData.QuestBalloon != null && NpcData.QuestBalloon.IsMessaging;

    static void CloseActionBalloon()
    {
        if (LocalPlayer.User() is { } user && user.ActionBalloon != null)
            user.ActionBalloon.Close(false);
    }

    /// <summary>False while somebody's profile is still opening.</summary>
    static bool TryCloseProfile()
    {
        var panel = UIManager.I.PanelSelectCharacters;
        if (panel == null || panel.OtherUserProfileWindow == null)
            return true;
        if (!panel.OtherUserProfileWindow.IsOpened)
            return false;
        panel.OtherUserProfileWindow.Close();
        return true;
    }

    bool Contains(Character player)
    {
        var way = player.Transform.Position - Transform.Position;
        return area.Contains(new Vector2(way.X, way.Y + 1));
    }

    void OnTouchEvent(Character holder)
    {
        isInside = true;
        if (IsSpeaking)
            return;
        holder.PlayAnime(Happy, false);
        if (popMessage.Length == 0 || Clock.Time < nextGreeting)
            return;
        nextGreeting = Clock.Time + GreetingPause;
        holder.PopMessageSystemBalloon(popMessage);
    }

    void OnStayEvent(Character player)
    {
        if (holderCharacter == null || NpcData == null || NpcData.QuestBalloon == null)
            return;
        ShowNearest(player);
        if (NpcData.QuestBalloon.NowState != 0 && LocalPlayer.User() is { } user)
            user.SetNpcTarget(holderCharacter);
        if (!player.StateParam.Trigger.Talk || !(NpcData.QuestBalloon.IsAppear || IsSpeaking && ReferenceEquals(nearest, this)))
            return;
        player.StateParam.Trigger.Talk = false;
        if (!player.StateParam.Locks.Talking && !InputManager.I.IsLocked)
            OnClickAction();
    }

    void ShowNearest(Character player)
    {
        var distance = Vector3.DistanceSquared(player.Transform.Position, Transform.Position);
        if (nearest != null && !ReferenceEquals(nearest, this))
        {
            if (nearestDistance < distance)
                return;
            nearest.HideBalloon();
        }

        (nearest, nearestDistance) = (this, distance);
        NpcData!.QuestBalloon!.EnabledBalloon(true, false);
    }

    void HideBalloon()
    {
        if (NpcData != null && NpcData.QuestBalloon != null)
            NpcData.QuestBalloon.EnabledBalloon(false, false);
    }

    void OnExitEvent()
    {
        isInside = false;
        if (LocalPlayer.User() is { } user && ReferenceEquals(user.NpcTarget, holderCharacter))
            user.NpcTarget = null;
        if (LocalPlayer.MainChara() is { } player)
            player.StateParam.Trigger.Talk = false;
        HideBalloon();
        if (ReferenceEquals(nearest, this))
            nearest = null;
    }
}
