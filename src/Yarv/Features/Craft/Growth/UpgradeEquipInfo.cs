using Engine;

namespace Yarv;

/// <summary>A value of a piece, and what it would be after the next growth.</summary>
public sealed class UpgradeEquipInfo : Component
{
    [Stored] public Label EnchantText;
    [Stored] public Label BaseParam;

    /// <summary>An arrow and the later value.</summary>
    [Stored] public SceneObject UpgradeParamTransform;
    [Stored] public Label UpgradeParam;

    public void Setup(string name, int value)
    {
        (EnchantText.Text, BaseParam.Text) = (name, $"{value}");
        UpgradeParamTransform.Active = false;
    }

    /// <summary>The piece has no such value.</summary>
    public void ClearSetup(string name)
    {
        (EnchantText.Text, BaseParam.Text) = (name, "ー");
        UpgradeParamTransform.Active = false;
    }

    public void SetupUpgrade(int value)
    {
        UpgradeParam.Text = $"{value}";
        UpgradeParamTransform.Active = true;
    }
}
