namespace Yarv;

/// <summary>The way to the dungeons for several.</summary>
public sealed class LightingCoopDungeonObject : LightingSchoolMoveObject
{
    public override SchoolSceneState SceneType => SchoolSceneState.CoopDungeon;
}
