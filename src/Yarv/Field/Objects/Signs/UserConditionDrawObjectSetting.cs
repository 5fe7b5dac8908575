using Engine;

namespace Yarv;

/// <summary>Shows or hides something for those who play a certain character, or for all others.</summary>
public sealed class UserConditionDrawObjectSetting
{
    [Stored] public int UserMainCharacterBaseId;
    [Stored] public SceneObject? InfluenceObject;

    /// <summary>Off, the row is for all who play somebody else.</summary>
    [Stored] public bool IsEqual;

    /// <summary>Shown or hidden, where the row applies.</summary>
    [Stored] public bool IsDrawAgreement;
}
