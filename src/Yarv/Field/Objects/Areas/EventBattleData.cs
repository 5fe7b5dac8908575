using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Plays an event once in a fight: when somebody has lost enough, when time is up, or when the fight begins or ends.</summary>
public sealed class EventBattleData : PlacementObject
{
    EventBattleDataParams story = new();
    float timer;
    bool isPlayed;
    Character? targetCharacter;

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        story = data.Read<EventBattleDataParams>();
        (timer, isPlayed, targetCharacter) = (0, false, null);
    }

    public override void OnUpdate()
    {
        if (isPlayed)
            return;
        if (story.Enemy > 0 && targetCharacter == null)
            targetCharacter = FindEnemy(story.Enemy);
        timer += (float)Clock.Delta;
        if (HasFallenTo(story.PlayerLifePercent, LocalPlayer.MainChara()) || HasFallenTo(story.EnemyLifePercent, targetCharacter)
            || story.Time > 0 && timer > story.Time && IsPlayerUp || IsTheMoment())
        {
            isPlayed = true;
            Play(story.Event, story.Quest);
        }

        base.OnUpdate();
    }

    /// <summary>Whoever lies there is being asked whether he goes on.</summary>
    static bool IsPlayerUp => LocalPlayer.MainChara() is { } player && !player.IsDead();

    /// <summary>A script can't ask this itself: the fight is hidden before its first step.</summary>
    static void Play(int eventId, int quest)
    {
        if (quest == 0)
            EventManager.I.PlayEvent(eventId);
        else if (DungeonEventSetting.IsOpenQuestRequired([quest]))
            EventManager.I.CheckNotPlayVistrel(eventId, isNew =>
            {
                if (isNew)
                    EventManager.I.PlayEvent(eventId);
            });
    }

    static Character? FindEnemy(int enemyId)
    {
        foreach (var enemy in CharacterManager.I.GetAliveCharaList(TeamID.Enemy))
            if (enemy.MasterEnemy?.Id == enemyId)
                return enemy;
        return null;
    }

    static bool HasFallenTo(float percent, Character? chara) =>
        percent > 0 && chara != null && chara.Hp * 100f / chara.MaxHp <= percent;

    bool IsTheMoment() => story.Timing switch
    {
        EventBattleDataParams.TimingCheck.Start => MMO.MmoManager.I.IsEnterMapMain,
        EventBattleDataParams.TimingCheck.EnemyDying => targetCharacter != null && targetCharacter.CurrentStateType == CharacterStateType.Dying,
        _ => false,
    };
}
