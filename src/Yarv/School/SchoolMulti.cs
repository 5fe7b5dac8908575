namespace Yarv;

/// <summary>Where quests for teams are chosen.</summary>
public sealed class SchoolMulti : SchoolArea
{
    protected override SchoolSceneState Next => SchoolSceneState.TeamQuestSerect;

    protected override void Light(bool isOn) => Schoolyard.KyouryokuLight(isOn);
}
