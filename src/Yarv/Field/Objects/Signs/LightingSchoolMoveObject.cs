using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>
/// A sign that stands for a place of the school. Its buttons stay away until the player's lessons have got that far. A place that nobody can
/// enter yet tells why in its own words.
/// </summary>
public class LightingSchoolMoveObject : LightingPlacementObjectBase
{
    const float FadeTime = 1;

    /// <summary>The left end of its roof.</summary>
    static readonly Vector3 QuestMark = new(-1.5f, 2.8f, 0);

    [Stored] public SchoolSceneState Next = SchoolSceneState.Schoolyard;

    /// <summary>The player hears that as long as the place is closed.</summary>
    [Stored] public string Closed = "準備中です。";

    /// <summary>Stands over <see cref="Closed"/>.</summary>
    [Stored] public string Place = "";

    readonly List<Character> inside = [];
    TweenSequence? fade;
    MyUser? watched;
    bool isPresent = true;

    /// <summary>The lessons haven't got that far.</summary>
    public bool IsLocked { get; private set; }

    public virtual SchoolSceneState SceneType => Next;

    /// <summary>The place opens without an event of its own.</summary>
    protected virtual bool AvoidUnlockEffect => false;

    public override Vector3 GetQuestCursorPosition() => Transform.Position + QuestMark;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        var told = data.Read<LightingSchoolMoveObjectParams>();
        var area = Get<BoxCollider2D>()!;
        (area.Size, area.Offset) = (told.Size, told.Offset);
        Show(true, 0);
    }

    public override void ChangeState(PlacementObjectState state, bool sendParams)
    {
        base.ChangeState(state, sendParams);
        ApplyMyState();
    }

    public override void FinalForCache()
    {
        StopWatchingSeason();
        base.FinalForCache();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        if (StageManager.IsValid)
            StageManager.I.SchoolMoveObjects.Add(this);
        IsLocked = SchoolSceneManager.IsTooEarly(SceneType);
        if (!IsLocked || LocalPlayer.User() is not { } user)
            return;
        watched = user;
        watched.OnUpdateUserModel += OnUpdateUserModel;
    }

    protected override void OnDisabled()
    {
        if (StageManager.IsValid)
            StageManager.I.SchoolMoveObjects.Remove(this);
        StopWatchingLessons();
        inside.Clear();
        base.OnDisabled();
    }

    protected override void OnDestroyed()
    {
        StopWatchingSeason();
        base.OnDestroyed();
    }

    protected override bool GetObjectActivete() => isPresent;

    protected override bool IsTouchEvent(Collider2D coll)
    {
        if (!base.IsTouchEvent(coll) || coll.Get<Character>() is not { } character || inside.Contains(character))
            return false;
        inside.Add(character);
        return isPresent && !IsLocked;
    }

    protected override bool IsExitEvent(Collider2D coll) =>
        coll.Get<Character>() is { } character && inside.Remove(character) && inside.Count == 0;

    protected override void OnClick()
    {
        if (CanUse())
            Enter();
    }

    /// <summary>Nobody acts while something else holds the player, or he has fallen.</summary>
    protected static bool CanUse() => !InputManager.I.IsLocked && LocalPlayer.MainChara() is { CurrentStateType: not CharacterStateType.Dying };

    /// <summary>Goes there, if there is anything.</summary>
    public virtual void Enter()
    {
        if (SchoolSceneManager.HasPlace(SceneType))
            BattleSceneManager.I.OnClickMove(SceneType);
        else
            TellClosed();
    }

    protected void TellClosed() => UIManager.I.OpenDialog(Closed, DialogType.Close, title: Place);

    /// <summary>Whether the sign is there at this time of the year. It is asked once a second after <see cref="WatchSeason"/>.</summary>
    protected virtual bool IsInSeason() => true;

    /// <summary>From now on the sign comes and goes with its season, and only in the active state.</summary>
    protected void WatchSeason()
    {
        Show(MyState == PlacementObjectState.Active && IsInSeason(), 0);
        TimeManager.I.AddUpdatePerSec(this, ApplyMyState);
    }

    void ApplyMyState() => Show(MyState == PlacementObjectState.Active && IsInSeason(), FadeTime);

    void StopWatchingSeason()
    {
        if (TimeManager.IsValid)
            TimeManager.I.RemoveUpdatePerSec(this);
        fade?.Kill();
    }

    /// <summary>Who stands there already finds the buttons when the sign comes.</summary>
    void Show(bool shown, float time)
    {
        if (shown == isPresent && time > 0)
            return;
        isPresent = shown;
        fade?.Kill();
        if (shown)
            Object.Active = true;
        IsOpen = shown && !IsLocked && inside.Count > 0;
        fade = new TweenSequence();
        foreach (var picture in MySpriteRenderers)
            fade.Join(picture.FadeTo(shown ? 1 : 0, time));
        fade.On(this).OnComplete(() => Object.Active = isPresent);
        if (time == 0)
            fade.Complete();
    }

    void OnUpdateUserModel(User user)
    {
        if (!SchoolSceneManager.IsTooEarly(SceneType))
            Run(Unlock());
    }

    /// <summary>Opens the place, and tells so if nobody has done that meanwhile. Who is on his own hears of it when he goes there.</summary>
    IEnumerator Unlock()
    {
        StopWatchingLessons();
        IsLocked = false;
        IsOpen = inside.Any(character => character != null);
        if (AvoidUnlockEffect)
            yield break;
        while (!BattleSceneManager.I.IsPlaying || LocalPlayer.IsInEvent || EventManager.I.IsPlayingVistrelEvent)
            yield return null;
        var eventId = EventManager.EventOf(SceneType);
        if (!EventManager.IsOnHisOwn && EventManager.I.CheckNotPlayVistrelInCache(eventId))
            EventManager.I.PlayEvent(eventId);
    }

    void StopWatchingLessons()
    {
        if (watched != null)
            watched.OnUpdateUserModel -= OnUpdateUserModel;
        watched = null;
    }
}
