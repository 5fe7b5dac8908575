using System.Collections.Generic;
using Engine;
using Yarv.MMO;
using Yarv.Proto.Game2room;
using Yarv.WebAPI.Model;

namespace Yarv;

// The first enemy that a quest wants is presented as soon as the player comes near it.
public sealed partial class QuestManager
{
    /// <summary>In world units, to each side and up or down.</summary>
    const float SightReach = 6;

    /// <summary>Quests of which the player has seen an enemy.</summary>
    readonly HashSet<int> sighted = [];

    /// <summary>Once for each quest, and only before its first fight.</summary>
    public void Sight(Character enemy)
    {
        if (enemy.SpawnModel is not { } kind || enemy.EnemyCharaType.IsBoss() || !IsNear(enemy) || FindSightable(kind.EnemyId) is not { } quest
            || CameraManager.I.CachedCharacterCamera.Alive() is not { IsZoomingEvent: false, IsZoomingSkill: false } camera || !IsFree())
            return;
        sighted.Add(quest.QuestId);
        BattleSceneManager.I.RunOnStage(CharacterCamera.QuestTargetZoomEnumerator(camera, enemy));
    }

    static bool IsFree() =>
        MmoManager.I.CurrentRoomType == RoomType.Field && ILogoStage.Running is { IsFree: true } && !EventManager.I.IsTutorial && !UIManager.I.IsPlayingLogo
        && !InputManager.I.IsLocked && LocalPlayer.MainChara() is { Hp: > 0 } && !LocalPlayer.IsFighting;

    static bool IsNear(Character enemy) =>
        enemy.IsInsideCullingNow && LocalPlayer.MainChara() is { } player
        && (enemy.GetPosition2D() - player.GetPosition2D()) is { X: > -SightReach and < SightReach, Y: > -SightReach and < SightReach };

    UserOpenQuest? FindSightable(int enemyId)
    {
        foreach (var quest in OpenQuestModels)
            if (quest.QuestState == QuestState.Questing && !sighted.Contains(quest.QuestId) && GetMasterOpenQuest(quest.QuestId) is { } master)
                for (var i = 0; i < master.TargetParams.Count && i < quest.QuestProgress.Count; i++)
                    if (master.TargetParams[i] is { TargetType: TargetType.Enemy } target
                        && target.TargetValue == enemyId && quest.QuestProgress[i] == target.TargetNum)
                        return quest;
        return null;
    }
}
