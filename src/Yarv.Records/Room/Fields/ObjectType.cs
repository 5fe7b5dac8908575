/*
 * Tells kinds of room objects apart; GetRewardApiParam uses it to say where a reward comes from.
 */
namespace Yarv.Proto.Game2room;

[ModelEnum]
public enum ObjectType
{
    MyUserChara = 0,
    OtherUserChara = 1,
    EnemyCharacter = 2,
    StageObject = 3,
}
