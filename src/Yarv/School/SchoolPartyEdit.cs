namespace Yarv;

/// <summary>Where the party is put together.</summary>
public sealed class SchoolPartyEdit : SchoolArea
{
    protected override void Light(bool isOn) => Schoolyard.PlayPartyEditLight(isOn);

    protected override void Enter(IBattleScene field) => field.OnClickMove(SchoolSceneState.PartyEdit);
}
