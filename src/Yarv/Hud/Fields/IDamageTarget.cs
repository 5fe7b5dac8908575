using System.Numerics;

namespace Yarv;

/// <summary>Somebody or something that was hit, as far as the number over it has to know.</summary>
public interface IDamageTarget : IHasBalloonPosition
{
    /// <summary>The character that the player steers.</summary>
    bool IsMainCharacter { get; }

    /// <summary>One of the player's own characters.</summary>
    bool IsOwnCharacter { get; }

    /// <summary>The part that took the hit, in the world of the field. Null if it wasn't a certain one.</summary>
    Vector3? HitPosition { get; }
}
