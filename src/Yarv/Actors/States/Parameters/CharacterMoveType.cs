namespace Yarv;

public enum CharacterMoveType
{
    Stop = 0,
    Walk = 1,
    Run = 2,

    /// <summary>Moved by something other than its own legs.</summary>
    Force = 3,
}
