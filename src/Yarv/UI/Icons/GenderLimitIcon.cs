using Engine;

namespace Yarv;

/// <summary>Marks what only men or only women can wear.</summary>
public sealed class GenderLimitIcon : Component
{
    [Stored] public Image MaleImage;
    [Stored] public Image FemaleImage;

    public void Setup(int genderLimit) => SetActiveImages(genderLimit == (int)Gender.Male, genderLimit == (int)Gender.Female);

    public void SetActiveImages(bool isMale, bool isFemale) => (MaleImage.Object.Active, FemaleImage.Object.Active) = (isMale, isFemale);
}
