using Engine;

namespace Yarv;

/// <summary>A row that tells one thing: its sign, its name, and how much there is of it.</summary>
public sealed class ItemDetailParameter : Component
{
    const string None = "なし";

    [Stored] public LoadAsyncImage Icon;
    [Stored] public Label LabelText;
    [Stored] public Label ValueText;

    /// <summary>What the value can rise to.</summary>
    [Stored] public Label? MaxValueText;

    /// <summary>Covers a row that doesn't count yet.</summary>
    [Stored] public SceneObject? Mask;

    public void SetLabel(string label, Color? colour = null)
    {
        LabelText.Text = label;
        LabelText.Colour = colour ?? Color.White;
    }

    public void SetValue(string value, Color? colour = null)
    {
        ValueText.Text = value;
        ValueText.Colour = colour ?? Color.White;
    }

    /// <summary>Without a text there is none.</summary>
    public void SetMaxValue(string value)
    {
        if (MaxValueText == null)
            return;
        MaxValueText.Text = value;
        MaxValueText.Object.Active = value != "";
    }

    public void SetIcon(Sprite sprite)
    {
        DisableIcon();
        Icon.Object.Active = true;
        Icon.SetSprite(sprite);
    }

    public void SetIconAsync(AssetAddress asset)
    {
        Icon.Object.Active = true;
        Icon.LoadAsync(asset);
    }

    public void DisableIcon()
    {
        Icon.Cleanup();
        Icon.Object.Active = false;
    }

    public void SetEnable(bool isEnabled)
    {
        if (Mask != null)
            Mask.Active = !isEnabled;
    }

    /// <summary>There is nothing to tell.</summary>
    public void Clear()
    {
        DisableIcon();
        SetEnable(true);
        SetLabel("");
        SetValue(None, Color.White.Faded(0.6f));
    }
}
