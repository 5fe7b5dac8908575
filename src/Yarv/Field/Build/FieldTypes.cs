namespace Yarv;

public enum FieldTypes
{
    Normal = 0,
    Boss = 1,
    Lobby = 2,
    Event = 3,

    /// <summary>A peaceful place: no fights, and the screens of the school are at hand.</summary>
    RestRoom = 4,
}
