using Engine;

namespace Yarv;

/// <summary>
/// The music of the enemy that the player fights, whichever of his characters does. It lies over the field's, which goes on afterwards where
/// it was.
/// </summary>
sealed class BattleMusic
{
    /// <summary>Seconds without an enemy after which it ends.</summary>
    const double Rest = 4;

    string name = "";
    double lastEnemyTime;
    float formerTime;
    bool isPlaying;

    /// <summary>Takes over the music of whoever is aimed at now. Enemies without their own keep the last one's.</summary>
    public void Follow(TargetController targets)
    {
        lastEnemyTime = Clock.RealTime;
        if (targets.TryGetTargetCharacter(out var target) && target.MasterEnemy is { } enemy)
            name = enemy.MusicFile ?? "";
    }

    public void Play()
    {
        if (name.Length == 0 || !SoundManager.IsValid || SoundManager.I.IsRequestingBGM(SoundManager.BATTLE_BGM_PRIORITY))
            return;
        formerTime = SoundManager.I.GetCurrentBGMTime();
        SoundManager.I.RequestBGM(name, 0.2f, 0.3f, SoundManager.BATTLE_BGM_PRIORITY, true);
        isPlaying = true;
    }

    public void StopWhenOver()
    {
        if (Clock.RealTime - lastEnemyTime > Rest)
            Stop();
    }

    public void Stop()
    {
        if (!isPlaying)
            return;
        isPlaying = false;
        if (SoundManager.IsValid)
            SoundManager.I.StopBGM(1.5f, 1.5f, SoundManager.BATTLE_BGM_PRIORITY, false, formerTime);
    }
}
