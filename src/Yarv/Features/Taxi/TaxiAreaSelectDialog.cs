/*
 * Builds one button for each province it is given and unfolds the list once their pictures have
 * loaded. Open starts the routine Unfold, which fills the list of buttons as it goes. Close stops
 * that routine and destroys the buttons, and may also be called when nothing is open.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using System.Numerics;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>Lists the provinces whose map the taxi can show.</summary>
public sealed class TaxiAreaSelectDialog : Component
{
    const double UnfoldTime = 0.25;

    [Stored] public RectTransform PanelRoot;

    /// <summary>Copied for each province.</summary>
    [Stored] public TaxiAreaSelectButton Button;

    readonly List<TaxiAreaSelectButton> buttons = new(8);
    Routine? opening;

    /// <param name="shownProvinceId">It gets a mark.</param>
    public void Open(IReadOnlyList<MasterProvince> provinces, int shownProvinceId, Action<MasterProvince> onClick)
    {
        // Removes the buttons of an earlier opening, which would otherwise stay beside the new
        // ones.
        Close();
        Object.Active = true;
        opening = Run(Unfold(provinces, shownProvinceId, onClick));
    }

    public void Close()
    {
        // Stopped first, since a running Unfold would go on adding buttons after the list is
        // cleared.
        opening?.Stop();
        foreach (var button in buttons)
            Destroy(button.Object);
        buttons.Clear();
        Object.Active = false;
    }

    /// <summary>All pictures are there when the list shows.</summary>
    IEnumerator Unfold(IReadOnlyList<MasterProvince> provinces, int shownProvinceId, Action<MasterProvince> onClick)
    {
        using var input = Get<PanelBase>(Scope.Parents)!.InputLocker.Hold(this);
        // A height of zero hides the panel while the pictures load one after another.
        PanelRoot.LocalScale = new Vector3(1, 0, 1);
        foreach (var province in provinces)
        {
            var button = Instantiate(Button, Button.Transform.Parent);
            button.Object.Active = true;
            buttons.Add(button);
            yield return button.Setup(province, province.Id == shownProvinceId, onClick);
        }

        yield return PanelRoot.ScaleTo(Axis.Y, 1, UnfoldTime);
    }
}
