/*
 * What wins a wave: beating all its enemies or just the boss.
 */
namespace Yarv.WebAPI.Model;

public enum WaveVictoryCondType
{
    BeatAllEnemy = 1,
    BeatBoss = 2,
}
