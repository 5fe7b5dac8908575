namespace Yarv;

/// <summary>Where the party is put together.</summary>
public sealed class SchoolPartyEdit : SchoolArea
{
    protected override SchoolSceneState Next => SchoolSceneState.PartyEdit;

    protected override void Light(bool isOn) => Schoolyard.PlayPartyEditLight(isOn);
}
