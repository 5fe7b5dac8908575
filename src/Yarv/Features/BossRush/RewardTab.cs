using Engine;

namespace Yarv;

/// <summary>A tab of a list in the boss rush.</summary>
public sealed class RewardTab : Component
{
    [Stored] public SceneObject DeselectRoot;
    [Stored] public SceneObject SelectRoot;

    public void SetIsSelect(bool isSelect) => (DeselectRoot.Active, SelectRoot.Active) = (!isSelect, isSelect);
}
