/*
 * Writes number, name, type, element and stars onto the parts that an icon's template stored, as
 * extension methods that read like the icon's own. No state is kept here; each call changes the
 * icon's parts at once. IconButton.Begin hides the signs and restores places, scales, colours and
 * sprites, so marks have to be set after it, and a mark left out stays hidden. Begin doesn't bring
 * back texts or their sizes.
 */
using System.Numerics;
using Engine;

namespace Yarv;

/// <summary>Texts and small signs around an icon's picture. Whatever a template lacks is passed over.</summary>
public static class IconMarks
{
    static readonly Color AlreadyGot = new(0.5f, 0.5f, 0.5f);

    extension(IconButton icon)
    {
        /// <summary>Shows nothing by itself.</summary>
        public void SetNum(int num)
        {
            if (icon.IconNum != null)
                icon.IconNum.Text = num.ToString();
        }

        /// <summary>Without a number the badge goes. A later number doesn't bring it back, only another set-up.</summary>
        /// <param name="molecule">Isn't shown.</param>
        /// <param name="denominator">How many there are.</param>
        public void SetIconMleculeAndDenominator(int molecule, int denominator)
        {
            if (icon.IconNum == null)
                return;
            // With 3 and 5 the badge reads "5"; 0 or less takes the way below.
            if (denominator > 0)
            {
                icon.SetNum(denominator);
                return;
            }

            icon.IconNum.Text = "";
            icon.IconNum.Transform.Parent!.Object.Active = false;
        }

        // Switches the label alone, not the badge around it, so a badge hidden for want of a
        // number stays hidden.
        public void SetActiveIconNum(bool isActive)
        {
            if (icon.IconNum != null)
                icon.IconNum.Object.Active = isActive;
        }

        public void ChangeIconNumTextSize(int fontSize) => ChangeTextSize(icon.IconNum, fontSize);

        public void ChangeIconNameTextSize(int fontSize) => ChangeTextSize(icon.IconName, fontSize);

        public void EnabledName(bool enabled)
        {
            if (icon.IconName == null)
                return;
            // The plate is the label's parent and goes with it, or an empty plate would stay on
            // the icon.
            icon.IconName.Object.Active = enabled;
            icon.IconName.Transform.Parent!.Object.Active = enabled;
        }

        public void VisibleName() => icon.EnabledName(true);

        public void InvisibleName() => icon.EnabledName(false);

        /// <summary>The type of a weapon; other things keep what they have.</summary>
        public void SetSubCategoryIcon(int itemId)
        {
            // Types count from 1 and sprites from 0, so type 1 takes sprite 0. Type 0 is passed
            // over before the array is read.
            if (ItemRules.GetItemSubCategory(itemId).ToWeaponType() is > 0 and var type)
                Mark(icon.SubCategoryIcon, icon.SubCategoryIconSprites[(int)type - 1]);
        }

        public void SetGenderLimitIcon(Gender genderLimit)
        {
            // Uses the same image as the weapon type, so the later of the two calls wins.
            if (icon.GenderIconCollection != null)
                Mark(icon.SubCategoryIcon, icon.GenderIconCollection.Get(genderLimit));
        }

        public void SetBGElement(int itemId)
        {
            // A thing without an element leaves the ground's sprite as it is. Whether the ground
            // is seen at all is up to the icon's frame methods.
            if (icon.BackFrame != null && SpriteOf(icon.ElementBGSprites, itemId) is { } sprite)
                icon.BackFrame.Sprite = sprite;
        }

        public void SetMiniElement(int itemId)
        {
            if (SpriteOf(icon.ElementRecipeSprites, itemId) is not { } sprite || icon.ElementIconImage == null)
                return;
            Mark(icon.ElementIconImage, sprite);
            // This image isn't among the parts that Begin restores, so its scale is set here each
            // time.
            icon.ElementIconImage.Transform.LocalScale = Vector3.One;
        }

        /// <summary>Greys out a reward that the player has won before.</summary>
        public void SetAlreadyGet()
        {
            if (icon.GetIcon != null)
                icon.GetIcon.Active = true;
            // All of these are among the parts whose colour Begin restores, so the grey goes when
            // a list uses the icon again. A part added here has to be added there too.
            Graphic?[] parts =
            [
                icon.BackFrame, icon.ItemFrame, icon.SquareFrame, icon.RecipeFrame, icon.IconImage, icon.IconTextureImage, icon.IconNum,
                icon.IconName,
            ];
            foreach (var part in parts)
                if (part != null)
                    part.Colour = AlreadyGot;
        }

        public void SetSmallRarity()
        {
            if (icon.RarityStar == null)
                return;
            var row = (RectTransform)icon.RarityStar.Transform;
            row.LocalScale = new Vector3(0.75f, 0.75f, 1);
            // Moves from where the row stands now: a second call without Begin between them would
            // lift it by 20 instead of 10.
            row.AnchoredPosition += new Vector2(0, 10);
        }

        internal void SetName(string name)
        {
            if (icon.IconName != null)
                icon.IconName.Text = name;
        }

        internal void SetRarity(int rarity)
        {
            if (icon.RarityStar != null)
                icon.RarityStar.SetRarity(rarity);
        }
    }

    static void Mark(Image? mark, Sprite? sprite)
    {
        if (mark == null)
            return;
        // Begin has switched these signs off, so a sprite alone wouldn't be seen.
        mark.Object.Active = true;
        mark.Sprite = sprite;
    }

    static void ChangeTextSize(Label? label, int fontSize)
    {
        // The size lasts through later set-ups, as IconPartLook doesn't hold it.
        if (label != null)
            (label.Size, label.LargestSize) = (fontSize, fontSize);
    }

    /// <summary>Null for things without an element.</summary>
    static Sprite? SpriteOf(Sprite[] elements, int itemId) =>
        ItemRules.GetItemElementId(itemId) is var element && element > 0 && element <= elements.Length ? elements[element - 1] : null;
}
