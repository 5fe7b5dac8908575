/*
 * Numbers the logos; each value is the index of its entry in LogoKind.All, so both must keep the
 * same order.
 */
namespace Yarv;

/// <summary>Scripts name them by number.</summary>
public enum LogoType
{
    Start,
    Clear,
    DungeonClear,
    Faild,
    Complete,
    Rankup,
    Order,
    OrderTalk,
    OrderSmart,
    ClearSmart,
    BossBattle,
    HonoraryTitle,
    QuestUpdate,
    HonoraryTitleBattle,
    WaveStart,
    WaveStartBoss,
    WaveClear,
    WaveComplete,
    TimeUp,
    TargetFound,
}
