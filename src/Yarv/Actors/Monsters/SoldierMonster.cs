/*
 * Binds the shared ground monster behaviour to the Soldier kind.
 */
namespace Yarv;

public sealed class SoldierMonster() : GroundMonsterBase(MonsterKind.Soldier);
