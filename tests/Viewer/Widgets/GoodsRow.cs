namespace Viewer;

/// <summary>An item of a list that is made from a template.</summary>
sealed class GoodsRow : Component
{
    [Stored] public Image Icon = null!;
    [Stored] public Label Title = null!;
    [Stored] public Label? Note;
    [Stored] public Label? Price;

    public void Show(ListPanel.Goods goods, Sprite icon)
    {
        (Icon.Sprite, Title.Text) = (icon, goods.Name);
        if (Note != null)
            Note.Text = goods.Note;
        if (Price != null)
            Price.Text = goods.Price.ToString("N0");
    }
}
