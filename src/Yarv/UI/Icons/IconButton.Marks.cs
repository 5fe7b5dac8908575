/*
 * Writes the texts and signs around the picture, for the set-ups and for callers that adjust an
 * icon afterwards. Icons may lack some of these parts, so the methods check for null and then do
 * nothing. Marks for things without a weapon type or element are left as they were rather than
 * hidden, so they can remain from an earlier set-up unless something else clears them.
 */
using System.Numerics;
using Engine;

namespace Yarv;

// Texts and small signs around the picture.
public sealed partial class IconButton
{
    /// <summary>Shows nothing by itself.</summary>
    public void SetNum(int num)
    {
        if (IconNum != null)
            IconNum.Text = num.ToString();
    }

    /// <summary>Without a number the badge goes. A later number doesn't bring it back.</summary>
    /// <param name="molecule">Isn't shown.</param>
    /// <param name="denominator">How many there are.</param>
    public void SetIconMleculeAndDenominator(int molecule, int denominator)
    {
        if (IconNum == null)
            return;
        // With 5 the text becomes 5; with 0 or less the text is emptied and the badge, the parent
        // of the text, is hidden.
        if (denominator > 0)
        {
            SetNum(denominator);
            return;
        }

        IconNum.Text = "";
        Show(IconNum.Transform.Parent!.Object, false);
    }

    /// <summary>
    /// Switches only the text itself, whereas SetIconMleculeAndDenominator hides its parent.
    /// </summary>
    public void SetActiveIconNum(bool isActive) => Show(IconNum != null ? IconNum.Object : null, isActive);

    public void ChangeIconNumTextSize(int fontSize) => ChangeTextSize(IconNum, fontSize);

    public void ChangeIconNameTextSize(int fontSize) => ChangeTextSize(IconName, fontSize);

    public void EnabledName(bool enabled)
    {
        if (IconName == null)
            return;
        IconName.Object.Active = enabled;
        // The parent is switched along with the text, so that no empty plate stays behind.
        IconName.Transform.Parent!.Object.Active = enabled;
    }

    public void VisibleName() => EnabledName(true);

    public void InvisibleName() => EnabledName(false);

    /// <summary>The type of a weapon; other things keep what they have.</summary>
    public void SetSubCategoryIcon(int itemId)
    {
        // Types count from 1 and sprites from 0, so type 1 takes sprite 0. Zero stands for no
        // weapon and changes nothing.
        if (ItemRules.GetItemSubCategory(itemId).ToWeaponType() is > 0 and var type)
            Mark(SubCategoryIcon, SubCategoryIconSprites[(int)type - 1]);
    }

    public void SetGenderLimitIcon(Gender genderLimit)
    {
        if (GenderIconCollection != null)
            Mark(SubCategoryIcon, GenderIconCollection.Get(genderLimit));
    }

    public void SetBGElement(int itemId)
    {
        if (BackFrame != null && SpriteOf(ElementBGSprites, itemId) is { } sprite)
            BackFrame.Sprite = sprite;
    }

    public void SetMiniElement(int itemId)
    {
        if (SpriteOf(ElementRecipeSprites, itemId) is not { } sprite || ElementIconImage == null)
            return;
        Mark(ElementIconImage, sprite);
        // The standby of a recipe shrinks this sign to zero, so a later set-up has to bring it
        // back to full size.
        ElementIconImage.Transform.LocalScale = Vector3.One;
    }

    /// <summary>Greys out a reward that the player has won before.</summary>
    public void SetAlreadyGet()
    {
        Show(GetIcon, true);
        // The list may hold nulls for parts that this icon lacks.
        Graphic?[] parts = [BackFrame, ItemFrame, SquareFrame, RecipeFrame, IconImage, IconTextureImage, IconNum, IconName];
        foreach (var part in parts)
            if (part != null)
                part.Colour = AlreadyGot;
    }

    public void SetSmallRarity()
    {
        if (RarityStar == null)
            return;
        var row = (RectTransform)RarityStar.Transform;
        row.LocalScale = new Vector3(0.75f, 0.75f, 1);
        // Added to the present position, unlike the scale above, so each further call moves the
        // row by another 10.
        row.AnchoredPosition += new Vector2(0, 10);
    }

    static void Mark(Image? mark, Sprite? sprite)
    {
        if (mark == null)
            return;
        // Turns the image on even if the sprite is null, so callers check first where that
        // matters.
        mark.Object.Active = true;
        mark.Sprite = sprite;
    }

    static void ChangeTextSize(Label? label, int fontSize)
    {
        // Sets the upper limit together with the size, so that the two stay equal.
        if (label != null)
            (label.Size, label.LargestSize) = (fontSize, fontSize);
    }

    /// <summary>Null for things without an element.</summary>
    static Sprite? SpriteOf(Sprite[] elements, int itemId) =>
        ItemRules.GetItemElementId(itemId) is var element && element > 0 && element <= elements.Length ? elements[element - 1] : null;

    void SetName(string name)
    {
        if (IconName != null)
            IconName.Text = name;
    }

    void SetRarity(int rarity)
    {
        if (RarityStar != null)
            RarityStar.SetRarity(rarity);
    }
}
