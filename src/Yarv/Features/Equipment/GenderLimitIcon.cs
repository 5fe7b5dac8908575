using Engine;

namespace Yarv;

/// <summary>Marks equipment that only girls or only boys can wear.</summary>
public sealed class GenderLimitIcon : Component
{
    [Stored] public SceneObject MaleImage;
    [Stored] public SceneObject FemaleImage;

    public void Setup(int genderLimit) => (MaleImage.Active, FemaleImage.Active) = (genderLimit == (int)Gender.Male, genderLimit == (int)Gender.Female);
}
