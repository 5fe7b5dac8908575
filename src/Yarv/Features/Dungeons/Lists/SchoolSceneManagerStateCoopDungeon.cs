/*
 * Opens the school's dungeon list on the state's first frame.
 */
namespace Yarv;

public sealed class SchoolSceneManagerStateCoopDungeon : SchoolSceneManagerStateBase
{
    protected override void OnFirstFrame() => PanelDungeonList.OpenDungeonListPanel();
}
