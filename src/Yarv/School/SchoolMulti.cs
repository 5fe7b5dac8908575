namespace Yarv;

/// <summary>Where quests for teams are chosen.</summary>
public sealed class SchoolMulti : SchoolArea
{
    protected override void Light(bool isOn) => Schoolyard.KyouryokuLight(isOn);

    protected override void Enter(IBattleScene field) => field.OnClickMove(SchoolSceneState.TeamQuestSerect);
}
