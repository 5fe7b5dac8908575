using Engine;

namespace Yarv;

/// <summary>One of the answers to the first question.</summary>
public sealed class PanelIntroductionGenderButton : YarvButton
{
    [Stored] public Image Button;
}
