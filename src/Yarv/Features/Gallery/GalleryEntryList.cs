using System;
using System.Collections;
using System.Collections.Generic;
using System.Linq;
using Engine;
using Yarv.WebAPI.Model;

namespace Yarv;

/// <summary>A page of the gallery with a card for each picture or film, also for those that the player hasn't found yet.</summary>
public sealed class GalleryEntryList : Component
{
    [Stored] public Label ReleaseNumText;

    /// <summary>Template of a card.</summary>
    [Stored] public GalleryButtonBase Button;

    readonly List<GalleryButtonBase> buttons = [];

    /// <summary>How many of the rows the player has.</summary>
    public static string CountOf(IReadOnlyList<MasterGallery> rows, List<UserGallery> found) =>
        $"{rows.Count(row => found.Exists(entry => entry.GalleryId == row.Id))}/{rows.Count}";

    /// <summary>The cards come one after the other, each with its picture.</summary>
    public IEnumerator SetupRoutine(IReadOnlyList<MasterGallery> rows, List<UserGallery> found, Action<GalleryButtonBase> onClick)
    {
        ReleaseNumText.Text = CountOf(rows, found);
        foreach (var row in rows)
        {
            var button = Instantiate(Button, Button.Transform.Parent);
            buttons.Add(button);
            yield return button.SetupRoutine(row, found.Find(entry => entry.GalleryId == row.Id), onClick);
            button.Object.Active = true;
        }

        // All at once, so that they pulse in step.
        foreach (var button in buttons)
            button.SetNewImage(button.IsNew);
    }

    public void Cleanup()
    {
        foreach (var button in buttons)
            Destroy(button.Object);
        buttons.Clear();
        Object.Active = false;
    }

    protected override void OnCreated() => Button.Object.Active = false;
}
