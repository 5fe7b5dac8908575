using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Plays an event once in a fight: when somebody has lost enough, when time is up, or when the fight begins or ends.</summary>
public sealed class EventBattleData : PlacementObject
{
    PlayStory story;
    float timer;
    bool isPlayed;
    Character? targetCharacter;

    public enum TimingCheck
    {
        None = 0,

        /// <summary>The player is on the map.</summary>
        Start = 1,

        EnemyDying = 2,
    }

    /// <param name="EnemyId">Below 1 for none.</param>
    /// <param name="EnemyLifePer">In percent; 0 doesn't look at it, as with the next two.</param>
    /// <param name="Timer">In seconds.</param>
    readonly record struct PlayStory(int EventId, int EnemyId, float EnemyLifePer, float PlayerLifePer, float Timer, TimingCheck Timing);

    public override void SetupSaveData(PlacementSaveData data)
    {
        base.SetupSaveData(data);
        story = new PlayStory(
            data.GetIntParam(1), data.GetIntParam(2), data.GetFloatParam(0), data.GetFloatParam(1), data.GetFloatParam(2),
            (TimingCheck)data.GetIntParam(3));
        (timer, isPlayed, targetCharacter) = (0, false, null);
    }

    public override void OnUpdate()
    {
        if (isPlayed)
            return;
        if (story.EnemyId > 0 && targetCharacter == null)
            targetCharacter = FindEnemy(story.EnemyId);
        timer += (float)Clock.Delta;
        if (HasFallenTo(story.PlayerLifePer, LocalPlayer.MainChara()) || HasFallenTo(story.EnemyLifePer, targetCharacter)
            || story.Timer > 0 && timer > story.Timer || IsTheMoment())
        {
            isPlayed = true;
            EventManager.I.PlayEvent(story.EventId);
        }

        base.OnUpdate();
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
        TimingCheck.Start => MMO.MmoManager.I.IsEnterMapMain,
        TimingCheck.EnemyDying => targetCharacter != null && targetCharacter.CurrentStateType == CharacterStateType.Dying,
        _ => false,
    };
}
