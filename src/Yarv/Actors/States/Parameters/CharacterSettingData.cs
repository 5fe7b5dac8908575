using Engine;

namespace Yarv;

/// <summary>How characters of one kind take hits.</summary>
public sealed class CharacterSettingData : DataAsset
{
    /// <summary>Units a second.</summary>
    [Stored] public float HitBackSpeed = 20;

    /// <summary>In seconds.</summary>
    [Stored] public float HitBackDuration = 0.05f;

    /// <summary>How far a monster's body shakes to the side.</summary>
    [Stored] public float DamageMoveRange = 0.5f;

    /// <summary>Shown when a monster vanishes; 0 takes the usual effect.</summary>
    [Stored] public int DyingEffectID;
}
