using Engine;

namespace Yarv;

/// <summary>The spot before the school's door, which opens for who stands there.</summary>
public sealed class LobbySchoolMoveObject : LightingSchoolMoveObject
{
    [Stored] public Schoolyard Schoolyard;

    protected override void OnLit(bool isLit) => Schoolyard.DoorLight(isLit);
}
