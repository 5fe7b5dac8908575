using Engine;

namespace Yarv;

/// <summary>What the field's panel of names and gauges does for others.</summary>
public interface ICharacterInformation
{
    void CreateLabelLevelAndName(Component character, bool isUser);

    /// <summary>Takes back what belongs to a battle that is over.</summary>
    void CleanupBattle();
}
