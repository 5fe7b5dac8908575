/*
 * Fills, shows and hides the sheet with the materials and the money that one growth takes. Setup
 * builds the contents anew and doesn't move the sheet. Open and Close are coroutines that slide it
 * in and out, and do nothing until they are run. The sheet's own active flag serves as its state,
 * so IsOpen needs no field of its own.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>The sheet that tells what a growth takes.</summary>
public sealed class UpgradeMaterialInfo : Component
{
    const float HiddenY = -480;
    const double SlideTime = 0.2;

    static readonly Color Short = new(0.74f, 0.23f, 0.28f);

    /// <summary>Copied for each material.</summary>
    [Stored] public MaterialIcon MaterialIconObject;
    [Stored] public RectTransform IconRoot;
    [Stored] public Label PosMoney;
    [Stored] public Label NeedMoney;
    [Stored] public SceneObject EnterButton;

    readonly List<MaterialIcon> materialIcons = [];

    RectTransform Place => (RectTransform)Transform;

    /// <summary>
    /// Turns true as soon as Open begins and stays true until Close has finished its slide.
    /// </summary>
    public bool IsOpen => Object.Active;

    /// <param name="count">How many the player can give.</param>
    /// <param name="onTouch">Told of a material that was tapped.</param>
    public void Setup(IReadOnlyList<GeneralItem> materials, int money, Func<GeneralItem, int> count, Action<GeneralItem> onTouch, bool isUpgrade)
    {
        // Icons of the last Setup go first, or each call would add its materials behind the old
        // ones.
        foreach (var icon in materialIcons)
            Destroy(icon.Object);
        materialIcons.Clear();
        foreach (var material in materials)
        {
            var icon = Instantiate(MaterialIconObject, IconRoot);
            icon.Object.Active = true;
            icon.Setup(material, material.Amount, count(material), onTouch);
            materialIcons.Add(icon);
        }

        (NeedMoney.Text, PosMoney.Text) = (money.ToString("#,0"), UserManager.I.Money.ToString("#,0"));
        // Enough money takes the colour of the needed sum, which also undoes the red of an earlier
        // Setup.
        PosMoney.Colour = UserManager.I.Money < money ? Short : NeedMoney.Colour;
        EnterButton.Active = isUpgrade;
    }

    public IEnumerator Open()
    {
        // Put below before it is switched on, so the sheet can't flash up where it last stood.
        Place.AnchoredPosition = new Vector2(0, HiddenY);
        Object.Active = true;
        yield return Place.AnchorTo(Axis.Y, 0, SlideTime).Ease(Ease.OutQuad);
    }

    public IEnumerator Close()
    {
        yield return Place.AnchorTo(Axis.Y, HiddenY, SlideTime).Ease(Ease.InQuad);
        // Switched off only after the slide, or the way down would not be seen.
        Object.Active = false;
    }
}
