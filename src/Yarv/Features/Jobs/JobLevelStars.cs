using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A star for each level that a job can rise by. Those that it has risen by shine.</summary>
public sealed class JobLevelStars : Component
{
    [Stored] public Image[] IconImages = [];
    [Stored] public Sprite IconOn;
    [Stored] public Sprite IconOff;

    public void Show(UserCharacterJob job, MasterPlayerCharacterJob master)
    {
        for (var i = 0; i < IconImages.Length; i++)
        {
            IconImages[i].Object.Active = i < master.MaxLevel - master.FirstLevel;
            IconImages[i].Sprite = i < job.Level - master.FirstLevel ? IconOn : IconOff;
        }
    }
}
