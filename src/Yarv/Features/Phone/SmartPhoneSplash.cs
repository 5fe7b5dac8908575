using Engine;

namespace Yarv;

/// <summary>What covers the phone while one of these apps gets ready.</summary>
public sealed class SmartPhoneSplash
{
    [Stored] public SmartPhoneButtonFlag Apps;
    [Stored] public SceneObject Picture;
}
