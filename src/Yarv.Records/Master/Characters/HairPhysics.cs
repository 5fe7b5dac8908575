namespace Yarv.WebAPI.Model;

/// <summary>How the hair swings. The second half is for models that also swing it while talking.</summary>
[ModelEnum]
public enum HairPhysics
{
    None = 0,
    Hard = 1,
    Middle = 2,
    Soft = 3,
    NoneTalkOn = 4,
    HardTalkOn = 5,
    MiddleTalkOn = 6,
    SoftTalkOn = 7,
}
